import { openSheet } from '../dialogs/layers'
import { facility, isPhone } from './facility'
import type { Shared } from './types'

/** For browsers that refuse access to the clipboard, and for pages without HTTPS. */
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

/** Browsers only allow this during a tap, so nothing may be awaited before. */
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

/** Whether the phone can offer a list of other apps for sharing. */
export const hasOtherWays = () => isPhone() || 'share' in navigator

/** Opens the phone's list of apps for sharing. Rejects if the shopper cancels. */
export const sendElsewhere = facility(
  ({ title, desc, link }: Shared): Promise<void> => navigator.share({ title, text: desc, url: link }),
  (phone) => phone.sendElsewhere,
)

export const share = (shared: Shared): Promise<void> =>
  openSheet(() => import('./ShareSheet.vue'), { shared }, undefined)
