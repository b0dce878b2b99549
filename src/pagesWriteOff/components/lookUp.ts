import type { ComponentPublicInstance } from 'vue'
import { api, succeeded, type Answer, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { VerifyDetail } from '@/api/records/verification'
import { voucherStatus } from '@/api/records/voucher'
import { replyTo } from '@/common/outcome'
import { leavePage, showWaiting } from '@/common/task'
import { checkLoginStatus } from '@/mall/admission'
import { router } from '@/router'
import { openPage } from '@/router/open'
import { showToast } from '@/shell'
import { store } from '@/store'
import { isCard } from './recordRows'

type Page = Pick<ComponentPublicInstance, '$parent'>

const notVerifier = 510015
const noVerification = [510016, 510017]

const toastTime = 3000
/** Milliseconds for which the toast with the reason can be read before the page changes. */
const readingTime = 2000

/** Returns whether the member may verify orders at all. If not, another page opens in place of this one. */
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

/** Awaits a call that only verifiers may make. Other members are led to another page. */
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

/**
 * Opens the page for the code's state: to confirm the order, the record of its verification, or why it can't be
 * confirmed.
 */
const openOrder = (code: string, detail: VerifyDetail) => {
  const { verify_order } = detail
  const status = Number(verify_order.status)
  const hasUsesLeft = isCard(detail) && Number(verify_order.can_use_number) !== 0
  if (status >= voucherStatus.used) return openRecord(verify_order)
  const isOpen = status === voucherStatus.unused || (status === voucherStatus.partlyUsed && hasUsesLeft)
  return openPage(isOpen ? '/pagesWriteOff/order/list' : '/pagesWriteOff/order/detail', { qrcode: code })
}

interface CodePage extends Page {
  qrCode: string
  /** The code that is being looked up. */
  lookingUp: string
}

/** Looks up the code in `page.qrCode`, and opens the page for its state. Only the last code counts. */
export const RouteNextPage = async (page: CodePage) => {
  const code = page.qrCode
  // Not left to the call: it would go on waiting for a guest who declines the login, and his next tap would do nothing.
  if (!(await checkLoginStatus()) || page.lookingUp === code) return
  page.lookingUp = code
  const isLast = () => page.qrCode === code
  const reply = await showWaiting(replyTo(api.writeOffApi.getDetailByCode({ code })))
  if (reply && isLast() && checkWriteOffError(page, reply.error)) {
    if (succeeded(reply)) {
      store.commit('writeOff/setInfo', { [code]: reply.data })
      await leavePage(page, () => openOrder(code, reply.data))
    } else void leavePage(page, () => isLast() && router.push('/pagesWriteOff/goods/index'), readingTime)
  }
  if (page.lookingUp === code) page.lookingUp = ''
}
