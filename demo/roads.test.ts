import { beforeEach, describe, expect, it } from 'vitest'
import { fromNow } from './clock'
import { shopOf } from './state'
import { receiver, shop, shopper, tool } from './testShopper'

const [first, second, third] = [shopper(), shopper(), shopper()]
const state = () => shopOf('1')
const member = (id: number) => state().members.find((one) => one.id === id)!

beforeEach(async () => {
  await tool('reset')
  await first.login()
  await second.login('13800000002')
  await third.login('13800000005')
})

describe('a gift card', () => {
  const buy = async (total: number | string) => {
    const { data, message } = await first.post('/apps/giftCard/center/submit', { id: 1, option_id: 10, total })
    if (!data) return { message }
    await first.post('/apps/giftCard/center/pay', { order_id: data.order_id, pay_type: 'balance' })
    return first.post('/apps/giftCard/center/check-pay', { order_id: data.order_id })
  }

  it.each([
    ['请选择购买数量', '1.5'],
    ['请选择购买数量', -1],
    ['最多还能购买10张', 11],
  ])('is refused with “%s” for %s pieces', async (message, total) => {
    expect(await buy(total)).toMatchObject({ message })
  })

  it('is bought, given, received once, spent and refunded', async () => {
    const bought = await buy(1)
    const { id } = 'data' in bought ? bought.data : { id: '' }
    const { data } = await first.post('/apps/giftCard/my/share', { id, type: 1, content: '生日快乐' })
    const secret = { card_no: data.card_no, account_secret: data.account_secret }
    expect(
      (await second.post('/apps/giftCard/active/account-active-receive', { ...secret, account_secret: '1' })).error,
    ).not.toBe(0)
    expect(await second.post('/apps/giftCard/active/account-active-receive', secret)).toMatchObject({ error: 0 })
    expect(await third.post('/apps/giftCard/active/account-active-receive', secret)).toMatchObject({
      message: '该礼品卡已被领取',
    })
    expect(await first.get(`/apps/giftCard/my/active?id=${id}`)).toMatchObject({ message: '该礼品卡已被领取' })

    const card = state().giftCards.find(({ member_id, card_no }) => member_id === 2 && card_no === data.card_no)!
    await second.get(`/apps/giftCard/my/active?id=${card.id}`)
    const { order } = await second.post('/order/create/index', {
      dispatch_type: '10',
      goods_info: [{ goods_id: 1021, total: 1 }],
      select_gift_card_id: card.id,
      select_coupon_id: -1,
    })
    const left = card.surplus_money
    expect([order.pay_price, Number(left) < 100]).toEqual(['0.00', true])
    await second.post('/order/refund/submit', { order_id: order.id, refund_type: 1, content: '拍错了' })
    await shop('approve', order.id)
    expect(card.surplus_money).toBe('100.00')
  })
})

it('refunds the member whom his team left out, with a rebate', async () => {
  const left = async () => {
    const { order } = await third.post('/order/create/index', {
      dispatch_type: '10',
      goods_info: [{ goods_id: 1006, total: 1 }],
      extend_params: { is_join: 0 },
      drop_ship_info: receiver,
    })
    const { data } = await third.post('/pay/index/pay', { order_id: order.id, pay_type: 'wechat' })
    await tool(data.notify_url.split('/demo/')[1])
    const placed = state().orders.find(({ id }) => id === order.id)!
    await shop('fill-team', placed.team_id!)
    const { status } = await third.get(`/order/detail/index?order_id=${order.id}`)
    return { id: order.id, status }
  }
  const orders: Awaited<ReturnType<typeof left>>[] = []
  // Which member is left out seems random: among six teams there are both cases.
  for (let team = 0; team < 6; team++) orders.push(await left())
  expect(new Set(orders.map(({ status }) => status))).toEqual(new Set(['10', '-1']))
  const rebate = (status: string) =>
    third.get(
      `/apps/groupsRebate/rebate-info/get-rebate?order_id=${orders.find((order) => order.status === status)?.id}`,
    )
  expect(await rebate('-1')).toMatchObject({ data: { type: 2, rebate_data: '1.66' } })
  expect(await rebate('10')).toMatchObject({ message: '暂无返利' })
})

