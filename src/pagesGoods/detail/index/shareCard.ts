import type { GoodsActivityMap } from '@/api/records/activity'
import type { GoodsDetailInfo } from '@/api/records/goods'
import type { ShareSetting } from '@/api/records/share'
import { activityPrice, frontMoney } from '@/common/activity'
import { isOn } from '@/common/isOn'
import { ground, picture, rectangle, text } from '@/common/shareCard'
import { media } from '@/common/util/media'
import { staticImg } from '@/common/util/staticPicture'
import type { Palette } from '@/shell'

const titles = { seckill: '限时秒杀', groups: '多人拼团', groupsRebate: '拼团返利' } as const

const titleOf = ({ is_activity_goods, marketing_information }: ShareSetting, { activity }: GoodsDetailInfo) => {
  const kinds = ['seckill', 'groups', 'groupsRebate'] as const
  const kind = isOn(is_activity_goods) && kinds.find((name) => activity?.[name])
  return kind ? titles[kind] : marketing_information
}

const salePrice = ({ seckill, groups, groupsRebate, presell, groupsFission }: GoodsActivityMap) => {
  const sale = seckill ?? groups ?? groupsRebate ?? (presell ? undefined : groupsFission)
  if (sale) return activityPrice(sale, true)
  return presell ? frontMoney(presell, Boolean(presell.price_range)).paid : undefined
}

const priceOf = ({ activity = {}, data: { goods } }: GoodsDetailInfo) => {
  const { buy_button_type, buy_button_settings } = goods.ext_field
  const price = salePrice(activity)
  if (!price && Number(buy_button_type)) return buy_button_settings?.price_text ?? ''
  return `￥${String(price ?? goods.price).replace(/\.00$/, '')}`
}

const red = '#ff3c29'
const white = '#fff'
const bold = { bold: true, align: 'center' } as const

/** The picture that goes with a shared goods, in the operator's layout. */
export const shareCard = (setting: ShareSetting, info: GoodsDetailInfo): Palette => {
  const thumb = media(info.data.goods.thumb)
  const [title, price] = [titleOf(setting, info), priceOf(info)]
  const color = setting.share_color
  const image = media(setting.share_image)
  const small = { width: 224, height: 195, color: '#f8f8f8' }

  switch (Number(setting.share_image_type)) {
    case 1:
      return {
        width: 1120,
        height: 915,
        views: [
          ground(setting, [0, 0, 1120, 915]),
          text(title, [0, 40, 1120], [80, 115], white),
          rectangle([40, 200, 1040, 655], white, 20),
          picture([80, 240, 575, 575], thumb, 20),
          picture([720, 440, 285, 328], staticImg('appletSharing/pic1.png')),
          text(price, [650, 290, 400], [80, 100], red, bold),
        ],
      }
    case 2:
      return {
        ...small,
        views: [
          ground(setting, [0, 0, 224, 181]),
          rectangle([8, 6, 208, 167], white, 4),
          picture([16, 16, 115, 115], thumb, 4),
          picture([143, 16, 69, 78], staticImg('appletSharing/pic2.png')),
          text(title, [155, 46, 36], [16, 18], white, { align: 'left' }),
          text(price, [125, 102, 90], [16, 14], red, bold),
          rectangle([28, 139, 168, 28], red, 15),
          text('立即购买', [28, 143, 168], [14, 20], white),
        ],
      }
    case 3:
      return {
        ...small,
        height: 183,
        views: [
          rectangle([0, 0, 224, 183], color),
          picture([8, 8, 208, 145], thumb, 4),
          text(title, [117, 153, 100], [16, 30], white),
          rectangle([0, 134, 110, 51], color, 10),
          text(price, [0, 146, 110], [18, 14], white),
        ],
      }
    default:
      return {
        ...small,
        views: [
          ...(image ? [picture([0, 0, 224, 181], image)] : []),
          picture([16, 52, 115, 115], thumb, 4),
          text(title, [135, 87, 80], [12, 14], '#ea1c13', bold),
          text(price, [130, 113, 90], [16, 14], red, bold),
        ],
      }
  }
}
