import * as chatApp from '@/common/chatApp'
import * as files from '@/common/files'
import * as mall from '@/common/mall'
import * as media from '@/common/media'
import * as place from '@/common/place'
import * as util from '@/common/util'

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