it('counts each use of a counting card once, and only verifiers can confirm it', async () => {
  const { code } = state().orders.find(({ id }) => id === 1013)!
  const confirm = (app: typeof first, times: number | string) =>
    app.get(`/apps/verify/verify/index/confirm-verify?code=${code}&order_id=1013&times=${times}`)
  expect(await confirm(second, 1)).toMatchObject({ error: 510015 })
  expect(await confirm(first, '-1')).toMatchObject({ message: '请输入正确的核销次数' })
  expect(await confirm(first, 9)).toMatchObject({ message: '最多可核销8次' })
  expect(await confirm(first, 3)).toMatchObject({ error: 0 })
  const log = await first.get('/apps/verify/verify/index/log?list_type=5&page=1&pagesize=5')
  expect(log).toMatchObject({ list: [{ order_id: 1013, total: 1 }, { order_id: 1029 }] })
  await confirm(first, 5)
  expect(state().orders.find(({ id }) => id === 1013)).toMatchObject({ status: '30' })
  expect(await confirm(first, 1)).toMatchObject({ message: '核销码已使用' })
  const elsewhere = state().orders.find(({ id }) => id === 1027)!
  const answer = await first.get(`/apps/verify/verify/index/confirm-verify?code=${elsewhere.code}`)
  expect(answer).toMatchObject({ message: '当前账号无权限核销' })
})

it('confirms each time that was booked, and a card without a limit again and again', async () => {
  const buy = async (goods_id: number, choices: object = {}) => {
    const { order } = await first.post('/order/create/index', {
      dispatch_type: '20',
      address_id: 1,
      buyer_name: '小满',
      buyer_mobile: '13800000001',
      goods_info: [{ goods_id, total: 1 }],
      select_coupon_id: -1,
      ...choices,
    })
    await first.post('/pay/index/pay', { order_id: order.id, pay_type: 'balance' })
    return state().orders.find(({ id }) => id === order.id)!
  }
  const confirm = ({ id, code }: { id: number; code: string }) =>
    first.get(`/apps/verify/verify/index/confirm-verify?code=${code}&order_id=${id}`)
  const date = fromNow({ days: 1 }).slice(0, 10)
  const booked = await buy(1009, {
    appointment_info: [1, 2].map((appointment_id) => ({ date, appointment_id, total: 1 })),
  })
  await confirm(booked)
  expect(booked.status).toBe('20')
  await confirm(booked)
  expect(booked.status).toBe('30')

  const card = await buy(1027)
  for (let visit = 0; visit < 12; visit++) expect(await confirm(card)).toMatchObject({ error: 0 })
  expect(card.status).toBe('20')
})

it('makes an invited member a verifier, unless the invitation is too old', async () => {
  const bind = (time: number) => third.post('/member/index/bind-verifier', { member_id: 5, uid: 1, time })
  expect(await bind(Date.now() - 2 * 86_400_000)).toMatchObject({ error: 211291 })
  expect(await third.post('/member/index/login-after', { uid: 1 })).toMatchObject({ error: 211292 })
  expect(await bind(Date.now())).toMatchObject({ error: 0 })
  expect(await third.post('/member/index/login-after', { uid: 1 })).toMatchObject({ error: 211289 })
})

