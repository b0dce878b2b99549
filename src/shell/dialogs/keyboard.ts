import { nextTick, watch } from 'vue'
import { dismissTopmost, topmost } from '@/tessaroLib/covers'
import { topPage } from '../openPages'
import { painted } from '../painted'
import { followInputMethod } from './inputMethod'

/** The element that had the focus last, for each page and each layer over the pages. */
const held = new WeakMap<object, HTMLElement>()
const front = () => topmost() ?? topPage()

const typed = 'textarea, input:not([inputmode=none]):not([type=range]):not([type=checkbox])'

/** Whether focusing the element would open the phone's keyboard. */
const opensKeyboard = (element: Element) => navigator.maxTouchPoints > 0 && element.matches(typed)

const hold = ({ target }: FocusEvent) => held.set(front() ?? document, target as HTMLElement)

const dialogOf = (element?: Element | null) =>
  element?.closest<HTMLElement>('[role=dialog]') ?? element?.querySelector<HTMLElement>('[role=dialog]')

const press = ({ key, isComposing, target }: KeyboardEvent) => {
  if (key === 'Escape' && !isComposing) dismissTopmost()
  // Such an element stands for the card around it, which handles the click.
  if (key !== 'Enter' || !(target instanceof HTMLElement)) return
  if (target.matches('[role=link]')) target.click()
  // The phone's keyboard closes after Enter, but not before the form has got the key.
  if (target.matches('input') && opensKeyboard(target))
    document.addEventListener('keyup', () => target.blur(), { once: true })
}

/** Restores the last focus, or else focuses the dialog or the page's title, which screen readers then read out. */
const settle = async () => {
  // A new page asks for its data first: to move the focus, the browser has to lay it out.
  await (topmost() ? nextTick() : painted())
  const cover = topmost()
  const element = cover ? cover.element?.() : topPage()?.scroller?.closest('.page')
  if (element?.contains(document.activeElement)) return
  const last = held.get(front() ?? document)
  const head = cover ? dialogOf(element) : element?.querySelector('h1')
  if (head) head.tabIndex = -1
  const next = last?.isConnected && !opensKeyboard(last) ? last : head
  next?.focus({ preventScroll: true })
}

/** Gives the focus back to what had it last, if nothing has it now. */
export const restoreFocus = () => {
  const last = held.get(front() ?? document)
  if (document.activeElement !== document.body || !last?.isConnected || opensKeyboard(last)) return
  last.focus({ preventScroll: true })
}

/**
 * For keyboards and screen readers: moves the focus into a page or layer that opens, and back when it closes. Returns a
 * function that stops this.
 */
export const followKeyboard = () => {
  const leaveInputMethod = followInputMethod()
  document.addEventListener('focusin', hold)
  document.addEventListener('keydown', press)
  // On the first page the focus stays where the browser puts it.
  const unwatch = watch(front, (_front, before) => (before || topmost()) && settle(), { flush: 'post' })
  return () => {
    document.removeEventListener('focusin', hold)
    document.removeEventListener('keydown', press)
    leaveInputMethod()
    unwatch()
  }
}
