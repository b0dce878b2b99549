import type { ActivityName } from '@/api/records/activity'
import type { TeamParameters } from '@/api/records/checkout'
import type { Id, Numeric } from '@/api/records/common'
import { goodsType, type GoodsDetailInfo, type GoodsType, type PluginAccount } from '@/api/records/goods'
import { isThere } from '@/util/isOn'

/** The product that is bought, also the one behind an item of the points mall. */
export type SoldGoods = Pick<GoodsDetailInfo, 'data' | 'intracity'>

/** The plugin that the shop needs to sell products of these types. */
const features: Partial<Record<string, keyof PluginAccount>> = {
  [goodsType.cardKey]: 'virtualAccount',
  [goodsType.appointment]: 'appointment',
  [goodsType.countingCard]: 'verifyCounting',
}

export const isForSale = (type?: GoodsType, shop?: PluginAccount) => {
  const feature = features[String(type)]
  return !feature || isThere(shop?.[feature])
}

/** Whether a product is sold by appointment: the shopper books times instead of a quantity. */
export const isBooked = ({ type }: { type: GoodsType }) => String(type) === goodsType.appointment

/** The number of places in the booked times, which come as one list, or by day or merchant. */
export const placesOf = (times: { total: Numeric }[] | Partial<Record<Id, { total: Numeric }[]>>) =>
  Object.values(times)
    .flat()
    .reduce((sum, time) => sum + Number(time?.total), 0)

/** Whether a product can only be bought on its own page, as the shopper chooses times or a number of uses there. */
export const isBoughtOnItsPage = (type?: GoodsType) =>
  [goodsType.appointment, goodsType.countingCard].some((code) => code === String(type))

export interface TeamTerms {
  /** The activity whose terms these are. */
  activeName?: ActivityName
  /** The team that the shopper joins. */
  is_join?: '1'
  team_id?: Id
  activity_id?: Id
}

/** The team that the shopper joins or opens; undefined outside group buying. */
export const teamOf = (terms: TeamTerms, level?: number): TeamParameters | undefined => {
  const { activeName, is_join, team_id, activity_id } = terms
  if (!activeName?.startsWith('groups')) return undefined
  // Teams with free orders have no levels.
  const ladder = level === undefined ? ({ is_ladder: '0' } as const) : ({ is_ladder: '1', ladder: level } as const)
  return {
    is_join: is_join === '1' ? '1' : '0',
    ...(activeName !== 'groupsFission' && ladder),
    ...(team_id ? { team_id } : {}),
    ...(activity_id ? { activity_id } : {}),
  }
}
