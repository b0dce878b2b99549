import { shallowReactive } from 'vue'
import { succeeded, type Answer, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import { topPage } from '@/shell'
import { pause } from '@/util/tasks'
import { replyTo } from './outcome'
import { lateOutcomes } from './task'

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
    /** What the mall has taken last; a new record each time, to watch. */
    taken: undefined as { isOn: boolean } | undefined,
    /** `send` sets the state in the mall. Resolves to the state that the mall has taken, undefined for further taps. */
    async turn(isOn: boolean, send: (isOn: boolean) => Answer<ApiResult<unknown>>): Promise<boolean | undefined> {
      if (Date.now() < lastTap + doubleTap) return undefined
      lastTap = Date.now()
      const isSending = state.wanted !== undefined
      state.wanted = isOn
      if (isSending) return undefined
      const page = topPage()
      let accepted: boolean | undefined
      let sent: boolean | undefined
      let calls = 0
      while (sent !== state.wanted) {
        const next = (sent = state.wanted)
        calls++
        // As it sets the state, and doesn't turn it round, it may be sent again if the reply is lost.
        const reply = (await replyTo(send(next))) ?? (await replyTo(send(next)))
        if (reply && succeeded(reply)) accepted = next
        // What `taken` takes off the page must not make way for something else under a double tap.
        await pause(lastTap + doubleTap - Date.now())
      }
      state.wanted = undefined
      if (accepted === undefined) return undefined
      state.taken = { isOn: accepted }
      // A list that was loaded meanwhile may show how things were before.
      if (calls > 1 || topPage() !== page) lateOutcomes.count++
      return accepted
    },
  })
  return state
}

const switches = new Map<string, ReturnType<typeof createSwitch>>()

/** The star of a product or the like of an article, which all pages share that show it. */
export const switchOf = (kind: 'star' | 'like', id: Id) => {
  const name = `${kind} ${id}`
  const known = switches.get(name) ?? createSwitch()
  switches.set(name, known)
  return known
}
