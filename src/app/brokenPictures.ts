/**
 * Marks pictures that could not be loaded: the styles show their plain background in place of the browser's broken
 * image.
 */
export const markBrokenPictures = () => {
  for (const event of ['load', 'error']) {
    // These events don't bubble, but a capturing listener gets them.
    const mark = ({ target }: Event) => {
      if (target instanceof HTMLImageElement) target.toggleAttribute('data-broken', event === 'error')
    }
    document.addEventListener(event, mark, true)
  }
}
