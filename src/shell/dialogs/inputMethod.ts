/** The field in which an input method is composing a text. */
let field: HTMLElement | undefined

const begin = ({ target }: Event) => {
  field = target instanceof HTMLElement ? target : undefined
}

const end = () => {
  field = undefined
}

/** Ends the composition: only then does a field pass its text on. */
const finish = () => {
  const composing = field
  composing?.blur()
  composing?.focus({ preventScroll: true })
}

/** On some phones, a tap on a button doesn't end the composition. */
const leave = ({ target }: Event) => {
  if (target !== field) finish()
}

/**
 * An Enter that chooses a candidate comes as key 229, and must not send the form as well. Any other one is meant: keyboards
 * on Android send it while they still compose an English word.
 */
const enter = (event: KeyboardEvent) => {
  if (event.key !== 'Enter' || !(event.target instanceof HTMLInputElement)) return
  if (event.keyCode !== 229) return finish()
  event.preventDefault()
  event.stopPropagation()
}

/** For the input methods by which Chinese is written. Returns a function that stops this. */
export const followInputMethod = () => {
  document.addEventListener('compositionstart', begin, true)
  document.addEventListener('compositionend', end, true)
  document.addEventListener('click', leave, true)
  document.addEventListener('keydown', enter, true)
  return () => {
    document.removeEventListener('compositionstart', begin, true)
    document.removeEventListener('compositionend', end, true)
    document.removeEventListener('click', leave, true)
    document.removeEventListener('keydown', enter, true)
  }
}
