import { pause } from './tasks'

/** Milliseconds after which a call probably hangs, as after a change of the network. */
export const hangTime = 8000

/**
 * For changes that build on each other, or of which the last one has to win, however slow the mall is:
 * `changes.add(async () => …)` waits until all earlier ones have ended. Work with a `patience`, its own or that of the
 * queue, holds up the others for at most so many milliseconds.
 */
export const createQueue = (queuePatience?: number) => {
  const queue = {
    /** Resolves when the work that was added last has ended; undefined if nothing is under way. */
    last: undefined as Promise<void> | undefined,
    add<Result>(work: () => Promise<Result>, patience = queuePatience): Promise<Result> {
      const turn = Promise.resolve(queue.last)
      const result = turn.then(work)
      const ended = result.catch((failure) => failure instanceof Error && console.error('A change failed', failure))
      const last = (patience ? Promise.race([ended, turn.then(() => pause(patience))]) : ended).then(() => {
        if (queue.last === last) queue.last = undefined
      })
      queue.last = last
      return result
    },
    /** Resolves when nothing is under way any more. */
    async settled() {
      while (queue.last) await queue.last
    },
  }
  return queue
}
