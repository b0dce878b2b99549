import { nextTick, watch } from 'vue'
import { dismissTopmost, topmost } from '@/tessaroLib/covers'
import { topPage } from '../openPages'

/** What had the focus last, on each page and in each thing that lies over them. */
const held = new WeakMap<object, HTMLElement>()
const front = () => topmost() ?? topPage()

/** With the focus a field opens the phone's keyboard. */
const opensKeyboard = (element: Element) => navigator.maxTouchPoints > 0 && element.matches('input, textarea')

const hold = ({ target }: FocusEvent) => held.set(front() ?? document, target as HTMLElement)

const dialogOf = (element?: Element | null) =>
  element?.closest<HTMLElement>('[role=dialog]') ?? element?.querySelector<HTMLElement>('[role=dialog]')

const press = ({ key, isComposing, target }: KeyboardEvent) => {
  if (key === 'Escape' && !isComposing) dismissTopmost()
  // What stands for a tap on the card around it.
  if (key === 'Enter' && target instanceof HTMLElement && target.matches('[role=link]')) target.click()
}

/** Puts the focus where it was, or on the dialog or the page's title, which a screen reader then reads. */
const settle = async () => {
  // A page is known before it is drawn.
  await nextTick()
  const cover = topmost()
  const element = cover ? cover.element?.() : topPage()?.scroller?.closest('.page')
  if (element?.contains(document.activeElement)) return
  const last = held.get(front() ?? document)
  const head = cover ? dialogOf(element) : element?.querySelector('h1')
  if (head) head.tabIndex = -1
  const next = last?.isConnected && !opensKeyboard(last) ? last : head
  next?.focus({ preventScroll: true })
}

/**
 * For keyboards and screen readers: the focus goes into what opens, a page or what lies over one, and back to where it
 * was; the keys do what a tap does.
 */
export const followKeyboard = () => {
  document.addEventListener('focusin', hold)
  document.addEventListener('keydown', press)
  // The first page has the focus as the browser gives it.
  const unwatch = watch(front, (_front, before) => (before || topmost()) && settle(), { flush: 'post' })
  return () => {
    document.removeEventListener('focusin', hold)
    document.removeEventListener('keydown', press)
    unwatch()
  }
}
