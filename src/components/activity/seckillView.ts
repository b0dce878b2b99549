import type { DecorateComponent } from '@/api/records/design/types'
import { activityPrice } from '@/common/activity'
import { fullMoney } from '@/util'
import { isOn } from '@/util/isOn'
import { chosenGround, hasManyActivities, moreQuery, shownGoods, type ActivityView } from './activityView'

const layouts = { scroll: 'scroll', list: 'row' } as const

/** What the block of a flash sale shows. */
export const seckillView = (block: DecorateComponent<'seckill'>): ActivityView => {
  const { params, style } = block
  const layout = style.listtype && layouts[style.listtype]
  const isRow = layout === 'row'
  const hasCountdowns = hasManyActivities(block)
  return {
    layout,
    cards: shownGoods(block).map((item) => ({
      item,
      activity: hasCountdowns ? item.seckillData : undefined,
      price: fullMoney(activityPrice(item.seckillData, isOn(item.has_option))),
      formerPrice:
        isOn(params.showprice) && Number(item.productprice) > 0 ? `¥${fullMoney(item.productprice)}` : undefined,
      sales: isOn(params.showsales) ? `${params.salestext || '销量'}:${item.sales ?? 0}` : undefined,
    })),
    activity: isOn(params.activityGoodsType) ? params.activeInfo : undefined,
    more: isOn(params.showmore) && layout ? (isRow ? 'foot' : 'head') : undefined,
    moreQuery: moreQuery(block),
    badge: isOn(params.showbadge) ? { icon: params.badgeicon, text: params.badgetext || '限时秒杀' } : undefined,
    // In a list the product's countdown takes the place of this label.
    priceLabel: isOn(params.showtag) && !(isRow && hasCountdowns) ? params.tagtext || '秒杀价' : undefined,
    currency: '¥',
    button: isRow && isOn(params.showbtn) ? { text: params.btntext } : undefined,
    ground: isRow ? undefined : chosenGround(params.bgstyle, style.bgcolor, params.bgimg, 'decorate/seckill/bg.png'),
    colors: {
      '--goods-price': style.seckillcolor,
      '--goods-struck': style.pricecolor,
      '--goods-sales': style.salescolor,
      '--activity-badge': style.badgebgcolor,
      '--activity-badge-icon': style.badgecolor,
      '--activity-label': style.tagtextcolor,
      '--activity-label-ground': isRow ? undefined : style.tagbgcolor,
      '--activity-label-line': isRow ? style.tagbordercolor : undefined,
      '--activity-button': style.btncolor,
    },
  }
}
