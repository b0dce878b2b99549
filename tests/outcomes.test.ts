import type { Page, Route } from '@playwright/test'
import { expect, test, type Phone } from './phone'

const member = '13800000001'
const created = '/order/create/index'
const busy = { error: -1, message: '系统繁忙' }
const orderOf = (goods: number) => `/pagesOrder/create?goods_id=${goods}&option_id=0&total=1&type=0`

const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: '确定' }).click()

const buyCoupon = async (page: Page) => {
  await page.locator('.page:visible').getByRole('button', { name: /1元/ }).click()
  await confirm(page)
  await page.getByText('余额支付').click()
}

const payButton = (page: Page) => page.locator('.page:visible').getByRole('button', { name: '立即支付' })

test('an order whose reply is lost is placed once, even if the mall refuses the list of orders', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, orderOf(1021))
  await phone.order({ path: created, lost: true })
  // The list is called once before the order, and that call succeeds.
  await phone.order({ path: '/order/list/all', delay: 0 })
  await phone.order({ path: '/order/list/all', ...busy, times: 2 })
  await payButton(page).click()
  await expect(page.getByText('选择支付方式')).toBeVisible({ timeout: 20_000 })
  expect(await phone.calls(created)).toHaveLength(1)
})

for (const { what, open, end } of [
  { what: 'an order', open: orderOf(1021), end: '待付款' },
  {
    what: 'an exchange for points',
    open: '/pagesOrder/create?goods_id=1021&option_id=0&total=1&type=0&plugin=creditShop&credit_good_type=0',
    end: '待发货',
  },
])
  test(`a reload before the reply opens ${what} that was placed`, async ({ phone, page }) => {
    await phone.openAs(member, open)
    await phone.order({ path: created, delay: 4000 })
    await payButton(page).click()
    await expect.poll(() => phone.calls(created)).toHaveLength(1)
    await page.reload()
    await phone.isAt('/pagesOrder/detail')
    await expect(phone.screen.getByText(end).first()).toBeVisible()
    expect(await phone.calls(created)).toHaveLength(1)
  })

test('a shopper who orders something else before the first reply has come pays for the second order', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1001')
  const { screen } = phone
  const order = async (...options: string[]) => {
    const picker = page.getByRole('dialog')
    await screen.getByText('立即购买').click()
    for (const name of options) await picker.getByRole('button', { name, exact: true }).click()
    await picker.getByRole('button', { name: /确定|立即购买/ }).click()
    await phone.isAt('/pagesOrder/create')
    await payButton(page).click()
  }
  // The reply to the first order comes when the second one waits for its payment.
  const answerLate = async (route: Route) => {
    const response = await route.fetch()
    await expect(page.getByText('选择支付方式')).toBeVisible()
    await route.fulfill({ response })
  }
  await page.route(`**${created}`, answerLate, { times: 1 })
  const sent = page.waitForRequest(`**${created}`)
  await order('蓝', 'M')
  await expect.poll(() => phone.calls(created)).toHaveLength(1)
  await page.goBack()
  // Red is sold out in M.
  await order('L', '红')
  await (await sent).response()
  await page.getByText('余额支付').click()
  await confirm(page)
  await phone.isAt('/pagesOrder/paySuccess')
  const [first, second] = (await phone.calls(created)).map(({ data }) => JSON.stringify(data.goods_info))
  expect(first).not.toEqual(second)
  await phone.open('/pagesOrder/list')
  await expect(screen.locator('.order-card').filter({ hasText: '待付款' }).filter({ hasText: '蓝' })).toHaveCount(1)
  await expect(screen.locator('.order-card').filter({ hasText: '待发货' }).filter({ hasText: '红' })).toHaveCount(1)
})

