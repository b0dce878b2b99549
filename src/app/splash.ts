const splash = () => document.querySelector('#splash')

/** The first page takes the place of the screen that stands in the document. */
export const removeSplash = () => splash()?.remove()

/** The app can't go on: a part of it was lost on its way. */
export const offerRetry = (error: unknown) => {
  console.error('The app could not be loaded', error)
  splash()?.classList.add('lost')
}
