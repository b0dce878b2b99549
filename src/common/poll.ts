import { onScopeDispose, watch } from 'vue'
import { unasked } from '@/api/request/unasked'
import { useSight } from '@/shell'

/**
 * Repeats the work every so many milliseconds while the shopper sees the page, and at once when he comes back to it:
 * `poll(this.load, 10_000)` in `created` or `mounted` of a component, with which it ends.
 */
export const poll = (work: () => unknown, interval: number) => {
  const isSeen = useSight()
  const repeat = () => {
    if (isSeen()) unasked(work)
  }
  const start = () => setInterval(repeat, interval)
  let timer = start()
  watch(isSeen, () => {
    clearInterval(timer)
    timer = start()
    repeat()
  })
  onScopeDispose(() => clearInterval(timer))
}
