import type { ActivityName, GroupsRecord } from '@/api/records/activity'
import type { Numeric } from '@/api/records/common'
import type { DetailNavbarAction } from '@/api/records/design/goodsDetail'
import type { DecorateComponent } from '@/api/records/design/types'
import { goodsType } from '@/api/records/goods'
import { activityLeft, activityPrice } from '@/common/activity'
import { isOn } from '@/util/isOn'
import { freeOrderMoney, fullMoney } from '@/util/money'

type Params = DecorateComponent<'detail_navbar'>['params']

/** A button to buy the product. */
export interface Purchase {
  text: string
  /** Shown above the text. */
  price?: string
  icon?: string
  /** The last button is the main one and has the stronger colour. */
  isMain: boolean
  /** Looks disabled, but may still explain itself on a tap. */
  isFaded?: boolean
  isBusy?: boolean
  /** If set, a tap shows this text instead of buying; an empty text does nothing. */
  refusal?: string
  action: DetailNavbarAction
}

const buyAlone: DetailNavbarAction = { btn: 'buy' }

const goodsPrice = ({ goods }: Params) => fullMoney(isOn(goods?.has_option) ? goods?.min_price : goods?.price)

/** Whether one of the stocks is used up. An unknown stock counts as available. */
const isUsedUp = (...stocks: (Numeric | undefined)[]) => stocks.some((stock) => Number(stock ?? 1) <= 0)

const tooMany = '购买超过限制'

const seckillPurchases = (params: Params): Purchase[] => {
  const { goods, seckill, is_buy_disable, canbuy } = params
  const isOver = Number(seckill?.activity_stock ?? 0) <= 0
  return [
    {
      text: '原价购买',
      price: `¥${goodsPrice(params)}${isOn(goods?.has_option) ? '起' : ''}`,
      isMain: false,
      isFaded: is_buy_disable,
      action: buyAlone,
    },
    {
      text: isOver && !canbuy ? '已抢光' : '马上抢',
      icon: 'icon-m-shandian',
      isMain: true,
      isFaded: isOver || is_buy_disable,
      refusal: isOver ? '' : seckill && activityLeft(seckill) <= 0 ? tooMany : undefined,
      action: { ...buyAlone, activeName: 'seckill' },
    },
  ]
}

type TeamName = Extract<ActivityName, `groups${string}`>

const teamRefusal = (name: TeamName, team: GroupsRecord, isOver: boolean) => {
  if (isOver) return '库存不足'
  if (name === 'groupsFission') return undefined
  if (isOn(team.has_open)) return '您已有正在进行的拼团'
  return activityLeft(team) <= 0 ? tooMany : undefined
}

const teamPurchases = (params: Params, name: TeamName): Purchase[] => {
  const { goods, canbuy } = params
  const team = params[name]
  if (!team) return []
  const isFree = name === 'groupsFission'
  const isRange = isOn(goods?.has_option) || (!isFree && String(team.inner_type) !== '0')
  const isOver = isUsedUp(goods?.stock, team.activity_stock)
  const open: Purchase = {
    text: '我要开团',
    price: `￥${(isFree ? freeOrderMoney : fullMoney)(activityPrice(team, isRange))}`,
    isMain: true,
    isFaded: isOver,
    refusal: teamRefusal(name, team, isOver),
    action: { ...buyAlone, activeName: name },
  }
  if (name !== 'groups' || !isOn(team.rules?.single_buy)) return [open]
  const alone = {
    text: '单独购买',
    price: `￥${goodsPrice(params)}`,
    isMain: false,
    isFaded: !canbuy,
    action: buyAlone,
  }
  return [alone, open]
}

const plainPurchases = (params: Params): Purchase[] => {
  const { goods, goodsType: type, hidecartbtn, isAdding, isBargain, is_buy_disable, textbuy = '立即购买' } = params
  const { name, click_type } = goods?.ext_field?.buy_button_settings ?? {}
  const ownText = !isBargain && isOn(click_type) && name
  const buy = {
    text: ownText || (type === goodsType.appointment ? '立即预约' : textbuy),
    isMain: true,
    isFaded: is_buy_disable,
    action: buyAlone,
  }
  const hasCart = String(hidecartbtn) === '0' && type === goodsType.physical
  return hasCart ? [{ text: '加入购物车', isMain: false, isBusy: isAdding, action: { btn: 'add' } }, buy] : [buy]
}

/** Returns the buy buttons, or a text that says why the product can't be bought. */
export const navbarPurchases = (params: Params): Purchase[] | string => {
  const { activityName, goods, sub_shop_info, isBargain, canbuy } = params
  if (activityName === 'seckill') return seckillPurchases(params)
  if (sub_shop_info && Number(sub_shop_info.sub_shop_status ?? -1) === 0) return '商户已打烊'
  if (activityName && activityName !== 'presell') return teamPurchases(params, activityName)
  if (!goods) return []
  const ownButton = Number(goods.buy_button_status)
  if (isBargain || !ownButton) return canbuy ? plainPurchases(params) : '已售罄'
  if (ownButton !== 1) return []
  const text = goods.ext_field?.buy_button_settings?.name ?? ''
  return [{ text, isMain: true, action: { btn: Number(goods.form_status) ? 'buy' : 'bargaining' } }]
}
