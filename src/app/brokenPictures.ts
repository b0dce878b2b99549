/** Marks the pictures that could not be loaded, so that they leave their ground and not the browser's torn sheet. */
export const markBrokenPictures = () => {
  for (const event of ['load', 'error']) {
    // These events do not bubble, but they can be caught on their way down.
    const mark = ({ target }: Event) => {
      if (target instanceof HTMLImageElement) target.toggleAttribute('data-broken', event === 'error')
    }
    document.addEventListener(event, mark, true)
  }
}
