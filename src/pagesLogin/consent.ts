import { store } from '@/store'
import { messageTargets } from '@/tessaroLib/messageTargets'

/** Whether the shopper has agreed to the privacy policy; one who has not is asked to. */
export const hasConsent = () => {
  const { privacySelected } = store.state.login
  if (!privacySelected) messageTargets.send('请勾选同意后继续')
  return privacySelected
}
