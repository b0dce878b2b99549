import { shallowReactive, type ComponentPublicInstance } from 'vue'
import { hideLoading, isOnScreen, showLoading } from '@/shell'

/**
 * Work that a tap starts, for a component's `data`: `saving: createTask()`, then `saving.run(async () => …)` and
 * `saving.running` in the template. While it runs, a second tap does nothing. Work that ends with another page awaits
 * `leavePage`, and so runs until the page has left.
 */
export const createTask = () => {
  const task = shallowReactive({
    running: false,
    async run(work: () => Promise<unknown>) {
      if (task.running) return
      task.running = true
      try {
        await work()
      } catch (failure) {
        // A call without an answer ends the work; the page frame has told the shopper.
        if (failure instanceof Error) console.error('A task failed', failure)
      } finally {
        task.running = false
      }
    },
  })
  return task
}

/** Milliseconds after which a shopper doubts his tap. */
const patience = 300

/** Says that work is under way, if it takes a while: for taps on what does not show it by itself. */
export const showWaiting = async <Result>(work: Promise<Result>) => {
  let isShown = false
  const timer = setTimeout(() => {
    isShown = true
    showLoading()
  }, patience)
  try {
    return await work
  } finally {
    clearTimeout(timer)
    if (isShown) hideLoading()
  }
}

/** Work whose outcome came when its page had been left: what is on screen by then may be of before it. */
export const lateOutcomes = shallowReactive({ count: 0 })

/** For the outcome of a tap: whether its page is still on screen. If not, the page that is there now hears of it. */
export const isAwaited = (component: Pick<ComponentPublicInstance, '$parent'>): boolean => {
  const isHere = isOnScreen(component)
  if (!isHere) lateOutcomes.count++
  return isHere
}

/**
 * Goes on from the page in which the component stands: `await leavePage(this, () => this.$Router.back(), 1000)`. A
 * shopper who has left it by himself, also during the delay in milliseconds, stays where he is.
 */
export const leavePage = async (
  component: Pick<ComponentPublicInstance, '$parent'>,
  goOn: () => unknown,
  delay = 0,
) => {
  if (!isAwaited(component)) return
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay))
  if (isOnScreen(component)) await goOn()
}
