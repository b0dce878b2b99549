import { api, succeeded } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import type { Id } from '@/api/records/common'
import type { DrawActivity, DrawAward } from '@/api/records/draw'
import type { RequestSettings } from '@/api/request/types'
import { addOnce, type Trace } from '@/common/addOnce'
import { successOrThrow } from '@/common/sendOnce'
import { nameOf } from './prizes'

type Wheel = DrawActivity['rules']['award']

export type Drawn = Pick<DrawAward, 'type' | 'title' | 'pic'> & {
  /** On the wheel, from 0. */
  place: number
  join_id?: Id
  /** The mall has taken no draw for it. */
  isRefused?: boolean
}

/** What a draw without a prize brings. */
export const nothing: Drawn = { type: 0, title: '', pic: '', place: 0 }

/** How many draws the member has left, and what he has won so far. */
const askForLot = async (id: Id, settings: RequestSettings) => {
  const [activity, prizes] = await Promise.all([
    successOrThrow(api.consumeDrawApi.getConsumeDrawData({ id }, settings)),
    successOrThrow(api.consumeDrawApi.myWinningList({}, settings)),
  ])
  return { left: Number(activity.data.draw_number), prizes: prizes.data.list }
}

type Lot = Awaited<ReturnType<typeof askForLot>>

/**
 * Draws once. Where the reply is lost, what the member has now shows whether he has drawn, and what. Returns undefined
 * unless he has; a refused draw wins nothing.
 */
export const drawOnce = async (draw_id: Id, wheel: Wheel): Promise<Drawn | undefined> => {
  let isRefused = false
  const drawing: Trace<Lot, Lot, Drawn> = {
    load: (anew) => askForLot(draw_id, anew),
    remember: (lot) => lot,
    findNew(now, before) {
      if (now.left >= before.left) return undefined
      const prize = now.prizes.find(({ join_id }) => !before.prizes.some((earlier) => earlier.join_id === join_id))
      if (!prize) return nothing
      const title = nameOf(prize)
      const place = Math.max(
        wheel.findIndex((award) => award.title === title),
        0,
      )
      return { ...prize.award, title, join_id: prize.join_id, place }
    },
    // The shopper has yet to see what it brought.
    isUnfinished: () => true,
  }
  const drawn = await addOnce(`draw at ${draw_id}`, drawing, async () => {
    const reply = await api.consumeDrawApi.consumeDraw({ draw_id })
    // Who has to log in first has lost nothing.
    isRefused = !succeeded(reply) && !includesCode(apiErrorCodes.NEED_ACCOUNT_CODE, reply.error)
    return reply
  })
  if (!drawn) return isRefused ? { ...nothing, isRefused } : undefined
  if ('place' in drawn) return drawn
  const { winning, award } = drawn.data
  return winning ? { ...award, place: Number(award.id) - 1 || 0 } : nothing
}
