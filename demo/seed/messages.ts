import type { AppMessage } from '@/api/records/message'
import { fromNow } from '../clock'
import { repeated } from '../vary'

// This has to be a type: interfaces can't be assigned to records of any fields.
type Message = Omit<AppMessage, 'id'> & { id: number; member_id: number }

type Text = [type: Message['type'], title: string, content: string, page: string]

const texts: Text[] = [
  [0, '您的订单已发货', '包裹已由顺达速运揽收，点击查看物流', '/pagesOrder/detail?order_id=1010'],
  [0, '您的订单已签收', '感谢您的购买，欢迎评价商品', '/pagesOrder/detail?order_id=1016'],
  [1, '余额变动提醒', '您的账户充值500.00元，已到账', '/pagesMember/balance/index'],
  [1, '会员等级提升', '恭喜您成为金卡会员，购物享9.5折', '/pagesMember/level/index'],
  [2, '新品上架', '全场满199减20，限时三天', '/pagesGoods/goodList/index'],
  [2, '优惠券即将到期', '您有1张优惠券将在3天后过期', '/pagesMember/coupon/list/index?tabIndex=2'],
  [1, '系统维护通知', '本周日凌晨2点至4点系统维护，期间可能无法支付，请您提前安排好下单时间', ''],
]

export const messages = (): Message[] =>
  repeated(texts, 84).map(([type, title, content, page], index) => ({
    id: index + 1,
    member_id: 1,
    type,
    title,
    content,
    create_time: fromNow({ days: -index }),
    is_read: index > 6 ? 1 : 0,
    page,
  }))
