import { shallowReactive, watch, type ComponentPublicInstance } from 'vue'
import type { Id } from '@/api/records/common'
import { hideLoading, isOnScreen, showLoading, topPage } from '@/shell'
import { pause } from '@/util/tasks'
import { isLoggingIn } from './login'

/**
 * Work that a tap starts, for a component's `data`: `saving: createTask()`, then `saving.run(async () => …)` and
 * `saving.running` in the template. While it runs, further taps do nothing. Work that opens another page at its end
 * awaits `leavePage`, so that taps are ignored until then.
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
        // Anything else is the failure of a call, which the page frame has shown to the shopper.
        if (failure instanceof Error) console.error('A task failed', failure)
      } finally {
        task.running = false
      }
    },
  })
  return task
}

/**
 * A task for each thing in a list, so that a tap on one doesn't wait for another: `receiving: createTasks()`, then
 * `receiving(id).run(async () => …)`.
 */
export const createTasks = () => {
  const tasks = new Map<Id, ReturnType<typeof createTask>>()
  return (id: Id) => {
    const task = tasks.get(id) ?? createTask()
    tasks.set(id, task)
    return task
  }
}

/** Milliseconds after which a shopper wonders whether his tap has worked. */
const patience = 300

/** Shows the loading note if the work takes a while: for taps on things that don't show it themselves. */
export const showWaiting = async <Result>(work: Promise<Result>) => {
  const page = topPage()
  let isShown = false
  const timer = setTimeout(() => {
    if (topPage() !== page) return
    isShown = true
    showLoading()
  }, patience)
  try {
    return await work
  } finally {
    clearTimeout(timer)
    if (isShown && topPage() === page) hideLoading()
  }
}

/**
 * How often something has changed for the page on screen without being done there: a task has ended after the shopper
 * had left its page, or the app was away. Each time the page loads again.
 */
export const lateOutcomes = shallowReactive({ count: 0 })

/**
 * Called when the work of a tap has ended. Returns whether its page is still on screen; if not, the page
 * that is loads again (`onLateOutcome`).
 */
export const reportOutcome = (component: Pick<ComponentPublicInstance, '$parent'>): boolean => {
  const isHere = isOnScreen(component)
  if (!isHere) lateOutcomes.count++
  return isHere
}

/**
 * Waits while the login lies over the page: a member whose session has ended comes back to it, and hasn't left it.
 */
const backFromLogin = (component: Pick<ComponentPublicInstance, '$parent'>) =>
  new Promise<void>((resolve) => {
    const isCovered = () => isLoggingIn() && !isOnScreen(component)
    if (isCovered()) watch(isCovered, () => resolve(), { once: true })
    else resolve()
  })

/**
 * Leaves the page of this component: `await leavePage(this, () => this.$Router.back(), 1000)`. Does nothing if the
 * shopper has left it himself, also during the delay in milliseconds.
 */
export const leavePage = async (
  component: Pick<ComponentPublicInstance, '$parent'>,
  goOn: () => unknown,
  delay = 0,
) => {
  await backFromLogin(component)
  if (!reportOutcome(component)) return
  if (delay) await pause(delay)
  await backFromLogin(component)
  if (isOnScreen(component)) await goOn()
}
