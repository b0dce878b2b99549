/*
 * Turns the reply about a product into the patches that the blocks of its page merge into their
 * design. blocksOf hands the same reply to each function in builders and stores the result under
 * the block's kind, so no builder depends on another's result. The small functions above builders
 * settle price, delivery fee and buy button, while goodsSale supplies the rows of detail_sale. The
 * result also depends on the clock, for pre-sale deadlines, and on the member's level in the
 * vipCenter page. Comments come in a reply of their own and go through commentsOf.
 */
import type { ListReply } from '@/api'
import type { GoodsActivityMap } from '@/api/records/activity'
import type { GoodsComment } from '@/api/records/comment'
import type { Money } from '@/api/records/common'
import type { BlockKind, BlockPatch, PageInfo } from '@/api/records/design/types'
import {
  goodsType,
  type GoodsDetail,
  type GoodsDetailInfo,
  type GoodsType,
  type PluginAccount,
} from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { getActivityName, GOODS_ACTIVIYIES, presellTerms, SINGLE_BUY_ACTIVE, takesDeposit } from '@/common/activity'
import { shownComment } from '@/common/comment'
import { canGo } from '@/common/dispatch'
import { isForSale } from '@/common/purchase'
import { decorator } from '@/decorator/instance'
import { media } from '@/mall/media'
import { readTime } from '@/util'
import { formartOptPrice } from '@/util/display'
import { isOn, isThere } from '@/util/isOn'
import { rangeMoney } from '@/util/money'
import { pickupOf, saleRowsOf } from './goodsSale'

/** Whether the product is in an activity, running or announced. */
const isActivityGoods = (activities: GoodsActivityMap) =>
  [...GOODS_ACTIVIYIES, 'preheat_activity' as const].some((name) => activities[name])

/**
 * Without a time, Infinity is compared with now and the result is false, so a pre-sale without a
 * deadline keeps its button enabled.
 */
const isPast = (time?: string) => (readTime(time)?.getTime() ?? Infinity) < Date.now()

/**
 * A missing fee becomes NaN, which is not above 0 and so counts as free, like "0.00". A fee of
 * "8.00" gives "¥8", since Number drops the zeros.
 */
const freeOr = (fee: Money | undefined) => (Number(fee) > 0 ? `¥${Number(fee)}` : '包邮')

/**
 * The order of the checks decides: a product that isn't physical has no fee, delivery within the
 * city goes before express, and "0.00" also stands for a product that neither of them can bring.
 */
const expressFee = ({ data: { goods, dispatch_template }, intracity }: GoodsDetailInfo) => {
  if (goods.type !== goodsType.physical) return '0.00'
  // Fields of intracity replace those of the same name in goods, because they are spread last.
  const status = { ...goods, ...intracity }
  if (canGo(dispatch.intracity, status)) return freeOr(intracity.dispatch_price)
  if (!canGo(dispatch.express, status)) return '0.00'
  // Both fees are worked out before one is picked, so the template needs its optional chaining
  // even for products that don't use it. With dispatch_type 2 and a dispatch_price of "6.50" the
  // result is "¥6.5".
  const fees = { 0: '包邮', 1: freeOr(dispatch_template?.dispatch_price), 2: freeOr(goods.dispatch_price) }
  return fees[goods.dispatch_type]
}

/**
 * An undefined highest price is replaced by the lowest, so 8 alone is formatted from "8-8" and not
 * from "8-undefined".
 */
const rangeOf = (least: Money, most = least) => formartOptPrice(`${least}-${most}`)

