import type { Numeric } from '@/api/records/common'
import type { DecorateComponent } from '@/api/records/design/types'

export interface MemberFigure {
  target: 'member/money' | 'member/credit' | 'member/coupon' | 'member/giftCard'
  label: string
  figure: Numeric
}

const count = (value: Numeric | undefined) => (Number.parseFloat(String(value)) ? value! : 0)

/** Returns the figures that the operator has chosen to show. */
export const memberFigures = ({ info, params }: DecorateComponent<'member'>, hasGiftCards: boolean): MemberFigure[] => {
  const figures: MemberFigure[] = [
    { target: 'member/money', label: info?.textmoney || '余额', figure: `￥${count(info?.money)}` },
    { target: 'member/credit', label: info?.textcredit || '积分', figure: count(info?.credit) },
    { target: 'member/coupon', label: '优惠券', figure: count(info?.coupon) },
    { target: 'member/giftCard', label: '礼品卡', figure: count(info?.gift_card_count) },
  ]
  const wanted = (params.financeBtn ?? ['0', '1']).map(Number)
  return figures.filter((_, id) => wanted.includes(id) && (id !== 3 || hasGiftCards))
}
