const splash = () => document.querySelector('#splash')

/** Whether the first page is still being loaded. */
export const isStarting = () => Boolean(splash())

/** Removes the first screen, which `index.html` holds until the first page is drawn. */
export const removeSplash = () => splash()?.remove()

/** Offers a reload on the first screen: a file of the app could not be fetched. */
export const offerRetry = (error: unknown) => {
  console.error('The app could not be loaded', error)
  splash()?.classList.add('lost')
}