/** Returns what this member pays: a price, or a range from the lowest to the highest. */
const priceOf = (goods: GoodsDetail, { member_price, time_list }: GoodsActivityMap): Money => {
  // A member price replaces both ends together, so a range doesn't mix member and normal prices.
  const { min_price, max_price } = member_price ?? goods
  if (isOn(goods.has_option)) return rangeOf(min_price, max_price)
  if (goods.type !== goodsType.appointment) return member_price ? min_price : goods.price
  const times = Object.values(time_list ?? {})
  // An appointment has a price for each time, so the member's range is taken over the lowest
  // prices of all times. An empty list must not get here, as it has no lowest or highest value.
  if (member_price && times.length) return rangeMoney(times.map((time) => time.min_price))
  // A range needs two different ends: 80 and 120 are formatted as a range, while 80 and 80 give
  // the plain price.
  return goods.min_price && goods.max_price && goods.min_price !== goods.max_price
    ? rangeOf(goods.min_price, goods.max_price)
    : goods.price
}

/** Settings of a pre-sale's buy button, which asks for the deposit or for the whole price. */
const presellButton = (goods: GoodsDetail, presell: NonNullable<GoodsActivityMap['presell']>) => {
  // The two kinds of pre-sale close at different times: the whole price can be paid until
  // end_time, a deposit until pay_front_end_time.
  if (!takesDeposit(presell)) {
    return { hidecartbtn: 1 as const, is_buy_disable: isPast(presell.end_time), textbuy: '立即购买' }
  }
  return {
    hidecartbtn: 1 as const,
    is_buy_disable: isPast(presell.pay_front_end_time),
    textbuy: `支付定金 ￥${presellTerms(presell, isOn(goods.has_option)).paid || 0}`,
  }
}

/**
 * True just for a product of the given type whose feature is absent from plugin_account. For
 * products of other types the answer is false, whatever the account holds.
 */
const lacks = (feature: keyof PluginAccount, type: GoodsType, { data, plugin_account }: GoodsDetailInfo) =>
  data.goods.type === type && !isThere(plugin_account?.[feature])

/** Name of the logged-in member's level, on which the price depends. */
export const levelName = () => decorator.getPage('vipCenter').data.pageInfo.member?.info?.levelname ?? ''

/**
 * Ties each key to the patch of its own kind. Used with satisfies, it checks the builders without
 * widening them, so their exact keys stay known.
 */
type Builders = { [Kind in BlockKind]?: (info: GoodsDetailInfo) => BlockPatch<Kind> }

/**
 * One function for each kind of block on a product's page. It returns product data to merge into the block's design.
 */
