import { ref } from 'vue'
import { localStorage, platformName } from '@/shell'
import { store } from '@/store'
import { isEmptyObject } from '@/util'

const consentKey = 'show_privacy'

const isGiven = ref(false)

/** The shopper's consent to the privacy policy. The home page asks for it at the first start. */
export const consent = {
  // On Android the home page does not ask.
  isGiven: () => isGiven.value || platformName() === 'android' || localStorage.getItem(consentKey) !== null,
  /** Empty until the settings have loaded, and if the mall has no policy. */
  policy: () => store.state.setting.appSettings.privacy_agreement?.content ?? '',
  /** Whether the home page is asking, or may still do so once the settings have loaded. */
  isOpen: () => !consent.isGiven() && (consent.policy() !== '' || isEmptyObject(store.state.setting.systemSetting)),
  give() {
    localStorage.setItem(consentKey, '1')
    isGiven.value = true
  },
}
