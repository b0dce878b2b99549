/** Resolves after so many milliseconds. */
export const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time))

/** Delays `run` until there has been no call for the given milliseconds; it gets the arguments of the last call. */
export const debounce = <This, Arguments extends unknown[]>(
  run: (this: This, ...given: Arguments) => unknown,
  pause: number,
) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  return function (this: This, ...given: Arguments) {
    clearTimeout(timer)
    timer = setTimeout(() => run.apply(this, given), pause)
  }
}

/** Runs the task on every item, at most `maximum` at a time. The results are in the order of the items. */
export const limit = async <Item, Result>(
  maximum: number,
  items: Item[],
  task: (item: Item) => Result | Promise<Result>,
): Promise<Result[]> => {
  const results: Result[] = []
  let next = 0
  const work = async () => {
    while (next < items.length) {
      const index = next++
      results[index] = await task(items[index])
    }
  }
  await Promise.all(Array.from({ length: Math.min(maximum, items.length) }, work))
  return results
}