it('rewards a streak of sign-ins, of which a few can be made up for', async () => {
  const day = (days: number) => fromNow({ days }).slice(0, 10)
  const makeUp = (time: string) => first.post('/apps/creditSign/index/supplement-sign', { time })
  const reward = (id: number) => first.post('/apps/creditSign/index/receive-reward', { id })
  const before = Number(member(1).credit)
  expect(await reward(2)).toMatchObject({ message: '再连续签到4天即可领取' })
  expect(await makeUp(day(1))).toMatchObject({ message: '该日期不可补签' })
  expect(await makeUp('昨天')).toMatchObject({ message: '请选择补签日期' })
  for (const days of [-4, -5]) expect(await makeUp(day(days))).toMatchObject({ error: 0 })
  expect(await makeUp(day(-5))).toMatchObject({ message: '该日期已签到' })
  expect(await first.post('/apps/creditSign/index/sign')).toMatchObject({ error: 0 })
  expect(await first.post('/apps/creditSign/index/sign')).toMatchObject({ message: '今日已签到' })
  // The sixth and seventh day before today were signed already, so the streak is eight days long now.
  expect(await reward(2)).toMatchObject({ error: 0 })
  expect(await reward(2)).toMatchObject({ message: '奖励已领取' })
  expect(Number(member(1).credit) - before).toBe(2 * (10 - 20) + 10 + 60)
  expect(await makeUp(day(-8))).toMatchObject({ error: 0 })
  expect(await makeUp(day(-9))).toMatchObject({ error: 750205 })
})

it('allows as many draws as were earned, and books the prizes', async () => {
  const before = Number(member(5).credit)
  let won = 0
  for (let turn = 0; turn < 3; turn++) {
    const { data } = await third.post('/apps/consumeDraw/join/join', { draw_id: 1 })
    const { title } = data.award as unknown as { title: string }
    won += Number(/^(\d+)积分$/.exec(title)?.[1] ?? 0)
  }
  expect(Number(member(5).credit) - before).toBe(won)
  expect(await third.post('/apps/consumeDraw/join/join', { draw_id: 1 })).toMatchObject({ message: '抽奖次数不足' })
})

it('merges two accounts only after the number was proved', async () => {
  const merge = () =>
    third.post('/member/index/merge-member', { select_member_id: 1, discard_member_id: 5, mobile: '13800000001' })
  expect(await merge()).toMatchObject({ message: '请先验证手机号' })
  await third.post('/member/index/bind-mobile', { mobile: '13800000001', code: '123456' })
  expect(await merge()).toMatchObject({ error: 0 })
  expect((await third.get('/member/index/user-info')).data.id).toBe(1)
})

it("opens a merchant's shop with the help of his friends, once", async () => {
  const about = { name: '小五的店', mobile: '13800000005', sms_verify_code: '123456', invite_code: 2 }
  const { merchant } = (await third.post('/apps/merchant/settled/index/submit', about)) as unknown as {
    merchant: { id: number }
  }
  expect(await third.post('/apps/merchant/settled/index/submit', about)).toMatchObject({
    message: '您已提交过入驻申请',
  })
  const start = (plan_id: number) =>
    third.post('/apps/merchant/settled/power/submit', { merchant_id: merchant.id, plan_id })
  expect(await start(2)).toMatchObject({ message: '该套餐不支持好友助力' })
  const { id } = await start(1)
  const help = (app: typeof first) => app.post('/apps/merchant/settled/power/confirm-power', { id })
  expect(await help(third)).toMatchObject({ message: '不能为自己助力' })
  expect(await help(first)).toMatchObject({ error: 0 })
  expect(await help(first)).toMatchObject({ message: '您已助力过' })
  const open = () => third.post('/apps/merchant/settled/power/create-shop', { id })
  expect(await open()).toMatchObject({ message: '助力人数不足' })

  // Instead, he pays the fee. A part of it is for the member who invited him.
  const bill = () => third.post('/apps/merchant/settled/order/create', { merchant_id: merchant.id, plan_id: 2 })
  const pay = () => third.post('/apps/merchant/settled/order/pay', { id: merchant.id, pay_type: 'wechat' })
  await bill()
  await third.post('/apps/merchant/settled/order/cancel', { order_id: merchant.id })
  expect(await pay()).toMatchObject({ message: '订单已支付或已关闭' })
  await bill()
  const { data } = await pay()
  await tool(data.notify_url.split('/demo/')[1])
  expect(member(2).merchant_reward).toBe('419.80')
  expect(await help(second)).toMatchObject({ message: '助力已完成' })
  expect((await open()).error).not.toBe(0)
})
