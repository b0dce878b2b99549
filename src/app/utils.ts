import * as files from '@/common/files'
import * as mall from '@/mall'
import * as chatApp from '@/mall/chatApp'
import * as media from '@/mall/media'
import * as place from '@/mall/place'
import * as util from '@/util'

/** `$utils`: every helper by name, and the kind of mall as plain values. */
export const utils = {
  ...util,
  ...chatApp,
  ...files,
  ...mall,
  ...media,
  ...place,
  get is_merchant() {
    return mall.isMultiMerchant()
  },
  get is_chain_shop() {
    return mall.isChainShop()
  },
}
