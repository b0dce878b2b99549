import type { CreditGoodsDetailInfo, ExchangedCoupon } from '@/api/records/creditGoods'
import { couponPicture, isCouponInfo } from '@/common/pointsMall'
import type { OfferedGoods, PickedGoods } from '@/components/goods/picker/terms'

const couponAsGoods = ({ data: { goods: coupon }, credit_shop }: ExchangedCoupon): OfferedGoods => ({
  id: coupon.id,
  type: '1',
  thumb: couponPicture(coupon),
  stock: credit_shop.credit_shop_stock,
  has_option: '0',
  price: '0',
  min_price: '0',
  max_price: '0',
  original_price: '0',
  buy_button_status: 0,
  ext_field: { show_stock: 1 },
})

/** Converts an item for the option picker, which knows only products: a coupon becomes a product without options. */
export const offeredItem = (info: CreditGoodsDetailInfo): PickedGoods =>
  isCouponInfo(info) ? { ...info, data: { ...info.data, goods: couponAsGoods(info) } } : info
