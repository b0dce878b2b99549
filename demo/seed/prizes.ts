import type { DrawAward } from '@/api/records/draw'
import { fromNow } from '../clock'
import type { Prize } from './blank'

/** The prizes on the wheel, in order. Points, money and coupons are booked at once. */
interface WheelAward extends Pick<DrawAward, 'title' | 'pic'> {
  type: number
  credit?: number
  balance?: number
  coupon_id?: number
}

const wheel: WheelAward[] = [
  { title: '谢谢参与', type: 0, pic: '' },
  { title: '5元券', type: 1, pic: 'menu/coupons.png', coupon_id: 3 },
  { title: '10积分', type: 2, pic: 'menu/members.png', credit: 10 },
  { title: '小熊玩偶', type: 5, pic: 'menu/toys.png' },
  { title: '50积分', type: 2, pic: 'menu/members.png', credit: 50 },
  { title: '1元余额', type: 3, pic: 'menu/flash-sale.png', balance: 1 },
  { title: '20积分', type: 2, pic: 'menu/members.png', credit: 20 },
  { title: '到店下午茶', type: 6, pic: 'menu/drinks.png' },
]

/** The wheels, by the id of their draw. */
export const wheels = [
  { id: 1, awards: wheel },
  { id: 2, awards: wheel.slice(0, 5) },
]

/** The prize that is won, by the number of draws that are left: this way tests know it beforehand. */
export const restingPlaces = [2, 0, 3, 1, 4]

type Won = [award: number, days: number, more?: Partial<Prize>]

const issued = (days: number, seller_remark = ''): Partial<Prize> => ({
  status: 30,
  status_text: '已发放',
  send_time: fromNow({ days }),
  seller_remark,
})

/** Prizes in all states: to be claimed, with and without a deadline; expired; sent; and booked at once. */
const won: Won[] = [
  [3, -1, { reward_end_time: fromNow({ days: 6 }), reward_end_days: 6 }],
  [7, -2],
  [1, -4, issued(-4)],
  [3, -9, issued(-7, '顺达速运 SD2026000000777，请留意签收')],
  [7, -20, issued(-18, '凭本页到文三路店，任选一杯饮品和一份蛋糕')],
  [3, -30, { reward_end_time: fromNow({ days: -16 }) }],
  [5, -33, issued(-33)],
  [4, -41, issued(-41)],
]

/** The prizes of the first member. */
export const prizes = (): Prize[] =>
  won.map(([place, days, more], index) => {
    const { title, type, pic } = wheel[place]
    const id = won.length - index
    return {
      id,
      member_id: 1,
      award: { type, pic },
      award_name: title,
      create_time: fromNow({ days }),
      status: 10,
      status_text: '待领取',
      reward_end_time: -1,
      reward_end_days: 0,
      send_time: '',
      seller_remark: '',
      draw_id: 1,
      join_id: id,
      ...more,
    }
  })
