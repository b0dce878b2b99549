import { expect, test } from './phone'

const member = '13800000001'
const changes = '/goods/cart/change-total'

test('quick taps on a quantity all count, and a refused one is undone', async ({ phone }) => {
  await phone.openAs(member, '/pagesCart/index')
  const row = phone.screen.locator('.cart-goods', { hasText: '雨靴' })
  const sum = phone.screen.locator('.cart-footer-sum')
  await expect(sum).toContainText('￥647.9')

  await phone.order({ path: changes, delay: 600 })
  for (let tap = 0; tap < 4; tap++) await row.getByRole('button', { name: '增加' }).click()
  await expect(sum).toContainText('￥986.1')
  await expect(phone.screen.locator('.page-box-footer')).toContainText('购物车11')
  const added = async () => {
    const sent = (await phone.calls(changes)).map(({ data }) => (data.mode === '1' ? Number(data.total) : Number.NaN))
    return sent.reduce((all, total) => all + total, 0)
  }
  await expect.poll(added).toBe(4)

  await phone.order({ path: changes, error: 1, message: '商品库存不足' })
  await row.getByRole('button', { name: '减少' }).click()
  await expect(phone.page.getByText('商品库存不足')).toBeVisible()
  await expect(row.getByLabel('数量')).toHaveValue('6')
  await expect(sum).toContainText('￥986.1')
})

test('the cart shows its last state at once when it is opened again, with all changes', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesCart/index')
  await phone.screen.getByRole('button', { name: '重选' }).click()
  await page.getByRole('button', { name: '蓝', exact: true }).click()
  await page.getByRole('button', { name: 'L', exact: true }).click()
  // The picker is closed before the mall has answered.
  await phone.order({ path: changes, delay: 1500 })
  await page.getByRole('button', { name: '确定' }).dblclick()
  await page.goBack()
  await expect(phone.screen.locator('.cart-goods', { hasText: '蓝，L' }).getByLabel('数量')).toHaveValue('1')

  await phone.screen.getByRole('button', { name: '编辑' }).click()
  await phone.screen.getByRole('checkbox', { name: '选中云南蓝莓' }).click()
  await phone.screen.getByRole('button', { name: '删除' }).dblclick()
  await expect(phone.screen.locator('.cart-goods', { hasText: '蓝莓' })).toHaveCount(0)
  await phone.screen.getByRole('button', { name: '完成' }).click()

  await phone.screen.locator('.page-box-footer').getByText('首页').click()
  await phone.isAt('/pages/index/index')
  await phone.order({ path: '/goods/cart/get-list', delay: 20000 })
  await phone.screen.locator('.page-box-footer').getByText('购物车').click()
  await expect(phone.screen.locator('.cart-goods', { hasText: '蓝，L' })).toBeVisible()
  await phone.screen.getByRole('checkbox', { name: '全选' }).click()
  await expect(phone.screen.getByRole('button', { name: '去结算' })).toHaveText('去结算(5)')
})

test('the cart shows the quantity that was chosen on the order page, however late the mall has it', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesCart/index')
  await phone.screen.getByRole('button', { name: '去结算' }).click()
  await phone.isAt('/pagesOrder/create')
  await phone.order({ path: changes, delay: 2000 })
  const boots = phone.screen.locator('.order-create article', { hasText: '雨靴' })
  await boots.getByRole('button', { name: '增加' }).click()
  await page.goBack()
  const row = phone.screen.locator('.cart-goods', { hasText: '雨靴' })
  await expect(row.getByLabel('数量')).toHaveValue('3')

  // A tap before the cart has loaded again brings the number that it shows.
  await phone.screen.getByRole('button', { name: '去结算' }).click()
  await boots.getByLabel('数量').fill('7')
  await expect(phone.screen.getByLabel('数量').first()).toHaveValue('7')
  await phone.order({ path: '/goods/cart/get-list', delay: 2000 })
  await page.goBack()
  await row.getByRole('button', { name: '增加' }).click()
  const shown = await row.getByLabel('数量').inputValue()
  await expect.poll(async () => (await phone.calls('/goods/cart/get-list')).length).toBeGreaterThan(3)
  await expect(row.getByLabel('数量')).toHaveValue(shown)
})

