import type { RebateRecord } from '@/api/records/team'
import { isDiscount } from '@/common/discount'
import type { openPage } from '@/router/open'
import { fixedMoney } from '@/util'

interface RebateKind {
  name: string
  /** What was given, in lines; `unit` stands after them in grey. */
  lines(rebate: RebateRecord): string[]
  unit?: string
  /** The page where the shopper finds the reward. */
  place(rebate: RebateRecord): Parameters<typeof openPage>
}

const couponLine = (coupon: NonNullable<RebateRecord['coupon_data']>[number]) => {
  const { enough, discount_price } = coupon
  return `满￥${enough}${isDiscount(coupon) ? `享${fixedMoney(discount_price)}折` : `减￥${discount_price}`}`
}

const redPacket: RebateKind = {
  name: '微信红包',
  lines: ({ rebate_data }) => [`￥${fixedMoney(typeof rebate_data === 'object' ? rebate_data.money : 0)}`],
  place: ({ id, type }) => ['/pagesMember/detail/redpacketDetail', { id, type }],
}

const kinds: Partial<Record<string, RebateKind>> = {
  1: {
    name: '优惠券',
    lines: ({ coupon_data = [] }) => coupon_data.map(couponLine),
    place: () => ['/pagesMember/coupon/list/index', { tabIndex: '1' }],
  },
  2: {
    name: '余额',
    lines: ({ rebate_data }) => [`￥${fixedMoney(Number(rebate_data))}`],
    place: () => ['/pagesMember/detail/index', { page: 'balance' }],
  },
  3: {
    name: '积分',
    lines: ({ rebate_data = '0.00' }) => [String(rebate_data)],
    unit: '积分',
    place: () => ['/pagesMember/detail/index', { page: 'credit' }],
  },
}

/** It has to be taken; all else is given at once. */
export const isRedPacket = ({ type }: RebateRecord) => Number(type) === 4

export const rebateKind = ({ type }: RebateRecord) => kinds[type] ?? redPacket

export type RebateStep = 'claim' | 'view' | 'expired'

/** What the shopper can do with the reward. */
export const rebateStep = (rebate: RebateRecord): RebateStep => {
  if (!isRedPacket(rebate)) return 'view'
  const steps: Partial<Record<string, RebateStep>> = { 0: 'claim', 1: 'view' }
  return steps[Number(rebate.red_package?.status)] ?? 'expired'
}
