import type { ActivityName, GoodsActivityMap, GroupsRecord } from '@/api/records/activity'
import type { DecorateComponent } from '@/api/records/design/types'
import { activityPrice } from '@/common/activity'
import { freeOrderWords } from '@/mall'
import { formartOptPrice } from '@/util/display'
import { isOn } from '@/util/isOn'
import { bandMoney } from '@/util/money'

type Params = DecorateComponent<'detail_info'>['params']
type BandName = Exclude<ActivityName, 'presell'>

/** In the order in which the bands are shown. A pre-sale has a component of its own. */
const bandNames: BandName[] = ['seckill', 'groups', 'groupsRebate', 'groupsFission']

/** What the band above a product's title says about a running or announced activity. */
export interface ActivityBand {
  name: BandName
  isRunning: boolean
  price: string
  /** The end of the countdown: when the activity ends or begins. */
  turn?: string
  /** The price without the activity. */
  formerPrice?: string
  /** The size of a team. */
  tag?: string
  /** A line below the price or the tag. */
  note?: string
}

interface BandLook {
  icon: string
  priceLabel: string
  /** Title of an announcement, and the texts before and after its countdown. */
  announcement: string
  before: string
  after: string
}

const teamLook = { priceLabel: '拼团价', announcement: '拼团预告', before: '距活动开始：', after: '' }

export const bandLooks: Record<BandName, BandLook> = {
  seckill: {
    icon: 'icon-m-miaoshabiaoti',
    priceLabel: '秒杀价',
    announcement: '秒杀预告',
    before: '还有',
    after: '开启活动',
  },
  groups: { ...teamLook, icon: 'icon-m-pintuan1' },
  groupsRebate: { ...teamLook, icon: 'icon-m-pintuan1' },
  groupsFission: { ...teamLook, icon: 'icon-m-dingdanliebiao-miandan' },
}

/** Returns the size of a team, or 0 if there are several sizes with different prices. */
const teamSize = (activity?: GroupsRecord) => {
  const size = activity?.rules?.success_num
  return typeof size === 'object' ? 0 : Number(size) || 0
}

const teamTag = (activity?: GroupsRecord) =>
  String(activity?.inner_type) === '1' ? '人多更优惠' : `${teamSize(activity)}人拼团价`

type Details = Partial<Pick<ActivityBand, 'formerPrice' | 'tag' | 'note'>>

const teamDetails = (activity: GroupsRecord | undefined, { delPrice }: Params): Details => ({
  tag: teamTag(activity),
  formerPrice: Number(delPrice) > 0 ? bandMoney(delPrice) : undefined,
})

const details: Record<BandName, (params: Params) => Details> = {
  seckill: ({ stock, seckill }) => ({
    note: `秒杀库存: ${Math.min(Number(stock ?? 0), Number(seckill?.activity_stock ?? 0))}件`,
  }),
  groups: (params) => teamDetails(params.groups, params),
  groupsRebate: (params) => teamDetails(params.groupsRebate, params),
  groupsFission({ groupsFission, delPrice }) {
    const { mian, miandan } = freeOrderWords()
    return {
      formerPrice: bandMoney(delPrice || 0),
      tag: `${teamSize(groupsFission)}人成团即享${miandan}`,
      note: `已${mian}单${groupsFission?.free_number_count ?? 0}单`,
    }
  },
}

type Announced = NonNullable<GoodsActivityMap['preheat_activity']>

const priceOf = (name: BandName, record: Partial<Announced>, hasOptions: boolean) => {
  if (name === 'seckill' && hasOptions) {
    const { min_price, max_price } = record.price_range ?? {}
    return String(formartOptPrice(`${bandMoney(min_price ?? 0)}-${bandMoney(max_price ?? 0)}`))
  }
  const isLadder = name === 'groups' && !('inner_type' in record && String(record.inner_type) === '0')
  return bandMoney(activityPrice(record, hasOptions || isLadder) ?? 0)
}

export const activityBands = (params: Params): ActivityBand[] => {
  const { activityName, preheat_activity, has_option } = params
  return bandNames
    .filter((name) => name === activityName || name === preheat_activity?.activity_type)
    .map((name) => {
      const isRunning = name === activityName
      const record = (isRunning ? params[name] : preheat_activity) ?? {}
      const { start_time, end_time }: Partial<Announced> = record
      return {
        name,
        isRunning,
        price: priceOf(name, record, isOn(has_option)),
        turn: isRunning ? end_time : start_time,
        ...details[name](params),
      }
    })
}
