import { book } from '../accounts'
import { filled } from '../asked'
import { fromNow } from '../clock'
import { findItem, nextId, findOwnItem, ownedBy } from '../lists'
import { refuse, replies } from '../reply'
import { restingPlaces, wheels } from '../seed/prizes'
import { receiveCoupon } from '../trade/coupons'
import { drawPrices } from '../trade/draws'

const wheelOf = (id?: string) => findItem(wheels, id, '活动已结束').awards

const tellDraw = (earned: { draw?: 'earned' | 'told' }) => {
  if (earned.draw !== 'earned') return { data: {} }
  earned.draw = 'told'
  return { data: { draw_id: 1, guide_type: 1 } }
}

export const draw = replies('consumeDrawApi', {
  getConsumeDrawData: ({ data, shopper }) => ({
    data: {
      draw_number: shopper?.draws ?? 0,
      rules: {
        page_title: '幸运大转盘',
        award: wheelOf(data.id).map(({ title, pic }) => ({ title, pic })),
        description: '<p>订单满99元，或购买指定商品，即可抽奖一次，奖品即时到账。</p>',
        winning_list_status: 1,
        page_background_pic_type: 1,
        page_background_pic: '',
        page_background_color_type: 1,
        page_background_color: '',
      },
    },
  }),

  getWinningList({ data }) {
    const winning = wheelOf(data.id).filter(({ type }) => type)
    const names = ['小*鱼', '清*风', 'L***a', '南山南', '阿*布', '半*凉', '一*糖', '今*睡']
    return {
      data: names.map((nickname, index) => ({
        id: index + 1,
        nickname,
        award_name: winning[index % winning.length].title,
      })),
    }
  },

  consumeDraw({ data, state, member }) {
    const wheel = wheelOf(data.draw_id)
    if (member.draws < 1) throw refuse(370101, '抽奖次数不足')
    member.draws--
    const place = restingPlaces[member.draws % restingPlaces.length]
    const { title, type, pic, credit, balance, coupon_id } = wheel[place]
    const isIssued = type > 0 && type < 5
    const coupon = state.coupons.find(({ id }) => id === coupon_id)
    const join_id = nextId(state.prizes)
    if (credit) book(state, member, 'credit', credit, { status: 20, status_text: '抽奖奖励' })
    if (balance) book(state, member, 'balance', balance, { status: 16, status_text: '抽奖奖励' })
    if (coupon) receiveCoupon(state, member, coupon)
    if (type)
      state.prizes.unshift({
        id: join_id,
        member_id: member.id,
        award: { type, pic },
        award_name: title,
        create_time: fromNow(),
        status: isIssued ? 30 : 10,
        status_text: isIssued ? '已发放' : '待领取',
        reward_end_time: -1,
        reward_end_days: 0,
        send_time: isIssued ? fromNow() : '',
        seller_remark: '',
        draw_id: Number(data.draw_id),
        join_id,
      })
    return { data: { winning: Boolean(type), award: { id: place + 1, type, title, pic, join_id } } }
  },

  myWinningList: ({ state, member }) => ({ data: { list: ownedBy(state.prizes, member) } }),

  receive({ data, state, member }) {
    const prize = findOwnItem(state.prizes, member, data.join_id, '奖品不存在')
    if (Number(prize.status) !== 10) throw refuse(370103, '奖品已领取')
    const end = prize.reward_end_time
    if (typeof end === 'string' && end < fromNow()) throw refuse(370104, '奖品已失效')
    filled(data.remark, '请填写收货信息')
    Object.assign(prize, { status: 30, status_text: '已发放', send_time: fromNow() })
    return {}
  },

  /** The app offers the draw that an order or a recharge has earned only once. */
  getOrderDraw: ({ data, state, member }) => tellDraw(findOwnItem(state.orders, member, data.order_id, '订单不存在')),
  getRechargeDraw: ({ data, state, member }) =>
    tellDraw(findOwnItem(state.recharges, member, data.order_id, '充值记录不存在')),
  getRecharge: () => ({ data: { draw_id: 1, status_recharge_value: drawPrices.recharge } }),
})
