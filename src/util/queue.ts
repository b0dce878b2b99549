import { pause } from './tasks'

/** Milliseconds after which a call probably hangs, as after a change of the network. */
export const hangTime = 8000

/**
 * For changes that build on each other, or of which the last one has to win, however slow the mall is:
 * `changes.add(async () => …)` waits until all earlier ones have ended. Work with a `patience`, its own or that of the
 * queue, holds up the others for at most so many milliseconds. Work with a `turn` of its own begins then, whatever the
 * others do; those after it wait for it as well.
 */
export const createQueue = (queuePatience?: number) => {
  const queue = {
    /** Resolves when all work has ended; undefined if nothing is under way. */
    last: undefined as Promise<void> | undefined,
    add<Result>(
      work: () => Promise<Result>,
      patience = queuePatience,
      turn = Promise.resolve(queue.last),
    ): Promise<Result> {
      const result = turn.then(work)
      const ended = result.catch((failure) => failure instanceof Error && console.error('A change failed', failure))
      const over = patience ? Promise.race([ended, turn.then(() => pause(patience))]) : ended
      const last = Promise.all([queue.last, over]).then(() => {
        if (queue.last === last) queue.last = undefined
      })
      queue.last = last
      return result
    },
    /** Resolves to true when nothing is under way any more; to false if that takes longer than a `patience`. */
    settled(patience?: number): Promise<boolean> {
      const all = async () => {
        while (queue.last) await queue.last
        return true
      }
      return patience ? Promise.race([all(), pause(patience).then(() => false)]) : all()
    },
  }
  return queue
}
