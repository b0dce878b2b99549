/** Settles when the browser has drawn what stands now: work that can wait leaves it the processor until then. */
export const painted = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
