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
        // A call whose reply was lost ends the work; the page frame has told the shopper.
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

/** Counts the work that ended after its page was left: the page on screen by then shows what was before, and loads anew. */
export const lateOutcomes = shallowReactive({ count: 0 })

/** Says that the work of a tap has ended, and returns whether its page is still on screen. If not, the one there loads anew. */
export const reportOutcome = (component: Pick<ComponentPublicInstance, '$parent'>): boolean => {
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
  if (!reportOutcome(component)) return
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay))
  if (isOnScreen(component)) await goOn()
}
