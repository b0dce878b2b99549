import { api, succeeded } from '@/api'
import type { Id } from '@/api/records/common'
import type { DrawActivity, DrawAward } from '@/api/records/draw'
import type { RequestSettings } from '@/common/request/types'
import { sendOnce } from '@/common/sendOnce'
import { nameOf } from './prizes'

type Wheel = DrawActivity['rules']['award']

export type Drawn = Pick<DrawAward, 'type' | 'title' | 'pic'> & {
  /** On the wheel, from 0. */
  place: number
  join_id?: Id
}

/** What a draw without a prize brings. */
export const nothing: Drawn = { type: 0, title: '', pic: '', place: 0 }

/** How many draws the member has left, and what he has won so far. */
const askForLot = async (id: Id, settings: RequestSettings) => {
  const [activity, prizes] = await Promise.all([
    api.consumeDrawApi.getConsumeDrawData({ id }, settings),
    api.consumeDrawApi.myWinningList({}, settings),
  ])
  if (!succeeded(activity) || !succeeded(prizes)) return undefined
  return { left: Number(activity.data.draw_number), prizes: prizes.data.list }
}

/**
 * Draws once. Where the answer is lost, the mall tells by what the member has now whether he has drawn, and what.
 * Gives nothing unless he has; a refused draw wins nothing.
 */
export const drawOnce = async (draw_id: Id, wheel: Wheel): Promise<Drawn | undefined> => {
  const before = await askForLot(draw_id, { cache: 100 })
  if (!before) return undefined

  const findDrawn = async (anew: RequestSettings): Promise<Drawn | undefined> => {
    const now = await askForLot(draw_id, anew)
    if (!now || now.left >= before.left) return undefined
    const prize = now.prizes.find(({ join_id }) => !before.prizes.some((earlier) => earlier.join_id === join_id))
    if (!prize) return nothing
    const title = nameOf(prize)
    const place = Math.max(
      wheel.findIndex((award) => award.title === title),
      0,
    )
    return { ...prize.award, title, join_id: prize.join_id, place }
  }

  const call = api.consumeDrawApi.consumeDraw({ draw_id })
  const drawn = await sendOnce(call, findDrawn)
  // Without an answer this ends the draw: there was none.
  if (!drawn) return (await call) && nothing
  if ('place' in drawn) return drawn
  const { winning, award } = drawn.data
  return winning ? { ...award, place: Number(award.id) - 1 || 0 } : nothing
}
