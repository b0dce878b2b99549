import { pause } from './tasks'

/** Milliseconds after which a call probably hangs, as after a change of the network. */
export const hangTime = 8000

/**
 * For changes that build on each other, or of which the last one has to win, however slow the mall is:
 * `changes.add(async () => …)` waits until all earlier ones have ended. Work with a `patience`, its own or that of the
 * queue, holds up the others for at most so many milliseconds.
 */
export const createQueue = (queuePatience?: number) => {
  /** When the work began that holds up the others. */
  let begun = 0

  const run = <Result>(turn: Promise<void>, work: () => Promise<Result>, patience = queuePatience) => {
    if (!queue.last) begun = Date.now()
    const result = turn.then(work)
    const ended = result.catch((failure) => failure instanceof Error && console.error('A change failed', failure))
    const over = patience ? Promise.race([ended, turn.then(() => pause(patience))]) : ended
    const last = Promise.all([queue.last, over]).then(() => {
      begun = Date.now()
      if (queue.last === last) queue.last = undefined
    })
    queue.last = last
    return result
  }

  const queue = {
    /** Resolves when all work has ended; undefined if nothing is under way. */
    last: undefined as Promise<void> | undefined,
    add: <Result>(work: () => Promise<Result>, patience?: number) => run(Promise.resolve(queue.last), work, patience),
    /** For work that doesn't build on the earlier one, and need not wait for it. What is added later waits for both. */
    begin: <Result>(work: () => Promise<Result>, patience?: number) => run(Promise.resolve(), work, patience),
    /**
     * Resolves to true when nothing is under way any more; to false as soon as something has been for longer than
     * `patience`.
     */
    async settled(patience?: number): Promise<boolean> {
      while (queue.last) {
        const left = patience && begun + patience - Date.now()
        if (left !== undefined && left <= 0) return false
        await (left ? Promise.race([queue.last, pause(left)]) : queue.last)
      }
      return true
    },
  }
  return queue
}
