import { showToast } from '@/shell'
import { store } from '@/store'

/** Whether the shopper has agreed to the privacy policy. If not, a toast asks him to. */
export const hasConsent = () => {
  const { privacySelected } = store.state.login
  if (!privacySelected) showToast('请勾选同意后继续')
  return privacySelected
}
