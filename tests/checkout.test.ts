import { expect, test } from './phone'

const member = '13800000001'
const mug = '/pagesOrder/create?goods_id=1021&option_id=0&total=1&type=0'
const created = '/order/create/index'

test('double taps order once and pay once', async ({ phone, page }) => {
  await phone.openAs(member, mug)
  await phone.screen.getByRole('button', { name: '增加' }).dblclick()
  await expect(phone.screen.getByLabel('数量')).toHaveValue('3')
  await expect(phone.screen.getByText('￥135.00')).toBeVisible()
  await phone.screen.getByText('立即支付').dblclick()
  await page.getByText('余额支付').dblclick()
  await page.getByRole('button', { name: '确定', exact: true }).dblclick()
  await phone.isAt('/pagesOrder/paySuccess')
  expect(await phone.calls(created)).toMatchObject([{ data: { goods_info: [{ total: '3' }] } }])
  expect(await phone.calls('/pay/index/pay')).toHaveLength(1)
})

test('an order whose reply is lost is paid, not placed again', async ({ phone, page }) => {
  await phone.openAs(member, mug)
  await page.route(`**${created}`, async (route) => {
    await route.fetch()
    await route.abort()
  })
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  expect(await phone.calls(created)).toHaveLength(1)
})

test('an order that never reached the mall is placed by the next tap', async ({ phone, page }) => {
  await phone.openAs(member, mug)
  await page.route(`**${created}`, (route) => route.abort(), { times: 1 })
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('网络不给力，请稍后再试')).toBeVisible()
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  expect(await phone.calls(created)).toHaveLength(1)
})

test('who taps 立即支付 hears that the mall can’t be reached for the price', async ({ phone, page }) => {
  await phone.openAs(member, mug)
  await expect(phone.screen.getByText('立即支付')).toBeVisible()
  await phone.order({ path: '/order/create/confirm', status: 0, times: 2 })
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('网络不给力，请稍后再试')).toBeVisible()
  await phone.screen.getByText('重试').click()
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
})

test('after a cancelled payment the same order is paid, not a new one', async ({ phone, page }) => {
  await phone.openAs(member, mug)
  await phone.screen.getByText('立即支付').click()
  await page.getByText('微信支付').click()
  await page.getByText('模拟支付失败').click()
  await page.getByText('余额支付').click()
  await page.getByRole('button', { name: '确定', exact: true }).click()
  await phone.isAt('/pagesOrder/paySuccess')
  expect(await phone.calls(created)).toHaveLength(1)
})

test('a member whose session ends before he has paid finds his order again, even if he first declines the login', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, mug)
  await phone.order({ path: '/pay/index', error: 211223 })
  await phone.screen.getByText('立即支付').click()
  await page.locator('.login-modal:visible').getByText('暂不登录').click()
  await phone.isAt('/pages/index/index')
  await phone.open(mug)
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.logIn()
  await phone.isAt('/pagesOrder/detail')
  expect(await phone.calls(created)).toHaveLength(1)
})

test('a typed quantity is priced before it is ordered', async ({ phone, page }) => {
  await phone.openAs(member, mug)
  await phone.screen.getByLabel('数量').tap()
  await page.keyboard.type('4')
  await expect(phone.screen.getByText('￥180.00')).toBeVisible()
  await phone.screen.getByText('立即支付').tap()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  expect(await phone.calls(created)).toMatchObject([{ data: { goods_info: [{ total: '4' }] } }])
})

test('a tap on the button while a typed quantity is being priced counts, and the shopper confirms the new price', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, mug)
  await phone.screen.getByLabel('数量').tap()
  await phone.order({ path: '/order/create/confirm', delay: 1000 })
  await page.keyboard.type('4')
  await phone.screen.getByText('立即支付').tap()
  await expect(page.getByText('订单金额已由￥18.88变为￥111.88，是否继续支付？')).toBeVisible()
  await page.getByRole('button', { name: '继续支付' }).click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  expect(await phone.calls(created)).toMatchObject([{ data: { goods_info: [{ total: '4' }] } }])
})

test('a choice that the mall refuses is undone', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesOrder/create?goods_id=1015&option_id=0&total=2&type=0')
  const coupon = phone.screen.getByText('已选最大优惠')
  const points = phone.screen.getByRole('switch').first()
  await expect(points).toBeChecked()
  const refuse = () => phone.order({ path: '/order/create/confirm', error: 1, message: '暂时不能使用', delay: 800 })
  await refuse()
  await coupon.click()
  await page.getByText('立即使用').first().click()
  await expect(coupon).toBeHidden()
  await expect(coupon).toBeVisible()
  await refuse()
  await points.click()
  await expect(points).not.toBeChecked()
  await expect(points).toBeChecked()
  await phone.isAt('/pagesOrder/create')
})

