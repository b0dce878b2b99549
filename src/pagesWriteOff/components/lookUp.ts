import type { ComponentPublicInstance } from 'vue'
import { api, succeeded, type Answer, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { VerifyDetail } from '@/api/records/verification'
import { voucherStatus } from '@/api/records/voucher'
import { leavePage, showWaiting } from '@/common/task'
import { router } from '@/router'
import { openPage } from '@/router/open'
import { showToast } from '@/shell'
import { store } from '@/store'
import { isCard } from './recordRows'

type Page = Pick<ComponentPublicInstance, '$parent'>

const notVerifier = 510015
const noVerification = [510016, 510017]

const toastTime = 3000
/** Milliseconds for which the reason of a refusal can be read. */
const readingTime = 2000

/** Whether this member may work at the counter at all; who may not is led away. */
const checkWriteOffError = (page: Page, error: unknown) => {
  const code = Number(error ?? 0)
  if (code === notVerifier) {
    void leavePage(page, () => router.replaceAll('/pagesOthers/verify/operatorPlugins'))
    return false
  }
  if (noVerification.includes(code)) {
    showToast('系统尚未启用商品核销功能', toastTime)
    void leavePage(page, () => router.push('/pagesMember/index/index'), toastTime)
    return false
  }
  return true
}

/** A call of the counter's, which leads away whoever may not work there. */
export const atCounter = async <Reply>(page: Page, call: Answer<ApiResult<Reply>>): Promise<ApiResult<Reply>> => {
  const reply = await call
  checkWriteOffError(page, reply.error)
  return reply
}

interface Entry {
  order_id: Id
  log_id?: Id
  code_id: Id
}

export const openRecord = ({ order_id, log_id, code_id }: Entry) =>
  openPage('/pagesWriteOff/goods/recordDetail', {
    id: Number(order_id),
    log_id: Number(log_id || 0),
    code_id: Number(code_id),
  })

/** What can be confirmed, what was, and what no longer can be. */
const openOrder = (code: string, detail: VerifyDetail) => {
  const { verify_order } = detail
  const status = Number(verify_order.status)
  const hasUsesLeft = isCard(detail) && Number(verify_order.can_use_number) !== 0
  if (status >= voucherStatus.used) return openRecord(verify_order)
  const isOpen = status === voucherStatus.unused || (status === voucherStatus.partlyUsed && hasUsesLeft)
  return openPage(isOpen ? '/pagesWriteOff/order/list' : '/pagesWriteOff/order/detail', { qrcode: code })
}

/** Looks up the code of the page, and opens what its state asks for. */
export const RouteNextPage = async (page: Page & { qrCode: string }) => {
  const code = page.qrCode
  const reply = await showWaiting(Promise.resolve(api.writeOffApi.getDetailByCode({ code })))
  if (!checkWriteOffError(page, reply.error)) return
  if (succeeded(reply)) {
    store.commit('writeOff/setInfo', { [code]: reply.data })
    await leavePage(page, () => openOrder(code, reply.data))
  } else {
    // Who is at the next code already stays there.
    void leavePage(page, () => page.qrCode === code && router.push('/pagesWriteOff/goods/index'), readingTime)
  }
}
