import type { ComponentPublicInstance } from 'vue'
import { api } from '@/api'
import type { VerifyDetail } from '@/api/records/verification'
import { reqCacher } from '@/api/request/reqCacher'
import { addOnce, newRow } from '@/common/addOnce'
import { atCounter } from './lookUp'

/** Hands over what the code stands for, or so many uses of it. Returns whether that was counted. */
export const confirmOrder = async (
  page: Pick<ComponentPublicInstance, '$parent'>,
  code: string,
  { order_id }: VerifyDetail['verify_order'],
  times?: number,
) => {
  // Others may use the same card meanwhile.
  const record = newRow(
    (anew) => api.writeOffApi.getListByCrond({ list_type: '3', page: 1, pagesize: 5 }, anew),
    ({ log_id }) => log_id,
    // It names the goods of the order, not the uses.
    (listed) => String(listed.order_id) === String(order_id),
  )
  // Whoever counts other uses after a lost answer may mean the same visit.
  const done = await addOnce(`visit with ${code}`, record, () =>
    atCounter(page, api.writeOffApi.commitVerify({ code, order_id, ...(times && { times }) })),
  )
  // The next look-up tells what is left now.
  if (done) reqCacher.clearAllCache()
  return Boolean(done)
}
