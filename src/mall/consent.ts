import { ref } from 'vue'
import { localStorage, platformName } from '@/shell'
import { store } from '@/store'

const consentKey = 'show_privacy'

const isGiven = ref(false)

/** The policy comes with the app's settings, which are requested once the first page is drawn. */
const isPolicyAwaited = ref(true)

/** The shopper's consent to the privacy policy. The home page asks for it at the first start. */
export const consent = {
  // On Android the home page does not ask.
  isGiven: () => isGiven.value || platformName() === 'android' || localStorage.getItem(consentKey) !== null,
  awaitPolicy: (loading: Promise<unknown>) => loading.finally(() => (isPolicyAwaited.value = false)),
  /** Empty until the settings have loaded, and if the mall has no policy. */
  policy: () => store.state.setting.appSettings.privacy_agreement?.content ?? '',
  /** Whether the home page is asking, or may still do so. */
  isOpen: () => !consent.isGiven() && (consent.policy() !== '' || isPolicyAwaited.value),
  give() {
    localStorage.setItem(consentKey, '1')
    isGiven.value = true
  },
}