for (const { what, open, pay, call, end } of [
  {
    what: 'a coupon, paid from the balance',
    open: '/pagesMember/coupon/detail/index?id=11',
    async pay(phone: Phone) {
      await phone.order({ path: '/member/coupon/pay', delay: 3000 })
      await buyCoupon(phone.page)
    },
    call: '/member/coupon/pay',
    end: '/pagesMember/coupon/paySuccess/index',
  },
  {
    what: 'a gift card, paid by WeChat',
    open: '/pagesGiftCard/center/detail?id=1',
    async pay(phone: Phone) {
      const { page } = phone
      // The app would hear of the payment before it is closed.
      await phone.order({ path: '/apps/giftCard/center/check-pay', delay: 8000 })
      await payButton(page).click()
      await page.getByText('微信支付').click()
      const reported = page.waitForResponse('**/mall/demo/payments/**')
      await page.getByRole('button', { name: '确认支付' }).click()
      await reported
    },
    call: '/apps/giftCard/center/pay',
    end: '/pagesGiftCard/my/detail',
  },
])
  test(`an app that was closed during the payment of ${what}, continues with it`, async ({ phone, page }) => {
    await phone.openAs(member, open)
    await pay(phone)
    await expect.poll(() => phone.calls(call)).toHaveLength(1)
    const next = await phone.openTab('about:blank')
    await page.close()
    await next.open(open)
    await next.isAt(end)
    expect(await next.calls(call)).toHaveLength(1)
  })

test('the deposit of a pre-sale is no changed price that the shopper would have to confirm', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1008')
  await phone.screen.getByText(/^支付定金 /).click()
  await page.getByRole('button', { name: '40', exact: true }).click()
  await page.getByRole('dialog').getByRole('button', { name: '支付定金' }).click()
  await payButton(page).click()
  await page.getByRole('button', { name: '同意下单' }).click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
})

interface Unsent {
  what: string
  open: string
  /** What the shopper has done before. */
  before?: (page: Page) => Promise<unknown>
  act: (page: Page) => Promise<unknown>
  /** The call that never reaches the mall. */
  call: string
  /** A call with which the app asks for the outcome, and which the mall refuses. */
  question?: string
  never: string
}

const recharge = async (page: Page) => {
  await page.locator('.page:visible').getByRole('textbox').fill('100')
  await page.locator('.page:visible .long-btn').click()
}

const unsent: Unsent[] = [
  {
    what: 'a second recharge',
    open: '/pagesMember/recharge/index',
    async before(page) {
      await recharge(page)
      await page.getByRole('button', { name: '确认支付' }).click()
      await expect(page.getByText('支付成功')).toBeVisible()
      await page.goto('/pagesMember/recharge/index')
    },
    act: recharge,
    call: '/member/recharge/submit',
    never: '支付成功',
  },
  {
    what: 'a second coupon of one kind',
    open: '/pagesMember/coupon/detail/index?id=11',
    async before(page) {
      await buyCoupon(page)
      await expect(page).toHaveURL(/paySuccess/)
      await page.goto('/pagesMember/coupon/detail/index?id=11')
    },
    act: buyCoupon,
    call: '/member/coupon/pay',
    never: '支付成功',
  },
  {
    what: 'the deletion of an address',
    open: '/pagesMember/address/index?id=1',
    async act(page) {
      await page.getByText('删除').click()
      await confirm(page)
    },
    call: '/member/address/delete',
    question: '/member/address/index',
    never: '删除成功',
  },
]

for (const { what, open, before, act, call, question, never } of unsent)
  test(`${what} that never reached the mall is not reported as done`, async ({ phone, page }) => {
    await phone.openAs(member, open)
    await before?.(page)
    await phone.order({ path: call, status: 0 })
    if (question) await phone.order({ path: question, ...busy })
    await act(page)
    await expect(page.getByText(/网络不给力，请稍后再试|支付失败/)).toBeVisible()
    await expect(page.getByText(never)).toBeHidden()
  })

