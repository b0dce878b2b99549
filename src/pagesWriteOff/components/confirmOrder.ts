import type { ComponentPublicInstance } from 'vue'
import { api, succeeded } from '@/api'
import type { VerifyDetail } from '@/api/records/verification'
import { reqCacher } from '@/common/request/reqCacher'
import { sendOnce } from '@/common/sendOnce'
import { atCounter } from './lookUp'

type Code = VerifyDetail['verify_order']

/** Every use changes one of them. */
const progressOf = ({ status, can_use_number, log_id }: Code) => [status, can_use_number, log_id].join()

const hasCounted = (before: Code, now: Code) => Number(now.status) >= 9 && progressOf(now) !== progressOf(before)

/** Hands over what the code stands for, or so many uses of it. Gives whether that was counted. */
export const confirmOrder = async (
  page: Pick<ComponentPublicInstance, '$parent'>,
  code: string,
  known: Code,
  times?: number,
) => {
  const done = await sendOnce(
    atCounter(page, api.writeOffApi.commitVerify({ code, order_id: known.order_id, ...(times && { times }) })),
    async (anew) => {
      const reply = await api.writeOffApi.getDetailByCode({ code }, anew)
      return succeeded(reply) && hasCounted(known, reply.data.verify_order)
    },
  )
  // The next look-up tells what is left now.
  if (done) reqCacher.clearAllCache()
  return Boolean(done)
}
