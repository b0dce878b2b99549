import { api, succeeded } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import type { Id } from '@/api/records/common'
import type { DrawActivity, DrawAward } from '@/api/records/draw'
import type { RequestSettings } from '@/api/request/types'
import { addOnce, type Trace } from '@/common/addOnce'
import { findAttempt, forgetAttempt } from '@/common/attempts'
import { successOrThrow } from '@/common/sendOnce'
import { nameOf } from './prizes'

type Wheel = DrawActivity['rules']['award']

export type Drawn = Pick<DrawAward, 'type' | 'title' | 'pic'> & {
  /** Index of the prize on the wheel. */
  place: number
  join_id?: Id
  /** The mall has refused, so the member still has this draw. */
  isRefused?: boolean
}

/** The result of a draw without a prize. */
export const noPrize: Drawn = { type: 0, title: '', pic: '', place: 0 }

/** How many draws the member has left, and what he has won so far. */
const loadDrawState = async (id: Id, settings: RequestSettings) => {
  const [activity, prizes] = await Promise.all([
    successOrThrow(api.consumeDrawApi.getConsumeDrawData({ id }, settings)),
    successOrThrow(api.consumeDrawApi.myWinningList({}, settings)),
  ])
  return { left: Number(activity.data.draw_number), prizes: prizes.data.list }
}

type DrawState = Awaited<ReturnType<typeof loadDrawState>>

const attemptName = (draw_id: Id) => `draw at ${draw_id}`

/** Whether the member has drawn without seeing the result, as after a reload. Then `drawOnce` returns that result. */
export const hasUnseenDraw = (draw_id: Id) => Boolean(findAttempt(attemptName(draw_id)))
/** To be called when the member has seen the result, after which he can draw again. */
export const markSeen = (draw_id: Id) => forgetAttempt(attemptName(draw_id))

/**
 * Draws once. If the reply is lost, the number of draws left and the list of prizes tell whether the draw was made, and
 * what it brought. Returns undefined if it wasn't made or its outcome is unknown, and `isRefused` if the mall refused it.
 */
export const drawOnce = async (draw_id: Id, wheel: Wheel): Promise<Drawn | undefined> => {
  let isRefused = false
  const drawing: Trace<DrawState, DrawState, Drawn> = {
    load: (anew) => loadDrawState(draw_id, anew),
    remember: (state) => state,
    findNew(now, before) {
      if (now.left >= before.left) return undefined
      const prize = now.prizes.find(({ join_id }) => !before.prizes.some((earlier) => earlier.join_id === join_id))
      if (!prize) return noPrize
      const title = nameOf(prize)
      const place = Math.max(
        wheel.findIndex((award) => award.title === title),
        0,
      )
      return { ...prize.award, title, join_id: prize.join_id, place }
    },
    // Until `markSeen` is called, a further draw only shows this result.
    keepsAttempt: true,
    isUnfinished: () => true,
  }
  const drawn = await addOnce(attemptName(draw_id), drawing, async () => {
    const reply = await api.consumeDrawApi.consumeDraw({ draw_id })
    // A guest only has to log in; that isn't a refusal of the draw.
    isRefused = !succeeded(reply) && !includesCode(apiErrorCodes.NEED_ACCOUNT_CODE, reply.error)
    return reply
  })
  if (!drawn) return isRefused ? { ...noPrize, isRefused } : undefined
  if ('place' in drawn) return drawn
  const { winning, award } = drawn.data
  return winning ? { ...award, place: Number(award.id) - 1 || 0 } : noPrize
}
