import { watch } from 'vue'
import { dismissTopmost, topmost } from '@/tessaroLib/covers'

/** What had the focus last, on the pages and in each thing that lies over them. */
const held = new WeakMap<object, HTMLElement>()
const pages = {}

/** With the focus a field opens the phone's keyboard. */
const opensKeyboard = (element: Element) => navigator.maxTouchPoints > 0 && element.matches('input, textarea')

const hold = ({ target }: FocusEvent) => held.set(topmost() ?? pages, target as HTMLElement)

const dialogOf = (element?: Element) => {
  const dialog = element?.closest<HTMLElement>('[role=dialog]') ?? element?.querySelector<HTMLElement>('[role=dialog]')
  if (dialog) dialog.tabIndex = -1
  return dialog
}

const press = ({ key, isComposing, target }: KeyboardEvent) => {
  if (key === 'Escape' && !isComposing) dismissTopmost()
  // What stands for a tap on the card around it.
  if (key === 'Enter' && target instanceof HTMLElement && target.matches('[role=link]')) target.click()
}

/**
 * For keyboards and screen readers: the focus goes into what opens over a page, and back to where it was; the keys do
 * what a tap does.
 */
export const followKeyboard = () => {
  document.addEventListener('focusin', hold)
  document.addEventListener('keydown', press)
  const unwatch = watch(
    topmost,
    (cover) => {
      const element = cover?.element?.()
      if (element?.contains(document.activeElement)) return
      const last = held.get(cover ?? pages)
      const next = last?.isConnected && !opensKeyboard(last) ? last : dialogOf(element)
      next?.focus({ preventScroll: true })
    },
    { flush: 'post' },
  )
  return () => {
    document.removeEventListener('focusin', hold)
    document.removeEventListener('keydown', press)
    unwatch()
  }
}