test('the rest of a pre-sale is reported as paid only once the mall has it, not for the deposit', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesOrder/detail?order_id=1003')
  await phone.order({ path: '/pay/index/pay', status: 0 })
  await phone.order({ path: '/pay/index/check', error: 0, times: 99 })
  await phone.screen.getByText('立即付款').click()
  await page.getByText('余额支付').click()
  await confirm(page)
  await expect(page.getByText('支付失败')).toBeVisible()
})

test('no payment opens for an order that the shopper has left', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesOrder/list')
  await phone.screen.locator('.order-card', { hasText: '待付款' }).first().click()
  await phone.isAt('/pagesOrder/detail')
  await phone.screen.getByText('立即付款').click()
  await phone.order({ path: '/pay/index/pay', delay: 2000 })
  const late = phone.answered('/pay/index/pay')
  await page.getByText('微信支付').click()
  // First this closes the sheet with the ways to pay.
  await page.goBack()
  await expect(page.getByText('选择支付方式')).toBeHidden()
  await page.goBack()
  await expect(phone.title).toHaveText('订单列表')
  await late
  await expect(page.getByRole('button', { name: '确认支付' })).toHaveCount(0)
})

test('a second request for a refund is reported as sent only once the mall has it', async ({ phone, page }) => {
  const form = '/pagesOrder/refund/action?order_id=1024&refund_type=1'
  const apply = async () => {
    await phone.screen.getByPlaceholder('请输入退款说明').fill('拍错了')
    await phone.screen.getByText('提交申请').click()
  }
  await phone.openAs(member, form)
  await apply()
  await expect(phone.screen.getByText('发起申请')).toBeVisible()
  await phone.shop('refuse', 1024)
  await phone.open(form)
  await phone.order({ path: '/order/refund/submit', status: 0 })
  await apply()
  await expect(page.getByText('网络不给力，请稍后再试')).toBeVisible()
  await phone.order({ path: '/order/refund/submit', lost: true })
  await phone.screen.getByText('提交申请').click()
  await expect(phone.screen.getByText('发起申请')).toBeVisible()
})

test('an order that was closed meanwhile says so on its own page, and can’t be paid there', async ({ phone, page }) => {
  await phone.openAs(member, orderOf(1021))
  await payButton(page).click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  await page.reload()
  await phone.isAt('/pagesOrder/detail')
  await phone.screen.getByText('立即付款').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  await phone.shop('close', new URL(page.url()).searchParams.get('order_id') ?? '')
  await page.getByText('余额支付').click()
  await confirm(page)
  await expect(page.getByText('订单状态已变更')).toBeVisible()
  await expect(phone.screen.getByText('立即付款')).toBeHidden()
})

test("after a refused cancellation the page shows the order's present state", async ({ phone, page }) => {
  await phone.openAs(member, '/pagesOrder/detail?order_id=1001')
  await expect(phone.screen.getByText('取消订单')).toBeVisible()
  await phone.shop('close', 1001)
  await phone.screen.getByText('取消订单').click()
  await confirm(page)
  await expect(phone.screen.getByText('取消订单')).toBeHidden()
  await expect(phone.screen.getByText('删除订单')).toBeVisible()
})

test('after a refused withdrawal the page shows what is left to withdraw', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesCommission/withdraw/index')
  const { screen } = phone
  await screen.getByText('请选择提现方式').click()
  await page.getByRole('button', { name: '余额' }).click()
  const withdraw = async () => {
    await screen.getByText(/^全部/).click()
    await screen.locator('.long-btn').click()
  }
  const tab = await phone.openTab('/pagesCommission/withdraw/index')
  await tab.screen.getByText('请选择提现方式').click()
  await tab.page.getByRole('button', { name: '余额' }).click()
  await tab.screen.getByText(/^全部/).click()
  await tab.screen.locator('.long-btn').click()
  await expect(tab.page.getByText('提现申请成功')).toBeVisible()
  await withdraw()
  await expect(screen.locator('.commission-withdrawable')).toContainText('￥0.00')
})
