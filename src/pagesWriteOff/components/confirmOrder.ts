import type { ComponentPublicInstance } from 'vue'
import { api } from '@/api'
import type { VerifyDetail } from '@/api/records/verification'
import { addOnce, type Trace } from '@/common/addOnce'
import { reqCacher } from '@/common/request/reqCacher'
import { told } from '@/common/sendOnce'
import { atCounter } from './lookUp'

type Code = VerifyDetail['verify_order']

/** Every use changes one of them. */
const progressOf = ({ status, can_use_number, log_id }: Code) => [status, can_use_number, log_id].join()

/** Hands over what the code stands for, or so many uses of it. Gives whether that was counted. */
export const confirmOrder = async (
  page: Pick<ComponentPublicInstance, '$parent'>,
  code: string,
  { order_id }: Code,
  times?: number,
) => {
  const use: Trace<Code, string, boolean> = {
    look: async (anew) => (await told(api.writeOffApi.getDetailByCode({ code }, anew))).data.verify_order,
    remember: progressOf,
    findNew: (now, before) => Number(now.status) >= 9 && progressOf(now) !== before,
  }
  const done = await addOnce(`${times ?? 'all'} uses of ${code}`, use, () =>
    atCounter(page, api.writeOffApi.commitVerify({ code, order_id, ...(times && { times }) })),
  )
  // The next look-up tells what is left now.
  if (done) reqCacher.clearAllCache()
  return Boolean(done)
}
