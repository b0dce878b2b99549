import { shallowReactive } from 'vue'

/**
 * Work that a tap starts, for a component's `data`: `saving: createTask()`, then `saving.run(async () => …)` and
 * `saving.running` in the template. While it runs, a second tap does nothing.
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
