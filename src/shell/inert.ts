/**
 * Chromium below 102 doesn't know `inert`. Vue only leaves the attribute out where the property exists. The styles keep
 * taps away from what is inert; this keeps the focus away.
 */
export const supportInert = () => {
  if ('inert' in HTMLElement.prototype) return
  Object.defineProperty(HTMLElement.prototype, 'inert', {
    get(this: HTMLElement) {
      return this.hasAttribute('inert')
    },
    set(this: HTMLElement, isInert: boolean) {
      this.toggleAttribute('inert', isInert)
      const focused = document.activeElement
      if (isInert && focused instanceof HTMLElement && this.contains(focused)) focused.blur()
    },
  })
  const refuse = (event: FocusEvent) => {
    const { target } = event
    if (!(target instanceof HTMLElement) || !target.closest('[inert]')) return
    event.stopPropagation()
    target.blur()
  }
  document.addEventListener('focusin', refuse, true)
}