test('an order can be placed although its gift card was spent elsewhere meanwhile', async ({ phone, page }) => {
  const choose = async ({ screen, page: at }: typeof phone) => {
    await screen.getByText('选择礼品卡').click()
    await at.getByText('心意礼品卡').last().click()
    await expect(screen.getByText('心意礼品卡 -￥')).toBeVisible()
  }
  const order = (id: number) => `/pagesOrder/create?goods_id=${id}&option_id=0&total=1&type=0`
  await phone.openAs(member, order(1016))
  await choose(phone)
  const other = await phone.openTab(order(1015))
  await choose(other)
  await other.screen.getByText('立即支付').click()
  await other.isAt('/pagesOrder/paySuccess')
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText(/^所选礼品卡已不可用，订单金额已由￥0\.00变为/)).toBeVisible()
  await page.getByRole('button', { name: '继续支付' }).click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
})

test('an order can be placed although the mall refuses its price because of a coupon that is gone', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesOrder/create?goods_id=1015&option_id=0&total=2&type=0')
  const best = phone.screen.getByText('已选最大优惠')
  await best.click()
  await page.getByText('立即使用').first().click()
  await expect(best).toBeHidden()
  await phone.order({ path: '/order/create/confirm', error: 230113, message: '优惠券已被使用', times: 2 })
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText(/^所选优惠券已不可用，订单金额已由/)).toBeVisible()
  await page.getByRole('button', { name: '继续支付' }).click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  expect(await phone.calls(created)).toHaveLength(1)
})

test('hours that are over by the time of the payment have to be chosen again', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1016')
  await phone.screen.getByText('立即购买').click()
  await phone.screen.getByRole('tab', { name: '同城配送' }).click()
  const choose = async (hours: string) => {
    await phone.screen.getByRole('button', { name: /^配送时间/ }).click()
    await page.getByRole('button', { name: '明天' }).click()
    await page.getByRole('button', { name: hours }).click()
    await page.getByRole('dialog').getByLabel('关闭').click()
  }
  await choose('09:00-12:00')
  const data = { span_detail: ['15:00-18:00'] }
  await page.route('**/get-intracity-delivery-time', (route) => route.fulfill({ json: { error: 0, data } }))
  await phone.rest(2)
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('所选配送时间已失效，请重新选择').first()).toBeVisible()
  expect(await phone.calls(created)).toHaveLength(0)
  await choose('15:00-18:00')
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
})

test('an order for tomorrow that is paid after midnight keeps its hours', async ({ phone, page }) => {
  const hours = { span_detail: ['09:00-12:00'], span_detail_now: [] as string[] }
  await page.route('**/get-intracity-delivery-time', (route) => route.fulfill({ json: { error: 0, data: hours } }))
  const evening = new Date()
  evening.setHours(23, 59, 0)
  await page.clock.install({ time: evening })
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1016')
  await phone.screen.getByText('立即购买').click()
  await phone.screen.getByRole('tab', { name: '同城配送' }).click()
  await phone.screen.getByRole('button', { name: /^配送时间/ }).click()
  await page.getByRole('button', { name: '09:00-12:00' }).click()
  await page.getByRole('dialog').getByLabel('关闭').click()
  hours.span_detail_now = hours.span_detail
  await page.clock.fastForward(2 * 60_000)
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
})

test('a single refusal of the price costs neither the gift card nor the page', async ({ phone, page }) => {
  const price = '/order/create/confirm'
  await phone.openAs(member, '/pagesOrder/create?goods_id=1016&option_id=0&total=1&type=0')
  await phone.screen.getByText('选择礼品卡').click()
  await page.getByText('心意礼品卡').last().click()
  await expect(phone.screen.getByText('心意礼品卡 -￥')).toBeVisible()
  await phone.order({ path: price, error: 1, message: '系统繁忙' })
  const refused = phone.answered(price)
  await phone.rest(5)
  await refused
  await phone.order({ path: price, error: 1, message: '系统繁忙' })
  await phone.screen.getByText('立即支付').click()
  await phone.isAt('/pagesOrder/paySuccess')
  expect(await phone.calls(created)).toMatchObject([{ data: { select_gift_card_id: expect.stringMatching(/\d/) } }])
})

test('products that were swapped in the cart meanwhile are shown before they are ordered', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesCart/index')
  await phone.screen.getByRole('button', { name: '去结算(2)' }).click()
  await expect(phone.screen.getByText('立即支付')).toBeVisible()
  const other = await phone.openTab('/pagesCart/index')
  await other.screen.getByRole('checkbox', { name: /^选择.*雨靴/ }).click()
  await other.screen.getByRole('checkbox', { name: /^选择.*马克杯/ }).click()
  await expect.poll(() => phone.calls('/goods/cart/select')).toHaveLength(2)
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('订单商品已变更，请核对')).toBeVisible()
  expect(await phone.calls(created)).toHaveLength(0)
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
})

