import { fromNow } from '../clock'
import { repeated } from '../vary'

// A type rather than an interface, so that it counts as a record of any fields.
export type Message = {
  id: number
  member_id: number
  /** 0 an order, 1 the account, 2 a promotion. */
  type: 0 | 1 | 2
  title: string
  content: string
  create_time: string
  is_read: boolean
}

const texts: [type: Message['type'], title: string, content: string][] = [
  [0, '您的订单已发货', '包裹已由顺达速运揽收，点击查看物流'],
  [0, '您的订单已签收', '感谢您的购买，欢迎评价商品'],
  [1, '余额变动提醒', '您的账户充值500.00元，已到账'],
  [1, '会员等级提升', '恭喜您成为金卡会员，购物享9.5折'],
  [2, '春季上新', '全场满199减20，限时三天'],
  [2, '优惠券即将到期', '您有1张优惠券将在3天后过期'],
]

export const messages = (): Message[] =>
  repeated(texts, 72).map(([type, title, content], index) => ({
    id: index + 1,
    member_id: 1,
    type,
    title,
    content,
    create_time: fromNow({ days: -index }),
    is_read: index > 2,
  }))
