import { expect, test } from './phone'

const buyer = '13800000001'
const detail = '/order/detail/index'

test('a double tap cancels an order once, and a refused cancellation is reported', async ({ phone, page }) => {
  await phone.openAs(buyer, '/pagesMember/index/index')
  const unpaidOrders = phone.screen.getByRole('button', { name: '待付款' })
  await unpaidOrders.click()
  const orders = phone.screen.locator('.order-card')
  await expect(orders.first()).toContainText('后订单关闭')
  const unpaid = await orders.count()
  const cancel = orders.first().getByRole('button', { name: '取消订单' })
  const confirm = page.getByRole('dialog').getByRole('button', { name: '确定' })

  await phone.order({ path: '/order/op/cancel', error: 221001, message: '订单正在处理' })
  await cancel.click()
  await confirm.click()
  await expect(page.getByText('订单正在处理')).toBeVisible()
  await expect(orders).toHaveCount(unpaid)

  await phone.order({ path: '/order/op/cancel', delay: 500 })
  await cancel.dblclick()
  await confirm.dblclick()
  await expect(orders).toHaveCount(unpaid - 1)
  expect(await phone.calls('/order/op/cancel')).toHaveLength(2)
  await page.goBack()
  await expect(unpaidOrders).toHaveText(`待付款${unpaid - 1}`)
})

test('an order that is cancelled while the shopper goes back leaves the list', async ({ phone, page }) => {
  await phone.openAs(buyer, '/pagesOrder/list?status=pay')
  const dress = phone.screen.locator('.order-card').filter({ hasText: '连衣裙' })
  await dress.getByText('待付款').click()
  await phone.isAt('/pagesOrder/detail')
  await phone.order({ path: '/order/op/cancel', delay: 2000 })
  await phone.screen.getByText('取消订单').click()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
  await expect.poll(() => phone.calls('/order/op/cancel')).toHaveLength(1)
  const loadedAgain = phone.answered('/order/list/pay')
  await page.goBack()
  await loadedAgain
  await expect(dress).toBeVisible()
  await phone.order({ path: '/order/list/pay', delay: 1500 })
  // Nobody can pay it any more while the list loads.
  await expect(dress).toHaveAttribute('inert')
  await expect(dress).toHaveCount(0)
})

test('an order to which one went back before a comment was sent takes no second one', async ({ phone, page }) => {
  await phone.openAs(buyer, '/pagesOrder/detail?order_id=1016')
  await phone.screen.getByRole('button', { name: '立即评价' }).click()
  await phone.screen.getByRole('radio', { name: '4星' }).click()
  await phone.order({ path: '/order/comment/write-comment', delay: 1500 })
  await phone.screen.getByRole('button', { name: '发布评价' }).click()
  await page.goBack()
  await expect(phone.screen.getByRole('button', { name: '立即评价' })).toBeVisible()
  await expect(phone.screen.getByRole('button', { name: '立即评价' })).toHaveCount(0)
})

test('a confirmed receipt completes the order and brings its reward, even if the session ends before the reward', async ({
  phone,
  page,
}) => {
  await phone.openAs(buyer, '/pagesOrder/detail?order_id=1010')
  await phone.order({ path: '/apps/shoppingReward/index/send-reward', error: 211223 })
  await phone.screen.getByRole('button', { name: '确认收货' }).click()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.logIn(buyer)
  await expect(page.getByText('购物奖励').first()).toBeVisible()
  await expect(phone.screen.getByRole('heading', { name: '已完成' })).toBeVisible()
})

test('the order list keeps its place when the shopper comes back from an order', async ({ phone, page }) => {
  await phone.openAs(buyer, '/pagesOrder/list')
  const orders = phone.screen.locator('.order-card')
  await expect(orders.first()).toBeVisible()
  await expect(async () => {
    await orders.last().scrollIntoViewIfNeeded()
    expect(await orders.count()).toBeGreaterThan(15)
  }).toPass()
  const order = orders.nth(14)
  await order.locator('header').click()
  await phone.isAt('/pagesOrder/detail')
  const loadedAgain = phone.answered('/order/list/all')
  await page.goBack()
  await loadedAgain
  await expect(order).toBeInViewport()
})

test("an order that failed to load can be loaded again; another member's order isn't shown", async ({ phone }) => {
  await phone.openAs(buyer, '/')
  await phone.order({ path: detail, error: 1 })
  await phone.open('/pagesOrder/detail?order_id=1010')
  await phone.screen.getByRole('button', { name: '重试' }).click()
  await expect(phone.screen.getByRole('heading', { name: '待收货' })).toBeVisible()

  await phone.order({ path: '/apps/customOrder/index', error: 1 })
  await phone.open(`/pagesOrder/detail?scene=${encodeURIComponent('type=1&order_id=1010')}`)
  await expect(phone.screen.getByText('此订单不是您的订单哦')).toBeVisible()
  await expect(phone.screen.getByRole('button', { name: '去首页' })).toBeVisible()
})