test('an order whose payment was refused can no longer be changed, and its page can be opened', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, mug)
  await phone.order({ path: '/pay/index/pay', error: 1, message: '支付通道繁忙' })
  await phone.screen.getByText('立即支付').click()
  await page.getByText('微信支付').click()
  await expect(page.getByText('支付通道繁忙')).toBeVisible()
  await expect(page.getByText('选择支付方式')).toBeHidden()
  await phone.screen.getByRole('button', { name: '增加' }).click({ force: true })
  await page.getByText('查看订单').click()
  await phone.isAt('/pagesOrder/detail')
  expect(await phone.calls(created)).toHaveLength(1)
})

for (const { what, address } of [
  { what: 'a product', address: mug },
  { what: 'the cart', address: '/pagesOrder/create?is_cart=1' },
])
  test(`a reload during the choice of payment for ${what} opens the unpaid order`, async ({ phone, page }) => {
    await phone.openAs(member, address)
    await phone.screen.getByText('立即支付').click()
    await expect(page.getByText('选择支付方式')).toBeVisible()
    const priced = phone.answered('/order/create/confirm')
    await page.reload()
    await priced
    // The order has emptied the cart.
    expect(await page.getByText('请选择要购买的商品').isVisible()).toBe(false)
    await phone.isAt('/pagesOrder/detail')
    expect(await phone.calls(created)).toHaveLength(1)
  })

test("a cart that was ordered in another tab can't be ordered again", async ({ phone, page, context }) => {
  await phone.openAs(member, '/pagesOrder/create?is_cart=1')
  await expect(phone.screen.getByText('立即支付')).toBeVisible()
  const other = await context.newPage()
  await other.goto('/pagesOrder/create?is_cart=1')
  await other.getByText('立即支付').click()
  await expect(other.getByText('选择支付方式')).toBeVisible()
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('请选择要购买的商品')).toBeVisible()
  await expect(page.getByText('选择支付方式')).toBeHidden()
})

test('a price that has changed since it was shown has to be confirmed before the order is placed', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, mug)
  await expect(phone.screen.getByText('￥45.00').first()).toBeVisible()
  await page.route('**/order/create/confirm', async (route) => {
    const response = await route.fetch()
    const reply = (await response.json()) as { order: object }
    await route.fulfill({ response, json: { ...reply, order: { ...reply.order, pay_price: '50.00', pay_credit: 30 } } })
  })
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('订单金额已由￥18.88变为30积分+￥50.00，是否继续支付？')).toBeVisible()
  await page.getByText('再看看').click()
  await expect(phone.screen.getByText('￥50.00')).toBeVisible()
  expect(await phone.calls(created)).toHaveLength(0)
})

test('a refused quantity is undone, and the last valid one survives a reload', async ({ phone, page }) => {
  await phone.openAs(member, mug)
  await phone.screen.getByRole('button', { name: '增加' }).click()
  await expect(phone.screen.getByText('￥90.00')).toBeVisible()
  await phone.order({ path: '/order/create/confirm', error: 230101, message: '商品库存不足' })
  await phone.screen.getByRole('button', { name: '增加' }).click()
  await expect(page.getByText('商品库存不足')).toBeVisible()
  await expect(phone.screen.getByLabel('数量')).toHaveValue('2')
  await page.reload()
  await expect(phone.screen.getByText('￥90.00')).toBeVisible()
  await phone.isAt('/pagesOrder/create')
})

test('the shopper confirms the new price once when a sale ends before he has ordered', async ({ phone, page }) => {
  const buy = phone.screen.getByText('马上抢')
  const pay = phone.screen.getByText('立即支付')
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1004')
  await buy.click()
  await expect(phone.screen.getByText('秒杀优惠')).toBeVisible()
  await phone.shop('end-sale', 1004)
  await pay.click()
  await expect(page.getByText(/^订单金额已由￥[\d.]+变为￥107\.84，是否继续支付？$/)).toBeVisible()
  await page.getByText('再看看').click()
  await expect(page.getByText('是否继续')).toBeHidden()

  await phone.shop('start-sale', 1004)
  await phone.open('/pagesGoods/detail/index?goods_id=1004')
  await expect(buy).toBeVisible()
  await phone.shop('end-sale', 1004)
  await buy.click()
  await expect(page.getByText('活动已结束，订单金额为￥107.84，是否继续购买？')).toBeVisible()
  await page.getByRole('button', { name: '继续购买' }).click()
  await pay.click()
  await expect(page.getByText('余额支付')).toBeVisible()
})
