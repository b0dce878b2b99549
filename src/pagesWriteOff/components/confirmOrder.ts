import type { ComponentPublicInstance } from 'vue'
import { api } from '@/api'
import type { VerifyDetail } from '@/api/records/verification'
import { addOnce, newRow } from '@/common/addOnce'
import { atCounter } from './lookUp'

/**
 * Confirms that the order behind the code was handed over, or that so many uses of a counting card were. Returns
 * whether the mall has recorded it.
 */
export const confirmOrder = async (
  page: Pick<ComponentPublicInstance, '$parent'>,
  code: string,
  { order_id }: VerifyDetail['verify_order'],
  times?: number,
) => {
  // Looks at this member's own records: others may confirm uses of the same card in the meantime.
  const record = newRow(
    (anew) => api.writeOffApi.getListByCrond({ list_type: '3', page: 1, pagesize: 5 }, anew),
    ({ log_id }) => log_id,
    // A record doesn't tell how many uses were confirmed, so the order alone identifies it.
    (listed) => String(listed.order_id) === String(order_id),
  )
  // The name leaves out the number of uses: a verifier who enters another number after a lost answer may mean the same
  // visit.
  const done = await addOnce(`visit with ${code}`, record, () =>
    atCounter(page, api.writeOffApi.commitVerify({ code, order_id, ...(times && { times }) })),
  )
  return Boolean(done)
}
