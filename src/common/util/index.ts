import { isChainShop, isMultiMerchant } from './mall'
import * as members from './members'

/**
 * The helpers read the store, and the store's modules use helpers. So only the files that import nothing of the app may
 * be imported on their own, for use while a module loads: display, length, money, objects, staticPicture, tasks, time.
 */
export * from './members'

/** `$utils`: every helper by name, and the kind of mall as plain values. */
export const utils = {
  ...members,
  get is_merchant() {
    return isMultiMerchant()
  },
  get is_chain_shop() {
    return isChainShop()
  },
}
