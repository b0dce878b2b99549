import { isChainShop, isMultiMerchant } from './mall'
import * as members from './members'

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