const builders = {
  detail_spec(info) {
    const { data, activity = {} } = info
    const { goods } = data
    // The name is passed on just when SINGLE_BUY_ACTIVE lists it. For other activities, and
    // without one, activeName is an empty string.
    const name = getActivityName(activity)
    return {
      show: isOn(goods.has_option),
      isBargain: isActivityGoods(activity),
      buy_button_status: goods.buy_button_status,
      form_status: goods.form_status,
      params: {
        specs: '请选择商品规格',
        activeName: name && SINGLE_BUY_ACTIVE.includes(name) ? name : '',
        virtual_account: lacks('virtualAccount', goodsType.cardKey, info),
        appointment: lacks('appointment', goodsType.appointment, info),
        verify_counting: lacks('verifyCounting', goodsType.countingCard, info),
      },
    }
  },
  detail_sale(info) {
    const { data, activity = {} } = info
    const activityName = getActivityName(activity)
    return {
      data: saleRowsOf(info),
      verifyData: pickupOf(info),
      params: {
        activityName,
        activityData: activityName ? activity[activityName] : undefined,
        isBargain: isActivityGoods(activity),
        buy_button_status: data.goods.buy_button_status,
        goods: data.goods,
      },
    }
  },
  detail_swipe({ data: { goods } }) {
    const { video, video_thumb, thumb, thumb_all } = goods
    // An empty thumb_all counts like a missing one, so the swiper gets at least one entry, made
    // from the main picture.
    const pictures = thumb_all?.length ? thumb_all : [thumb]
    return {
      params: video ? { video: media(video, '', 'video'), video_thumb: media(video_thumb) } : {},
      data: pictures.map((picture) => ({ imgurl: media(picture), linkurl: '' })),
    }
  },
  detail_info(info) {
    const { activity = {}, data } = info
    const { goods } = data
    const { presell, seckill, groups, groupsRebate, groupsFission, preheat_activity } = activity
    // The two switches treat a missing setting differently: sales are hidden by 0 alone, so they
    // show when ext_field is absent, while stock has to pass isOn.
    const { show_stock, show_sales, buy_button_settings, buy_button_type } = goods.ext_field ?? {}
    const reward = activity.shoppingReward?.reward
    // Both sales figures are converted before they are added, because strings would be joined:
    // "20" and "3" must give 23, not "203".
    return {
      params: {
        expressFee: expressFee(info),
        price: priceOf(goods, activity),
        title: goods.title,
        desc: goods.sub_title,
        delPrice: goods.original_price,
        stock: goods.stock,
        has_option: goods.has_option,
        type: goods.type,
        sales: Number(goods.sales) + Number(goods.real_sales ?? 0),
        showstock: isOn(show_stock),
        showsales: String(show_sales) !== '0',
        level_name: levelName(),
        commisionMax: activity.commission?.max ?? 0,
        has_shoppingReward: Boolean(reward),
        rewardInfo: reward,
        activityName: getActivityName(activity),
        presell,
        seckill,
        groups,
        groupsRebate,
        groupsFission,
        preheat_activity,
        activity,
        buy_button_settings,
        buy_button_type,
        buy_button_status: goods.buy_button_status,
      },
    }
  },
  detail_navbar(info) {
    const { data, activity = {}, plugin_account, is_favorite } = info
    const { goods, sub_shop_info } = data
    const { presell, seckill, groups, groupsRebate, groupsFission } = activity
    // The order of the keys matters: the pre-sale settings come after is_buy_disable and replace
    // it, so in a pre-sale the deadline decides. An activity that is absent adds no key at all,
    // since spreading undefined adds nothing.
    return {
      params: {
        goodsType: goods.type,
        is_buy_disable: !isForSale(goods.type, plugin_account),
        ...(presell && presellButton(goods, presell)),
        ...(seckill && { seckill }),
        ...(groups && { groups }),
        ...(groupsRebate && { groupsRebate }),
        ...(groupsFission && { groupsFission }),
        canService: false,
        goods_title: goods.title,
        goods_thumb: media(goods.thumb),
        goodslink: `/pagesGoods/detail/index?goods_id=${goods.id}`,
        favor: is_favorite,
        canbuy: Number(goods.stock) > 0,
        goods,
        sub_shop_info,
        isBargain: isActivityGoods(activity),
        activityName: getActivityName(activity),
      },
    }
  },
  detail_pullup({ data: { goods } }) {
    const { content, params_switch, params } = goods
    return { params: { content, params_switch }, data: params ?? [] }
  },
  merchshopentrance({ data: { sub_shop_info: shop } }) {
    // A product without a shop gets empty params, so the fields of the shop are read only after
    // this check.
    if (!shop) return { params: {} }
    const { id, name, logo, goods_num, is_self_shop } = shop
    return { params: { id, name, thumb: media(logo), desc: `在售商品${goods_num}件`, is_self_shop } }
  },
} satisfies Builders

/** Returns what the blocks of a product's page show of the product, by kind of block. */
export const blocksOf = (info: GoodsDetailInfo) => {
  const shown: PageInfo = {}
  // The keys of builders become the keys of the result, so a new builder must be named exactly
  // like its block kind to reach it.
  for (const [kind, build] of Object.entries(builders)) shown[kind] = build(info)
  return shown
}

/** Data of the comments block: the first comments or, without a reply, that they could not be loaded. */
export const commentsOf = (reply?: ListReply<GoodsComment>): BlockPatch<'detail_comment'> => {
  // No data key is returned here, so the patch itself carries no empty list that would look like a
  // product without comments.
  if (!reply) return { params: { isLost: true } }
  const { list, total = 0 } = reply
  // Praise gets the same number as total; it is not counted from the comments in the list.
  return { params: { total, praise: total, isLost: false }, data: list.map(shownComment) }
}
