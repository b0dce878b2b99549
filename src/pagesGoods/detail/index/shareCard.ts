import type { GoodsDetailInfo } from '@/api/records/goods'
import type { ShareSetting } from '@/api/records/share'
import { salePrice } from '@/common/activity'
import { media } from '@/mall/media'
import { layOut, text } from '@/mall/shareCard'
import { isOn } from '@/util/isOn'

const titles = { seckill: '限时秒杀', groups: '多人拼团', groupsRebate: '拼团返利' } as const

const titleOf = ({ is_activity_goods, marketing_information }: ShareSetting, { activity }: GoodsDetailInfo) => {
  const kinds = ['seckill', 'groups', 'groupsRebate'] as const
  const kind = isOn(is_activity_goods) && kinds.find((name) => activity?.[name])
  return kind ? titles[kind] : marketing_information
}

const priceOf = ({ activity, data: { goods } }: GoodsDetailInfo) => {
  const { buy_button_type, buy_button_settings } = goods.ext_field
  const price = salePrice(activity, isOn(goods.has_option))
  if (!price && Number(buy_button_type)) return buy_button_settings?.price_text ?? ''
  return `￥${String(price ?? goods.price).replace(/\.00$/, '')}`
}

const red = '#ff3c29'
const bold = { bold: true, align: 'center' } as const

/** The picture with which a product is shared. */
export const shareCard = (setting: ShareSetting, info: GoodsDetailInfo) => {
  const [title, price] = [titleOf(setting, info), priceOf(info)]
  return layOut(setting, media(info.data.goods.thumb), {
    title,
    wide: text(price, [650, 290, 400], [80, 100], red, bold),
    framed: text(price, [125, 102, 90], [16, 14], red, bold),
    banded: text(price, [0, 146, 110], [18, 14], '#fff'),
    plain: [text(title, [135, 87, 80], [12, 14], '#ea1c13', bold), text(price, [130, 113, 90], [16, 14], red, bold)],
  })
}
