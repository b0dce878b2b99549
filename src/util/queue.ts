/**
 * For changes that build on each other, or of which the last one has to win, however slow the mall is:
 * `changes.add(async () => …)` waits until all earlier ones have ended.
 */
export const createQueue = () => {
  const queue = {
    /** Resolves when the work that was added last has ended; undefined if nothing is under way. */
    last: undefined as Promise<void> | undefined,
    add<Result>(work: () => Promise<Result>): Promise<Result> {
      const result = Promise.resolve(queue.last).then(work)
      const last = result
        .catch((failure) => failure instanceof Error && console.error('A change failed', failure))
        .then(() => {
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
