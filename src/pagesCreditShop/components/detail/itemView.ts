import type { Money } from '@/api/records/common'
import type { CreditGoodsDetailInfo, ExchangedGoods } from '@/api/records/creditGoods'
import type { SaleRow } from '@/api/records/design/goodsSale'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { canGo } from '@/common/dispatch'
import { couponPicture, isCouponInfo } from '@/common/pointsMall'
import type { GallerySlide } from '@/components/media/MySwiper.vue'
import { saleRowsOf } from '@/decorator/goodsDetail/goodsSale'
import { creditName } from '@/mall'
import { media } from '@/mall/media'

const amount = (fee?: Money) => `¥${Number(fee) > 0 ? Number(fee) : '0.00'}`

const freightOf = ({ data: { goods, dispatch_template }, intracity }: ExchangedGoods) => {
  if (goods.type !== goodsType.physical) return '0.00'
  const status = { ...goods, ...intracity }
  if (canGo(dispatch.intracity, status)) return amount(intracity.dispatch_price)
  if (!canGo(dispatch.express, status)) return '-'
  return { 0: '包邮', 1: amount(dispatch_template?.dispatch_price), 2: amount(goods.dispatch_price) }[
    goods.dispatch_type
  ]
}

/** The texts about an item. `formerPrice` is what the product or coupon costs outside the points mall. */
export const describe = (info: CreditGoodsDetailInfo) => {
  const { credit_shop_stock, sale } = info.credit_shop
  const stock = `库存：${credit_shop_stock}`
  if (isCouponInfo(info)) {
    const { coupon_name, credit, balance } = info.data.goods
    const formerPrice = [Number(credit) && `${credit}${creditName()}`, Number(balance) && `${balance}元`]
      .filter(Boolean)
      .join('+')
    return { title: `优惠券：${coupon_name}`, subtitle: '', formerPrice, facts: [stock] }
  }
  const { title, sub_title: subtitle, min_price } = info.data.goods
  const facts = [`运费：${freightOf(info)}`, `销量：${sale}`, stock]
  return { title, subtitle, formerPrice: `￥${min_price}`, facts }
}

/** The slides of the gallery: the video, if there is one, then the pictures. */
export const slidesOf = (info: CreditGoodsDetailInfo): GallerySlide[] => {
  if (isCouponInfo(info)) return [{ img: couponPicture(info.data.goods) }]
  const { video, video_thumb, thumb, thumb_all } = info.data.goods
  const pictures = (thumb_all.length ? thumb_all : [thumb]).map((img) => ({ img: media(img) }))
  return video ? [{ video: media(video, '', 'video'), video_thumb: media(video_thumb) }, ...pictures] : pictures
}

/** The rows on paying a part by balance and on delivery. Other offers of the shop don't apply in the points mall. */
export const saleRowsFor = (info: ExchangedGoods): SaleRow[] => {
  const { deduction_balance_type: type, deduction_balance } = info.data.goods
  const ways = saleRowsOf({ ...info, activity: {} }).filter((row) => ['bupeisong', 'samecity'].includes(row.type))
  if (!info.activity?.balance || type === '0') return ways
  const items = [{ type: 'balance', deduction_type: type, deduction_price: deduction_balance } as const]
  return [{ type: 'active', label: '活动', name: '活动', url: 'active', items }, ...ways]
}
