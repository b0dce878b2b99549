import { openSheet } from '../dialogs/layers'

export interface Shared {
  title: string
  imageUrl: string
  desc?: string
  link: string
}

/** For web views that refuse the clipboard and for pages without https. */
const copyFromField = (text: string) => {
  const field = document.createElement('textarea')
  field.value = text
  field.readOnly = true
  field.style.cssText = 'position:fixed;opacity:0'
  document.body.append(field)
  field.select()
  const copied = document.execCommand('copy')
  field.remove()
  if (!copied) throw new Error('The text could not be copied')
}

/** Both ways need the shopper's tap, so nothing may be fetched first. */
export const setClipboard = async (text: string): Promise<void> => {
  try {
    await navigator.clipboard.writeText(text)
  } catch {
    copyFromField(text)
  }
}

export const share = (shared: Shared): Promise<void> =>
  openSheet(() => import('./ShareSheet.vue'), { shared }, undefined)
