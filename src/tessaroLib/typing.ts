/** Cancels the click of the tap that has just taken the focus from a field. */
const dropTap = () => {
  const drop = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
    end()
  }
  const end = () => {
    document.removeEventListener('click', drop, true)
    for (const next of ['pointerdown', 'keydown']) document.removeEventListener(next, end, true)
  }
  document.addEventListener('click', drop, true)
  // The tap has ended without a click, and this is the next one.
  for (const next of ['pointerdown', 'keydown']) document.addEventListener(next, end, true)
}

/** Call it when a field gets the focus: it selects the content, so that the first key replaces it. */
export const selectContent = (field: HTMLInputElement) => {
  field.select()
  // Or Safari puts the caret where the tap ends.
  field.addEventListener('mouseup', (event) => event.preventDefault(), { once: true })
}

/**
 * Call it when a number field gets the focus. It selects the content, so that the first key replaces it. `settle` is
 * called when the field loses the focus and returns whether the typed number had to be corrected. If so, the tap that
 * ended the typing is cancelled, because the shopper has not seen the correction yet.
 */
export const beginTyping = (field: HTMLInputElement, settle: () => boolean) => {
  selectContent(field)
  // On some phones a field keeps the focus when a button is tapped.
  const leave = ({ target }: Event) => target !== field && field.blur()
  const end = () => {
    window.removeEventListener('click', leave, true)
    if (settle()) dropTap()
  }
  window.addEventListener('click', leave, true)
  field.addEventListener('blur', end, { once: true })
}
