import { api, succeeded } from '@/api'
import type { Id } from '@/api/records/common'
import type { DecorateKinds } from '@/api/records/design/types'
import type { MerchantRecord } from '@/api/records/merchant'
import { merchantCoupons } from '@/common/coupon'
import { media } from '@/mall/media'
import { staticImg } from '@/util'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

interface Route {
  path: string
  query: Record<string, unknown>
}

const certified = 20

const labelsOf = ({ is_self_shop, sub_shop_tag, verify_status }: MerchantRecord) => {
  const labels: DecorateKinds['merchantInfo']['params']['labels'] = []
  if (Number(is_self_shop) === 1) labels.push({ type: 'self', name: '自营' })
  if (Number(sub_shop_tag?.id) && sub_shop_tag?.name) labels.push({ type: 'tag', name: sub_shop_tag.name })
  if (Number(verify_status) === certified) labels.push({ type: 'auth', name: '已认证' })
  return labels
}

/** Loads the block at the top of a merchant's shop. */
class MerchantInfoModule extends ModuleMixin<'merchantInfo'> {
  /**
   * Loads the merchant, shows him in the block, and returns the reply. All shops share the block, so he doesn't show if
   * the shopper has left his shop meanwhile.
   */
  async getMerchantInfo(shop: Id, { path, query }: Route, isOpen: () => boolean) {
    const isFrontPage = path === '/pagesMerchant/index/index'
    const [reply, coupons] = await Promise.all([
      api.merchantsApi.getMerchantInfo({ id: shop }, { errorToast: false }),
      // Loaded first, because coupons that appeared later would push the page down.
      isFrontPage ? merchantCoupons(shop) : undefined,
    ])
    if (!succeeded(reply) || !isOpen()) return reply
    const merchant = reply.data
    const page = decorator.getPage('merchant')
    if (!page.isOpen(shop)) return reply
    page.changePageTemp(Number(merchant.template_style))
    const params = {
      ...merchant,
      styletype: Number(query.previewTempType || merchant.template_style) - 1,
      labels: labelsOf(merchant),
      bgimg: media(merchant.background_image) || staticImg('decorate/shop_top_bg.png'),
      couponShow: isFrontPage,
      ...(coupons && { coupons }),
    }
    void page.setPageInfo({ merchantInfo: { params } })
    void this.showCart()
    return reply
  }

  /** Gives the floating cart button the picture of an empty or of a full cart. */
  private async showCart() {
    const diymenu = decorator.getModule('diymenu')
    await diymenu.getCartNum(true)
    const picture = diymenu.cacheCartNum ? 'merchant/cart_hover.png' : 'merchant/cart.png'
    await decorator.getPage('merchant').setPageInfo({ layer_2: { imgurl: staticImg(picture) } })
  }
}

export const merchantInfo = new MerchantInfoModule()
