import { expect, test } from './phone'

const buyer = '13800000001'

test('a shopper who comes back after hours finds his place on a home page that has changed', async ({
  phone,
  page,
}) => {
  await phone.open('/')
  const title = phone.screen.getByText('新品上架', { exact: true })
  await expect(async () => {
    await page.mouse.move(180, 400)
    await page.mouse.wheel(0, 600)
    await expect(title).toBeInViewport({ timeout: 1000 })
  }).toPass()
  const place = async () => (await title.boundingBox())!.y
  const before = await place()
  // The operator has removed the notices above it.
  await page.route('**/apps/diypage/page/get*', async (route) => {
    const answer = await route.fetch()
    const design = (await answer.json()) as { page: { content: { id: string }[] } }
    design.page.content = design.page.content.filter(({ id }) => id !== 'notice')
    await route.fulfill({ json: design })
  })
  await phone.rest(120)
  await expect(phone.screen.locator('.notice-block')).toHaveCount(0)
  expect(Math.abs((await place()) - before)).toBeLessThan(2)
})

test('a guest who has declined the login is not asked again until he taps something', async ({ phone, page }) => {
  await phone.open('/pagesCart/index')
  const login = page.getByRole('dialog', { name: '登录' })
  await login.getByRole('button').last().click()
  await expect(login).toHaveCount(0)
  const asked = phone.answered('/index/chain-shop-open')
  await phone.rest(30)
  await asked
  await expect(login).toHaveCount(0)
  await phone.screen.getByRole('button', { name: '登录' }).click()
  await expect(login).toBeVisible()
})

test('a member whom the mall refuses his page after a new login too is asked for it once', async ({ phone, page }) => {
  await phone.openAs(buyer, '/pagesOrder/detail?order_id=1010')
  await expect(phone.screen.getByText('待收货')).toBeVisible()
  await phone.order({ path: '/order/detail/index', error: 211223, times: 9 })
  await phone.rest(30)
  const login = page.getByRole('dialog', { name: '登录' })
  await login.getByRole('button').first().click()
  await phone.isAt('/pagesLogin/index')
  const refused = phone.answered('/order/detail/index')
  await phone.logIn(buyer)
  await refused
  await expect(phone.screen.getByText('待收货')).toBeVisible()
  await expect(login).toHaveCount(0)
})

test('an order that the shopper was placing when a call came in is placed once, and can be paid', async ({
  phone,
  page,
}) => {
  await phone.openAs(buyer, '/pagesOrder/create?goods_id=1021&option_id=0&total=1&type=0')
  const pay = phone.screen.getByText('立即支付')
  await expect(pay).toBeVisible()
  // The order waits for both of these.
  await phone.order({ path: '/order/list/all', delay: 5000 })
  const priced = phone.answered('/order/create/confirm')
  await pay.click()
  await priced
  await phone.rest(5)
  await expect(page.getByText('选择支付方式')).toBeVisible()
  expect(await phone.calls('/order/create/index')).toHaveLength(1)
})

test('pages load again when the shopper comes back, and stay as they are if that fails', async ({ phone }) => {
  await phone.openAs(buyer, '/')
  for (const [path, call, text] of [
    ['/pagesMember/level/index', '/member/level', '等级权益'],
    ['/pagesLadder/ladder/index', '/apps/commissionAssessment/index', '累计阶梯'],
    ['/pagesGiftCard/center/index', '/apps/giftCard/center/list', '生日礼品卡'],
  ]) {
    await phone.open(path)
    const shown = phone.screen.getByText(text).first()
    await expect(shown).toBeVisible()
    await phone.order({ path: call, status: 500 })
    const broken = phone.answered(call)
    await phone.rest(5)
    await broken
    await expect(shown).toBeVisible()
  }
})

test('a list grows on if its refresh gets lost while the shopper scrolls to its end', async ({ phone }) => {
  await phone.openAs('13800000002', '/pagesOrder/list')
  const orders = phone.screen.getByRole('article')
  await expect(orders).toHaveCount(20)
  const call = '/order/list/all'
  await phone.order({ path: call, status: 0, times: 2 })
  const release = await phone.hold(call)
  await phone.rest(5)
  await orders.last().scrollIntoViewIfNeeded()
  release()
  await expect(orders).toHaveCount(40)
})