test('an order has the rows that were ticked last, and a late check of the cart leaves another order alone', async ({
  phone,
  page,
}) => {
  const check = '/goods/cart/check-select'
  await phone.openAs(member, '/pagesCart/index')
  const settle = phone.screen.getByRole('button', { name: '去结算' })
  const answer = await phone.hold(check)
  await settle.click()
  await phone.screen.getByRole('checkbox', { name: /^选择.*雨靴/ }).click()
  answer()
  await phone.isAt('/pagesOrder/create')
  await expect(phone.screen.getByText('龙井绿茶')).toBeVisible()
  await expect(phone.screen.getByText('雨靴')).toHaveCount(0)

  await page.goBack()
  const answerLate = await phone.hold(check)
  const late = phone.answered(check)
  await settle.click()
  await phone.screen.getByRole('button', { name: /龙井绿茶/ }).click()
  await phone.screen.getByText('立即购买').click()
  await phone.isAt('/pagesOrder/create')
  answerLate()
  await late
  await phone.screen.getByRole('tab', { name: '到店自提' }).click()
  await expect
    .poll(async () => (await phone.calls('/order/create/confirm')).at(-1)?.data)
    .toMatchObject({ dispatch_type: '20', goods_info: [{ goods_id: '57' }] })
})

test('an order with another product than the cart has shown says so', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesCart/index')
  const settle = phone.screen.getByRole('button', { name: '去结算(2)' })
  await expect(settle).toBeVisible()
  const other = await phone.openTab('/pagesCart/index')
  await other.screen.getByRole('checkbox', { name: /^选择.*雨靴/ }).click()
  await other.screen.getByRole('checkbox', { name: /^选择.*马克杯/ }).click()
  await expect.poll(() => phone.calls('/goods/cart/select')).toHaveLength(2)
  await settle.click()
  await expect(page.getByText('订单商品与购物车所选不一致，请核对')).toBeVisible()
})

test('a change of the cart that hangs holds up no other product, and no order without a word', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesCart/index')
  await phone.order({ path: changes, delay: 55_000 })
  const tea = phone.screen.locator('.cart-goods', { hasText: '龙井绿茶' })
  const shown = Number(await tea.getByLabel('数量').inputValue())
  await tea.getByRole('button', { name: '增加' }).click()
  await phone.screen.getByRole('button', { name: '去结算' }).click()
  await expect(page.getByText('网络不给力，请稍后再试')).toBeVisible()
  await phone.screen.getByRole('button', { name: /雨靴/ }).click()
  await phone.screen.getByText('加入购物车').click()
  await page.getByRole('button', { name: '36', exact: true }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await expect(page.getByText('成功添加购物车')).toBeVisible({ timeout: 5000 })

  await page.goBack()
  await expect(phone.screen.locator('.cart-goods', { hasText: '36' })).toBeVisible({ timeout: 5000 })
  await expect(tea.getByLabel('数量')).toHaveValue(String(shown + 1))
})

test('goods that can’t be delivered in the same way are ordered in parts', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesCart/index')
  const session = await page.evaluate(() => localStorage.getItem('session-id') ?? '')
  for (const goods_id of [1021, 1022]) {
    const form = { goods_id, option_id: 0, total: 1, mode: 1 }
    await page.request.post(`/mall${changes}`, { headers: { 'session-id': session, 'shop-id': '1' }, form })
  }
  await page.reload()
  await phone.screen.getByRole('button', { name: '去结算' }).click()
  const parts = page.locator('.delivery-goods')
  await expect(parts.locator('h3')).toHaveText(['快递配送', '到店自提', '同城配送'])
  await page.getByRole('button', { name: '关闭' }).click()
  await expect(parts).toHaveCount(0)
  await phone.screen.getByRole('button', { name: '去结算' }).click()
  await parts.nth(1).getByRole('button', { name: '结算' }).dblclick()
  await phone.isAt('/pagesOrder/create')
  await expect(phone.screen.getByText('仅自提').first()).toBeVisible()
  expect((await phone.calls('/goods/cart/check-select')).map(({ data }) => data.type)).toEqual([
    undefined,
    undefined,
    'verify',
  ])
})

test('goods of another store of the chain can be ordered once the shopper has changed to it', async ({
  phone,
  page,
}) => {
  await page.route('**/mall/**', (route) => {
    return route.continue({ headers: { ...route.request().headers(), 'shop-id': '3' } })
  })
  await page.addInitScript(() => localStorage.sub_shop_id ?? localStorage.setItem('sub_shop_id', '1'))
  await phone.openAs(member, '/pagesCart/index')
  const pot = phone.screen.getByRole('checkbox', { name: '选择手作紫砂壶' })
  await expect(pot).toBeDisabled()
  await phone.screen.getByRole('button', { name: '切换至门店' }).click()
  await pot.click()
  await expect(phone.screen.locator('.reduction-band')).toContainText('已享满100元减10元')
  expect((await phone.calls('/goods/cart/get-list')).at(-1)?.headers['sub-shop-id']).toBe('2')
})
