import type { GroupsRebateRecord, GroupsRecord } from '@/api/records/activity'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { DecorateComponent } from '@/api/records/design/types'
import { activityPrice } from '@/common/activity'
import { freeOrderWords } from '@/mall'
import { groupMoney } from '@/util'
import { isOn } from '@/util/isOn'
import {
  chosenGround,
  hasManyActivities,
  moreQuery,
  shownGoods,
  type ActivityCard,
  type ActivityView,
} from './activityView'

type TeamBlock = DecorateComponent<'groups' | 'groupsRebate' | 'groupsFission'>

const layouts = { scroll: 'scroll', blocktwo: 'two', list: 'row' } as const

/** The back office's default orange is drawn as a gradient. */
const shaded = (color?: string) =>
  color === '#ff6f29' ? 'linear-gradient(114.57deg, #ff8a00 19.05%, #ff4c14 87.67%)' : color

/** The reward for members of a team who don't get the product. */
const rewardOf = ({ id = '', groupsRebateData }: DecorateGoodsItem) => {
  const rules: Partial<GroupsRebateRecord['rules']> = groupsRebateData?.rules ?? {}
  const balance = rules.rebate_balance?.[id]
  const credit = rules.rebate_credit?.[id]
  const money = rules.rebate_red_package?.money
  const rewards: Partial<Record<string, string | false>> = {
    1: '返优惠券',
    2: balance && (isOn(balance.type) ? `返余额${balance.value}%` : `返余额￥${balance.value}`),
    3: credit !== undefined && `返积分${credit}`,
    4: money !== undefined && `返红包￥${money}`,
  }
  return rewards[rules.rebate_type ?? ''] || ''
}

/** The size of a team, "3人团"; or "阶梯团", a ladder, where the price falls with the size. */
export const teamName = (activity: GroupsRecord | undefined, isLadder = false) =>
  isLadder ? '阶梯团' : `${activity?.rules?.success_num || 2}人团`

const freeMembers: Partial<Record<string, string>> = { 1: '全员', 2: '随机' }

/** The size of a team, and which of its members get a free order. */
export const freeTerms = (activity: GroupsRecord | undefined): [string, string] => [
  teamName(activity),
  `${freeMembers[String(activity?.inner_type)] ?? '顺位'}${freeOrderWords().miandan}`,
]

const teamCard = (item: DecorateGoodsItem, block: TeamBlock): ActivityCard => {
  const { id, params } = block
  const activity = item[`${id}Data`]
  const isLadder = id === 'groups' && isOn(activity?.inner_type)
  const hasOptions = isOn(item.has_option)
  const normalPrice = hasOptions || params.listtype === 'list' ? item.productprice : item.price
  const sold = isOn(params.showsales) ? `已拼${item.sales ?? 0}件` : undefined
  return {
    item,
    activity: id === 'groups' && hasManyActivities(block) ? activity : undefined,
    team: teamName(activity, isLadder),
    note: id !== 'groupsRebate' ? sold : isOn(params.showreward) ? rewardOf(item) : undefined,
    terms: id === 'groupsFission' ? freeTerms(activity) : undefined,
    price: groupMoney(activityPrice(activity, isLadder || hasOptions)),
    normalPrice:
      id === 'groups' && isOn(params.showprice) ? `${params.pricetext ?? ''}￥${groupMoney(normalPrice)}` : undefined,
  }
}

/** Only a row that scrolls sideways may have a picture as its background. */
const groundOf = ({ id, params, style }: TeamBlock) => {
  const { listtype, bgstyle, bgimg } = params
  const isRebate = id === 'groupsRebate'
  if (listtype === 'list') return undefined
  if (listtype !== 'scroll') return isRebate || bgstyle === 'color' ? style.bgcolor : undefined
  return chosenGround(bgstyle, style.bgcolor, bgimg, `decorate/${isRebate ? 'groups_rebate' : 'groups'}/bg.png`)
}

/** What the block of a group purchase shows. */
export const teamView = (block: TeamBlock): ActivityView => {
  const { id, params, style } = block
  const cards = shownGoods(block).map((item) => teamCard(item, block))
  const layout = params.listtype && layouts[params.listtype]
  const hasCountdown = id === 'groupsRebate' || (id === 'groups' && isOn(params.activityGoodsType))
  const button = layout !== 'scroll' && isOn(params.btnstyle) ? { icon: 'icon-m-pintuan1' } : { text: params.btntext }
  return {
    layout: id === 'groupsFission' && layout !== 'row' ? undefined : layout,
    cards,
    activity: hasCountdown ? params.activeInfo : undefined,
    secondTitle: id === 'groupsFission' ? params.secTitlename : undefined,
    more: Number(params.activitygoodscount) > cards.length ? 'head' : undefined,
    moreQuery: id === 'groups' ? moreQuery(block) : { id: params.activityData?.id },
    badge: isOn(params.showbadge) ? { icon: params.badgeicon, text: params.badgetext } : undefined,
    priceLabel: params.pricegrouptext,
    currency: '￥',
    button: isOn(params.showbtn) ? button : undefined,
    ground: groundOf(block),
    colors: {
      '--goods-price': style.pricegroupcolor,
      '--goods-struck': style.pricecolor,
      '--activity-badge': shaded(style.badgebgcolor),
      '--activity-badge-icon': style.badgeiconcolor,
      '--activity-button': shaded(style.btncolor),
    },
  }
}
