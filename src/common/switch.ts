import { shallowReactive } from 'vue'
import { succeeded, type Answer, type ApiResult } from '@/api'
import { replyTo } from './outcome'

/** Milliseconds within which a second tap belongs to a double tap, and doesn't turn the switch back. */
const doubleTap = 350

/**
 * Something that a tap turns on or off in the mall, as a product's star: `star: createSwitch()`, shown by
 * `star.wanted ?? isFavorite`. What was tapped last shows at once, and the mall gets it last, also if it is slow.
 */
export const createSwitch = () => {
  let lastTap = 0
  const state = shallowReactive({
    /** What the shopper has chosen, until the mall has answered. */
    wanted: undefined as boolean | undefined,
    /** `send` sets the state in the mall; `accept` gets the one that the mall has taken, before `wanted` is dropped. */
    async turn(isOn: boolean, send: (isOn: boolean) => Answer<ApiResult<unknown>>, accept: (isOn: boolean) => void) {
      if (Date.now() < lastTap + doubleTap) return
      lastTap = Date.now()
      const isSending = state.wanted !== undefined
      state.wanted = isOn
      if (isSending) return
      let accepted: boolean | undefined
      let sent: boolean | undefined
      while (sent !== state.wanted) {
        const next = (sent = state.wanted)
        // As it sets the state, and doesn't turn it round, it may be sent again if the reply is lost.
        const reply = (await replyTo(send(next))) ?? (await replyTo(send(next)))
        if (reply && succeeded(reply)) accepted = next
        // What `accept` takes off the page must not make way for something else under a double tap.
        await new Promise((resolve) => setTimeout(resolve, lastTap + doubleTap - Date.now()))
      }
      if (accepted !== undefined) accept(accepted)
      state.wanted = undefined
    },
  })
  return state
}
