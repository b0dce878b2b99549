import { nextTick, shallowReactive } from 'vue'
import { api } from '@/api'
import type { Payee } from '@/api/records/member'
import { hasValues, sendOnce, successOrThrow } from '@/common/sendOnce'
import { showToast } from '@/shell'
import { createQueue } from '@/util/queue'

type Account = Pick<Payee, 'realname' | 'alipay'>

/** The Alipay account for the member's payouts. A new one shows from the tap on that saves it. */
export const payee = shallowReactive<Account>({ realname: '', alipay: '' })

const changes = createQueue()

/** Whether the mall is still at work on a change of the account. */
export const isSavingPayee = () => changes.last !== undefined

/** Shows the account that a page has loaded, unless the member has entered another one since. */
export const showPayee = ({ realname, alipay }: Account) => {
  if (!changes.last) Object.assign(payee, { realname, alipay })
}

/**
 * For the `data` of a page that pays out: the money must go to the account that the member has read there, not to the
 * former one, and be no less than he has agreed to.
 */
export const createPayoutGuard = () => {
  let loads = Promise.resolve()

  const loadAll = async (load: () => Promise<void>): Promise<void> => {
    const saved = changes.last
    await load()
    if (!saved) return
    await saved
    await loadAll(load)
  }

  return {
    /** Loads the terms of the payout, and again once the mall has saved another account. */
    load: (load: () => Promise<void>) => (loads = loadAll(load)),
    /** Waits for these loads. Returns whether the page still shows what it did at the tap; if not, a toast says so. */
    async isUnchanged(shown: () => unknown): Promise<boolean> {
      const agreed = JSON.stringify(shown())
      await loads
      // An amount that is too high by now falls with what can be paid out.
      await nextTick()
      const isUnchanged = JSON.stringify(shown()) === agreed
      if (!isUnchanged) showToast('提现信息已变更，请核对')
      return isUnchanged
    },
  }
}

const save = async (wanted: Payee) => {
  const { getCollection, setCollection } = api.memberApi
  const saved = await sendOnce(setCollection({ value: JSON.stringify(wanted) }), async (anew) =>
    hasValues((await successOrThrow(getCollection({}, anew))).data ?? {}, wanted),
  )
  return Boolean(saved)
}

/** Returns whether the account is saved. */
export const savePayee = ({ ...wanted }: Payee): Promise<boolean> => {
  const { realname, alipay } = wanted
  Object.assign(payee, { realname, alipay })
  return changes.add(() => save(wanted))
}
