/** Resolves once the browser has drawn the current state. Await it before work that can wait. */
export const painted = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