test('each product can be reviewed once, and a refused review can be sent again', async ({ phone, page }) => {
  const path = '/order/comment/write-comment'
  const sent = async () => (await phone.calls(path)).filter(({ method }) => method === 'POST')
  await phone.openAs(buyer, '/')
  await page.request.post('/mall/demo/shop/ship', { data: ['1009'] })
  await phone.open('/pagesOrder/detail?order_id=1009')
  await phone.screen.getByRole('button', { name: '确认收货' }).click()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
  await expect(phone.screen.getByRole('heading', { name: '已完成' })).toBeVisible()
  await phone.open('/pagesOrder/comment/list?order_id=1009')
  await phone.screen.getByRole('button', { name: '去评价' }).first().click()

  await phone.screen.getByRole('radio', { name: '4星' }).click()
  await phone.order({ path, error: 1, message: '评价失败' })
  await phone.screen.getByRole('button', { name: '发布评价' }).click()
  await expect(page.getByText('评价失败')).toBeVisible()
  await phone.order({ path, delay: 500 })
  await phone.screen.getByRole('button', { name: '发布评价' }).dblclick()
  await expect(phone.title).toHaveText('评价成功')
  expect(await sent()).toHaveLength(2)
  expect((await sent())[1].data).toMatchObject({ level: '4', content: '此用户没有填写评价' })

  await page.goBack()
  await expect(phone.screen.getByRole('button', { name: '去评价' })).toHaveCount(2)
})

test('a review is sent as it was when the shopper tapped, with its pictures', async ({ phone, page }) => {
  await phone.openAs(buyer, '/pagesOrder/comment/index?id=10160&order_id=1016')
  const stars = (count: number) => phone.screen.getByRole('radio', { name: `${count}星` })
  await stars(4).click()
  await phone.order({ path: '/utility/attachment/upload/get-settings', delay: 1500 })
  await phone.order({ path: '/utility/attachment/upload', delay: 1500 })
  const chooser = page.waitForEvent('filechooser')
  await phone.screen.getByText('添加图片').click()
  await page.getByText('从相册选择').click()
  await (await chooser).setFiles('src/static/images/merchant/cart.png')
  await phone.screen.getByRole('button', { name: '发布评价' }).click()
  await expect(stars(1).click({ timeout: 500 })).rejects.toThrow()
  await expect(phone.title).toHaveText('评价成功')
  const sent = (await phone.calls('/order/comment/write-comment')).filter(({ method }) => method === 'POST')
  expect(sent).toMatchObject([{ data: { level: '4', images: [expect.stringContaining('uploads/')] } }])
})

test('an order that was sent while the app was away says so when the shopper comes back', async ({ phone }) => {
  await phone.openAs(buyer, '/pagesOrder/detail?order_id=1024')
  await expect(phone.screen.getByRole('heading', { name: '待发货' })).toBeVisible()
  await phone.shop('ship', 1024)
  await phone.rest(5)
  await expect(phone.screen.getByRole('heading', { name: '待收货' })).toBeVisible()
})

test('an order whose time to pay is over says so once the mall has closed it, however late', async ({
  phone,
  page,
}) => {
  await page.clock.install()
  await phone.openAs(buyer, '/pagesOrder/detail?order_id=1001')
  const head = phone.screen.locator('.order-head')
  await expect(head).toContainText('内完成支付')
  const loads = async () => (await phone.calls('/order/detail/index')).length
  const before = await loads()
  await page.clock.fastForward(24 * 3_600_000)
  await expect.poll(loads).toBeGreaterThan(before)
  await expect(head).not.toContainText('已关闭')
  await phone.shop('close', 1001)
  await expect(head).toContainText('已关闭')
})

test('the map follows the rider until the shopper leaves it', async ({ phone, page }) => {
  const looks = async () => (await phone.calls('/dispatch/intracity/query-order-status')).length
  await page.clock.install()
  await phone.openAs(buyer, '/pagesOrder/detail?order_id=1011')
  await phone.screen.getByText('骑手正在送货').click()
  await expect(phone.screen.getByText('配送骑手')).toBeVisible()
  // The clock goes on while the test calls the mall.
  const before = await looks()
  await page.clock.fastForward(10_000)
  await expect.poll(looks).toBeGreaterThan(before)
  await page.goBack()
  await phone.isAt('/pagesOrder/detail')
  const seen = await looks()
  await page.clock.fastForward(30_000)
  expect(await looks()).toBe(seen)
})
