import { shallowReactive } from 'vue'
import { api } from '@/api'
import type { Payee } from '@/api/records/member'
import { hasValues, sendOnce, successOrThrow } from '@/common/sendOnce'
import { createQueue } from '@/util/queue'

type Account = Pick<Payee, 'realname' | 'alipay'>

/** The Alipay account for the member's payouts. A new one shows from the tap on that saves it. */
export const payee = shallowReactive<Account>({ realname: '', alipay: '' })

const changes = createQueue()

/**
 * The last change of the account, while the mall is at work on it. Pages load the account once more after this, before
 * they pay out: the money must not go to the former one.
 */
export const payeeSaved = () => changes.last

/** Shows the account that a page has loaded, unless the member has entered another one since. */
export const showPayee = ({ realname, alipay }: Account) => {
  if (!changes.last) Object.assign(payee, { realname, alipay })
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
