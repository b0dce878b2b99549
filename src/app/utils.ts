import { creditName, isMultiMerchant } from '@/mall'
import { media } from '@/mall/media'
import { getCategoryName } from '@/util/display'
import { px2rpx } from '@/util/length'
import { staticImg } from '@/util/staticPicture'

/** `$utils`: the helpers that many templates use. Any other belongs to the methods of its component. */
export const utils = {
  creditName,
  getCategoryName,
  media,
  px2rpx,
  staticImg,
  get is_merchant() {
    return isMultiMerchant()
  },
}
