import { beforeEach, expect, it } from 'vitest'
import { shopOf } from './state'
import { receiver, shop, shopper, tool } from './testShopper'

const [first, third] = [shopper(), shopper()]
const member = (id: number) => shopOf('1').members.find((one) => one.id === id)!

beforeEach(async () => {
  await tool('reset')
  await first.login()
  await third.login('13800000005')
})

interface Figures {
  data: Record<string, string>
  commission_price: Record<string, string>
  total: Record<string, string>
}
const read = async <Reply>(path: string) => (await first.get(path)) as unknown as Reply
/** The distributor's money, as all of his pages show it. Their figures have to agree. */
const money = async () => {
  const centre = await read<Figures>('/apps/commission/index')
  const { data } = await read<Figures>('/apps/commission/withdraw')
  const orders = await read<{ list: { commission: string; status: string }[]; total: number }>(
    '/apps/commission/order/all',
  )
  const { total } = await read<{ total: string }>('/apps/commission/statistics/wait-settlement/get-total')
  expect(centre.commission_price.can_withdraw).toBe(data.can_withdraw_commission)
  expect(centre.total.commission_total).toBe(data.commission_total)
  expect([centre.total.wait_settlement_commission, total]).toEqual([data.wait_settlement_commission, total])
  const parts = ['can_withdraw', 'wait_check', 'wait_remit', 'wait_settlement'].map((name) =>
    Number(data[`${name}_commission`]),
  )
  const all = parts.reduce((sum, part) => sum + part, Number(centre.commission_price.commission_pay))
  expect(all).toBeCloseTo(Number(data.commission_total))
  const [latest] = orders.list
  return { latest, count: orders.total, waiting: Number(total), can: Number(data.can_withdraw_commission) }
}
const buy = async () => {
  const { order } = await third.post('/order/create/index', {
    dispatch_type: '10',
    goods_info: [{ goods_id: 1015, total: 2 }],
    drop_ship_info: receiver,
    select_coupon_id: -1,
  })
  const paid = await third.post('/pay/index/pay', { order_id: order.id, pay_type: 'wechat' })
  await tool(paid.data.notify_url.split('/demo/')[1])
  return order.id
}

it('commission comes with an order through a link, can be withdrawn once the order is completed, and only once', async () => {
  third.follow('1')
  const before = await money()
  const id = await buy()
  const during = await money()
  expect(during).toMatchObject({ latest: { status: '10', commission: '30.60' }, count: before.count + 1 })
  expect(during.waiting - before.waiting).toBeCloseTo(30.6)
  await shop('ship', id)
  await shop('settle', id)
  const after = await money()
  expect(after.can - before.can).toBeCloseTo(30.6)

  const withdraw = (price: number) => first.post('/apps/commission/apply/submit', { type: 10, price })
  expect((await withdraw(after.can + 0.01)).error).not.toBe(0)
  expect(await withdraw(after.can)).toMatchObject({ error: 0 })
  expect((await money()).can).toBe(0)
  expect(await withdraw(10)).toMatchObject({ message: '可提现佣金不足' })
  const { balance } = member(1)
  await shop('withdrawal', 1, 'yes')
  expect(Number(member(1).balance) - Number(balance)).toBeCloseTo(after.can)
  await money()
})

it('a partial refund takes back a part of the commission', async () => {
  third.follow('1')
  const part = await buy()
  await shop('ship', part)
  await shop('settle', part)
  await third.post('/order/refund/submit', { order_id: part, refund_type: 1, price: '106.00', content: '少了杯子' })
  await shop('approve', part)
  const before = await money()
  expect(before.latest.commission).toBe('20.00')
  const id = await buy()
  const { waiting } = await money()
  await third.post('/order/refund/submit', { order_id: id, refund_type: 1, price: '106.00', content: '晚了几天' })
  await shop('approve', id)
  const during = await money()
  expect(during.latest).toMatchObject({ status: '10', commission: '20.00' })
  expect(waiting - during.waiting).toBeCloseTo(10.6)
  await shop('ship', id)
  await shop('settle', id)
  expect((await money()).latest).toMatchObject({ status: '30', commission: '20.00' })
})

it('a refund takes back the commission', async () => {
  third.follow('1')
  const before = await money()
  const id = await buy()
  await third.post('/order/refund/submit', { order_id: id, refund_type: 1, content: '不想要了' })
  await shop('approve', id)
  expect(await money()).toMatchObject({ latest: { status: '-1', commission: '0.00' }, waiting: before.waiting })
})

it('a member belongs to the first distributor whose link he followed', async () => {
  third.follow('2')
  await third.get('/member/index/user-info')
  expect(member(5).inviter_id).toBeUndefined()
  await shop('distributor', 2, 'yes')
  await third.get('/member/index/user-info')
  third.follow('1')
  await third.get('/member/index/user-info')
  expect(member(5).inviter_id).toBe(2)
  // A member can't become the inviter of his own inviter.
  first.follow('2')
  await first.get('/member/index/user-info')
  expect(member(1).inviter_id).toBeUndefined()
})

it.each([1, 2, 3, 17, 1003, 1005, 1008, 1019])(
  'the commission of an order is the one that product %i shows',
  async (id) => {
    third.follow('1')
    const { list } = (await first.get(`/goods/list/get-list?id=${id}&get_activity=1`)) as unknown as {
      list: { list: { activities: Record<string, unknown> & { commission: string } }[] }['list']
    }
    const { commission, ...sales } = list[0].activities
    const isForTeams = Object.keys(sales).some((name) => name.startsWith('groups'))
    const option = Object.values(shopOf('1').goods.find((goods) => goods.id === id)!.options)[0]
    const placed = await third.post('/order/create/index', {
      dispatch_type: '10',
      goods_info: [{ goods_id: id, option_id: option?.id, total: 1 }],
      drop_ship_info: receiver,
      extend_params: isForTeams ? { is_join: 0, ladder: 1 } : undefined,
    })
    expect(placed).toMatchObject({ error: 0 })
    expect((await money()).latest.commission).toBe(commission)
  },
)
