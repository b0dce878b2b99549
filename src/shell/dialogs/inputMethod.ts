/** The field in which an input method is composing a text. */
let field: HTMLElement | undefined

const begin = ({ target }: Event) => {
  field = target instanceof HTMLElement ? target : undefined
}

const end = () => {
  field = undefined
}

/** A field passes its text on when the composition ends, but on some phones a tap on a button doesn't end it. */
const finish = ({ target }: Event) => {
  const composing = field
  if (!composing || target === composing) return
  composing.blur()
  composing.focus({ preventScroll: true })
}

/** Enter chooses a candidate, and must not send the form as well. Safari sends it after the composition, as key 229. */
const choose = (event: KeyboardEvent) => {
  const isChoosing = event.isComposing || event.keyCode === 229
  if (event.key !== 'Enter' || !isChoosing || !(event.target instanceof HTMLInputElement)) return
  event.preventDefault()
  event.stopPropagation()
}

/** For the input methods by which Chinese is written. Returns a function that stops this. */
export const followInputMethod = () => {
  document.addEventListener('compositionstart', begin, true)
  document.addEventListener('compositionend', end, true)
  document.addEventListener('click', finish, true)
  document.addEventListener('keydown', choose, true)
  return () => {
    document.removeEventListener('compositionstart', begin, true)
    document.removeEventListener('compositionend', end, true)
    document.removeEventListener('click', finish, true)
    document.removeEventListener('keydown', choose, true)
  }
}
