import { ref } from 'vue'
import { localStorage, platformName } from '@/shell'
import { store } from '@/store'
import { isEmptyObject } from '@/util'

const consentKey = 'show_privacy'

const isGiven = ref(false)

/** The shopper's consent to the privacy policy, for which the home page asks at the first start. */
export const consent = {
  // On Android the home page does not ask.
  isGiven: () => isGiven.value || platformName() === 'android' || localStorage.getItem(consentKey) !== null,
  /** Empty until the settings are there, and where the mall has none. */
  policy: () => store.state.setting.appSettings.privacy_agreement?.content ?? '',
  /** The question stands there, or may still come: only the settings tell. */
  isOpen: () => !consent.isGiven() && (consent.policy() !== '' || isEmptyObject(store.state.setting.systemSetting)),
  give() {
    localStorage.setItem(consentKey, '1')
    isGiven.value = true
  },
}
