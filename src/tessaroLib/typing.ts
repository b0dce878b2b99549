/** The press that has just left a field must not do what it aimed at. */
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
  // That tap has ended elsewhere: this is another.
  for (const next of ['pointerdown', 'keydown']) document.addEventListener(next, end, true)
}

/**
 * Begins the typing in a field, whose content goes with the first key. `settle` is called when it ends, and says whether
 * it had to correct what was typed: the tap that ended it then does nothing else, as nobody has seen the correction.
 */
export const beginTyping = (field: HTMLInputElement, settle: () => boolean) => {
  field.select()
  // Some phones leave the focus in a field when a button is tapped.
  const leave = ({ target }: Event) => target !== field && field.blur()
  const end = () => {
    window.removeEventListener('click', leave, true)
    if (settle()) dropTap()
  }
  window.addEventListener('click', leave, true)
  field.addEventListener('blur', end, { once: true })
}
