import { expect, test } from './phone'

const member = '13800000002'
const goods = (id: number) => `/pagesGoods/detail/index?goods_id=${id}`

test("a quantity chosen in a closed picker doesn't count for the next order", async ({ phone, page }) => {
  await phone.openAs(member, goods(1005))
  await phone.screen.getByText('我要开团').click()
  const picker = page.getByRole('dialog')
  await picker.getByLabel('数量').fill('3')
  await picker.getByLabel('关闭').click()
  await expect(picker).toHaveCount(0)
  await phone.screen.getByText('单独购买').click()
  await phone.isAt('/pagesOrder/create')
  await expect(phone.screen.getByLabel('数量')).toHaveValue('1')
})

test("a product can't be bought while it is loaded again", async ({ phone, page }) => {
  await phone.openAs(member, goods(1016))
  const buy = phone.screen.getByText('立即购买')
  await buy.click()
  await phone.isAt('/pagesOrder/create')
  await page.clock.install()
  await page.clock.fastForward(3000)
  await phone.order({ path: '/goods/detail/get-detail', delay: 1500 })
  await page.goBack()
  await buy.click()
  await expect(page.getByText('系统忙，请稍后重试')).toBeVisible()
  await phone.isAt('/pagesGoods/detail/index')
  await expect(phone.title).toHaveText('古法沉香香水 收藏版')
})

test('a product is put into the cart once, although the reply is lost', async ({ phone, page }) => {
  await phone.openAs(member, goods(1016))
  const path = '/goods/cart/change-total'
  await page.route(`**${path}`, async (route) => {
    await route.fetch()
    await route.abort()
  })
  await phone.screen.getByText('加入购物车').click()
  await expect(page.getByText('成功添加购物车')).toBeVisible()
  expect(await phone.calls(path)).toHaveLength(1)
})

test('nobody waits for a lost call to the cart: neither the cart nor an order of one product', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1021')
  await phone.order({ path: '/goods/cart/change-total', status: 0 })
  await phone.screen.getByText('加入购物车').click()
  await expect(page.getByText('正在确认结果')).toBeVisible()
  await phone.screen.getByText('立即购买').click()
  await expect(phone.screen.getByText('立即支付')).toBeVisible({ timeout: 5000 })
  await page.goBack()
  await phone.screen.getByText('购物车', { exact: true }).click()
  await expect(phone.screen.getByText('购物车竟然是空的')).toBeVisible({ timeout: 5000 })
})

test('the cart waits for a hanging call only a while, and shows the product as soon as it is there', async ({
  phone,
}) => {
  await phone.openAs(member, goods(1021))
  await phone.order({ path: '/goods/cart/change-total', delay: 12_000 })
  await phone.screen.getByText('加入购物车').click()
  await phone.screen.getByText('购物车', { exact: true }).click()
  await expect(phone.screen.getByText('购物车竟然是空的')).toBeVisible()
  await expect(phone.screen.getByText('去结算(1)')).toBeVisible()
})

test('the buy button of a list opens the page of a product that needs an appointment', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesGoods/goodList/index?keywords=流量月卡')
  const buy = phone.screen.locator('.goods-card .icon-m-buy1')
  await buy.click()
  await expect(page.getByText('商品暂时无法购买')).toBeVisible()
  await phone.open('/pagesGoods/goodList/index?keywords=面部深层护理')
  await buy.click()
  await phone.isAt('/pagesGoods/detail/index')
})

test('an order doesn’t open by itself once the shopper has left the product', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesGoods/goodList/index?keywords=定制刻字')
  await phone.screen.getByRole('link', { name: '定制刻字' }).click()
  await phone.screen.getByText('立即购买').click()
  await page.getByPlaceholder('最多8个字').fill('小林')
  await page.getByText('宋体').click()
  const form = '/apps/form/submit-temp/submit'
  await phone.order({ path: form, delay: 1500 })
  const sent = phone.answered(form)
  await page.getByRole('button', { name: '确定' }).click()
  // First this closes the picker.
  await page.goBack()
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.goBack()
  await phone.isAt('/pagesGoods/goodList/index')
  await sent
  await phone.isAt('/pagesGoods/goodList/index')
})

test('who waits for a flash sale with his choice made buys at its price', async ({ phone, page }) => {
  await page.clock.install()
  await phone.openAs(member, goods(6))
  await phone.screen.getByText('立即购买').click()
  const picker = page.getByRole('dialog')
  await picker.getByText('松石绿').click()
  await phone.shop('start-sale', 12)
  await page.clock.fastForward(24 * 3_600_000)
  await expect(picker.getByText('359.40')).toBeVisible()
  await picker.getByRole('button', { name: '确定' }).click()
  await expect(phone.screen.getByText('￥359.40')).toBeVisible()
  await expect(phone.screen.getByText('松石绿')).toBeVisible()
})

for (const { kind, product, countdown } of [
  { kind: 'flash sale', product: 1003, countdown: '活动剩余时间' },
  { kind: 'pre-sale', product: 1008, countdown: '距活动结束还剩' },
])
  test(`a ${kind} that ends later than the phone's clock says leaves the page then`, async ({ phone, page }) => {
    await page.clock.install({ time: Date.now() + 30 * 24 * 3_600_000 })
    await phone.open(goods(product))
    await expect(phone.screen.getByText(countdown)).toBeVisible()
    await phone.shop('end-sale', product)
    await page.clock.runFor(10_000)
    await expect(phone.screen.getByText(countdown)).toBeHidden()
  })
