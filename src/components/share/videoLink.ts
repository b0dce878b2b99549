import { api, fresh, succeeded, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import { pause } from '@/util/tasks'

/** The back end needs a while to create the link: how often it is asked, and the interval, in milliseconds. */
const polls = 9
const interval = 2000

/**
 * The link to a product in the shop's video channel. Resolves to undefined if there is none, or once `isWanted` returns
 * false.
 */
export const getVideoLink = async (goods_id: Id, isWanted: () => boolean): Promise<string | undefined> => {
  const begun = await api.goodApi.getVideoPre({ goods_id })
  if (!succeeded(begun)) return undefined
  if (begun.mp_url) return begun.mp_url
  for (let poll = 0; poll < polls && isWanted(); poll++) {
    const reply = await successOf(api.goodApi.getVideoGet({ goods_id }, { ...fresh, errorToast: false }))
    if (reply?.mp_url) return reply.mp_url
    await pause(interval)
  }
  return undefined
}
