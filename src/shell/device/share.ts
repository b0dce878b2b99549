import { openSheet } from '../dialogs/layers'
import { facility, isPhone } from './facility'
import type { Shared } from './types'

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

/** Both ways of a browser need the shopper's tap, so nothing may be fetched first. */
export const setClipboard = facility(
  async (text: string): Promise<void> => {
    try {
      await navigator.clipboard.writeText(text)
    } catch {
      copyFromField(text)
    }
  },
  (phone) => phone.setClipboard,
)

/** Whether the phone offers its apps for sharing. */
export const hasOtherWays = () => isPhone() || 'share' in navigator

/** Hands over to the phone's own list of apps; rejects when the shopper goes back from it. */
export const sendElsewhere = facility(
  ({ title, desc, link }: Shared): Promise<void> => navigator.share({ title, text: desc, url: link }),
  (phone) => phone.sendElsewhere,
)

export const share = (shared: Shared): Promise<void> =>
  openSheet(() => import('./ShareSheet.vue'), { shared }, undefined)
