import { expect, test } from './phone'

test('the home page loads its design once', async ({ phone }) => {
  await phone.open('/')
  await expect(phone.title).toHaveText('Tessaro商城')
  await expect(phone.screen.locator('.page-box-body img').first()).toBeVisible()
  await expect(phone.screen.locator('.page-box-footer')).toContainText('购物车')
  expect(await phone.calls('/apps/diypage/page/get')).toHaveLength(1)
})

test('a long page loads more products while one scrolls', async ({ phone }) => {
  await phone.open('/pagesCustom/index/index?pageId=60')
  await expect(phone.screen.locator('.page-box-body img').first()).toBeVisible()

  const goods = async () => (await phone.calls('/goods/list/get-list')).length
  const first = await goods()
  const scroller = phone.screen.locator('.page-scroller')
  await expect(async () => {
    await scroller.evaluate((element) => element.scrollTo(0, element.scrollHeight))
    expect(await goods()).toBeGreaterThan(first)
  }).toPass()
})

test('a page keeps its scroll position when one comes back, and can be tapped at once', async ({ phone, page }) => {
  await phone.open('/')
  const scroller = phone.screen.locator('.page-scroller')
  await expect(phone.screen.locator('.page-box-body img').first()).toBeVisible()
  await scroller.evaluate((element) => element.scrollTo(0, 60))
  // The second tap follows at once, and must not count as a double tap.
  for (const _visit of ['first', 'second']) {
    // Until the protection against double taps is gone, a click would make Playwright scroll the page.
    await expect(page.locator('.tap-shield')).toBeHidden()
    await phone.screen.getByText('鞋包').first().click()
    await expect(page).not.toHaveURL(/pages\/index/)
    await page.goBack()
    await phone.isAt('/pages/index/index')
  }
  await expect.poll(() => scroller.evaluate((element) => element.scrollTop)).toBe(60)
})

test('the focus moves to the title of a new page, and back to the opened row', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/setting/index')
  const row = phone.screen.getByRole('button', { name: '关于我们' })
  await row.focus()
  await page.keyboard.press('Enter')
  await phone.isAt('/pagesMember/setting/aboutUs/index')
  await expect(phone.title).toBeFocused()
  await page.goBack()
  await expect(row).toBeFocused()
})

test('the focus stays on the button of a form that the mall refuses', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesDropShip/index?type=add')
  await phone.fill({ 请输入姓名: '阿宁', 请输入联系电话: '13800000001' })
  await phone.order({ path: '/apps/dropShip/index/add', error: 1, message: '暂时不能保存' })
  const button = phone.screen.getByRole('button', { name: '保存发件人信息并使用' })
  await button.focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('暂时不能保存')).toBeVisible()
  await expect(button).toBeFocused()
})

test('a double tap opens one page', async ({ phone, page }) => {
  await phone.open('/')
  await phone.screen.locator('.page-box-body').getByText('鞋包').dblclick()
  await expect(page.locator('.page')).toHaveCount(2)
})

test('the last tap on the bottom menu counts, also if it is on the page that is still open', async ({
  phone,
  page,
}) => {
  let load = () => {}
  const loading = new Promise<void>((resolve) => (load = resolve))
  await page.route('**/assets/screens-*.js', async (route) => {
    await loading
    await route.continue()
  })
  await phone.open('/')
  await phone.screen.getByText('分类', { exact: true }).click()
  // No finger is quicker.
  await page.waitForTimeout(100)
  await phone.screen.getByText('首页', { exact: true }).click()
  const loaded = page.waitForResponse('**/assets/screens-*.js')
  load()
  await (await loaded).finished()
  await page.waitForTimeout(1000)
  await phone.isAt('/pages/index/index')
})

test('an unknown address leads home', async ({ phone }) => {
  await phone.open('/nowhere')
  await phone.screen.getByRole('button', { name: '去首页' }).click()
  await phone.isAt('/pages/index/index')
})

test('addresses are matched without regard to capitals and a slash at the end', async ({ phone }) => {
  await phone.open('/pagesgoods/Detail/index/?goods_id=1001')
  await phone.isAt('/pagesGoods/detail/index')
  await expect(phone.title).toContainText('日落印花短袖')
})

test('a page whose code failed to load opens with another try', async ({ phone, page }) => {
  await page.route('**/assets/screens-*.js', (route) => route.abort())
  await phone.open('/')
  await phone.screen.getByText('鞋包').first().click()
  const retry = phone.screen.getByRole('button', { name: '重试' })
  await expect(retry).toBeVisible()
  await page.unroute('**/assets/screens-*.js')
  await retry.click()
  await expect(phone.title).toHaveText('商品列表')
})

test('what was lost in a tunnel opens with the next tap', async ({ phone, page }) => {
  const lost = /\/assets\/create-/
  await page.route(lost, (route) => route.abort())
  await phone.openAs('13800000001', '/pagesGoods/detail/index?goods_id=1016')
  await phone.screen.getByText('立即购买').click()
  await expect(phone.screen.getByText('页面加载失败')).toBeVisible()
  await page.goBack()
  await page.unroute(lost)
  await phone.screen.getByText('立即购买').click()
  await expect(phone.screen.getByText('立即支付')).toBeVisible()
})

test('a shopper who was offline comes back to his page', async ({ phone, page, context }) => {
  await phone.open('/')
  await page.waitForLoadState('networkidle')
  await context.setOffline(true)
  await phone.screen.locator('.page-box-body').getByText('鞋包').click()
  await phone.isAt('/pagesNotNetwork/index/index')
  await phone.screen.getByRole('button', { name: '重试' }).click()
  await phone.isAt('/pagesNotNetwork/index/index')
  await page.waitForTimeout(1000)
  await context.setOffline(false)
  await phone.isAt('/pages/index/index')
})

test('a start without a connection to the mall can be tried again', async ({ phone, page, request }) => {
  await phone.order({ path: '*', status: 0, times: 999 })
  await phone.open('/')
  const retry = phone.screen.getByRole('button', { name: '重试' })
  await expect(retry).toBeVisible()
  // Waits until the start has made its last call: a later one would find the mall without the button.
  const calls = async () => (await phone.calls('/index/get-set')).length
  await expect(async () => {
    const before = await calls()
    await page.waitForTimeout(2000)
    expect(await calls()).toBe(before)
  }).toPass()
  await request.post('/mall/demo/reset')
  await retry.click()
  await expect(phone.screen.locator('.page-box-body img').first()).toBeVisible()
})

test('a tab of the home page that failed to load can be loaded again, and others can be opened while one loads', async ({
  phone,
  page,
}) => {
  await phone.open('/')
  await page.route('**/diypage/page/get?type=0*', (route) => route.abort(), { times: 2 })
  await phone.screen.getByRole('tab', { name: '数码' }).click()
  await phone.screen.getByRole('button', { name: '重试' }).click()
  await expect(phone.screen.locator('.page-box-body .goods-card').first()).toBeVisible()
  await phone.order({ path: '/apps/diypage/page/get', delay: 20000 })
  await phone.screen.getByRole('tab', { name: '鲜果' }).click()
  await expect(phone.screen.locator('.page-box-body .goods-card')).toHaveCount(0)
  await phone.screen.getByRole('tab', { name: '数码' }).click()
  await expect(phone.screen.locator('.page-box-body .goods-card').first()).toBeVisible()
})

test('a block whose code failed to load appears later', async ({ phone, page }) => {
  await page.route('**/assets/Diyform-*.js', (route) => route.abort(), { times: 3 })
  await phone.open('/pagesCustom/index/index?pageId=9')
  await expect(phone.screen.locator('.diyform')).toHaveCount(2)
})

test('a closed mall says so', async ({ phone }) => {
  await phone.order({ path: '*', error: 350000, message: '商城已打烊', times: 99 })
  await phone.open('/')
  await phone.isAt('/pagesOthers/close/close')
  await expect(phone.screen).toContainText('店铺已打烊')
})

test('the page of a closed mall leads on once the mall opens again', async ({ phone, page }) => {
  await page.clock.install()
  await phone.open('/')
  await expect(phone.screen.getByText('鞋包').first()).toBeVisible()
  await phone.order({ path: '*', error: 350000, message: '商城已打烊', times: 99 })
  // Its settings still say that it is open.
  await phone.order({ path: '/index/get-set', delay: 1, times: 99 })
  await page.reload()
  await phone.isAt('/pagesOthers/close/close')
  const designs = await phone.calls('/apps/diypage/page/get')
  for (let check = 0; check < 3; check++) {
    await Promise.all([phone.answered('/member/index/get-login-status'), page.clock.runFor(16000)])
  }
  expect(await phone.calls('/apps/diypage/page/get')).toHaveLength(designs.length)
  await phone.isAt('/pagesOthers/close/close')
  await page.request.post('/mall/demo/reset')
  await page.clock.runFor(16000)
  await phone.isAt('/pages/index/index')
  await expect(phone.screen.getByText('鞋包').first()).toBeVisible()
  await page.clock.runFor(3000)
  await phone.isAt('/pages/index/index')
})

test('a custom page that is missing offers the way home, and one for members the login', async ({ phone }) => {
  await phone.open('/pagesCustom/index/index?pageId=999')
  await expect(phone.screen).toContainText('当前页面不存在')
  await expect(phone.screen.getByText('加载中')).toBeHidden()
  await phone.screen.getByText('去首页').click()
  await phone.isAt('/pages/index/index')
  await phone.open('/pagesCustom/index/index?pageId=901')
  await phone.screen.locator('.page-box-body').getByText('登录', { exact: true }).click()
  await expect(phone.page.locator('.login-modal:visible')).toBeVisible()
})

test('a shopper of a chain chooses his store before anything else', async ({ phone, page }) => {
  await page.route('**/mall/**', (route) => {
    return route.continue({ headers: { ...route.request().headers(), 'shop-id': '3' } })
  })
  await phone.open('/')
  await phone.isAt('/pagesChainShop/list/index')
  const store = phone.screen.getByText('滨江星光店')
  await expect(store).toBeVisible()
  const designs = (await phone.calls('/apps/diypage/page/get')).length
  await phone.screen.getByRole('button', { name: '首页' }).click()
  await expect.poll(async () => (await phone.calls('/apps/diypage/page/get')).length).toBeGreaterThan(designs)
  await store.click()
  await phone.isAt('/pages/index/index')
  await expect(phone.title).toHaveText('Tessaro鲜生活')

  // If the list of stores was empty once, the shopper is let in as soon as it isn't any more.
  await phone.order({ path: '/apps/chainShop/shop/get-list', data: { data: [] } })
  await phone.open('/pagesChainShop/list/index?switchChainShop=1')
  await expect(phone.screen.getByText('暂无营业中门店')).toBeVisible()
  await phone.open('/')
  await phone.isAt('/pagesChainShop/list/index')
  await expect(store.first()).toBeVisible()
})

test("a late reply with the nearest store doesn't replace the store that the shopper has chosen", async ({
  phone,
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 30.282, longitude: 120.139 })
  await page.route('**/mall/**', (route) => {
    return route.continue({ headers: { ...route.request().headers(), 'shop-id': '3' } })
  })
  const nearest = '/apps/chainShop/shop/get-recommend'
  await phone.order({ path: nearest, delay: 3000 })
  const late = phone.answered(nearest)
  await phone.open('/pagesChainShop/list/index?switchChainShop=1')
  await phone.screen.getByText('滨江星光店').click()
  await phone.isAt('/pages/index/index')
  const chosen = await page.evaluate(() => localStorage.getItem('sub_shop_id'))
  await late
  expect(await page.evaluate(() => localStorage.getItem('sub_shop_id'))).toBe(chosen)
})

test('an open product is loaded again when another store is chosen in another tab', async ({ phone, context }) => {
  await context.route('**/mall/**', (route) => {
    return route.continue({ headers: { ...route.request().headers(), 'shop-id': '3' } })
  })
  const goods = '/pagesGoods/detail/index?goods_id=1021'
  await phone.open('/')
  await phone.screen.getByText('滨江星光店').click()
  await phone.isAt('/pages/index/index')
  await phone.open(goods)
  await expect(phone.screen.getByText('立即购买')).toBeVisible()
  // In the other tab his store closes, so that he has to choose another one.
  await phone.order({ path: '/apps/diypage/page/get', error: 121026, message: '门店已关闭' })
  const tab = await phone.openTab('/')
  await expect(tab.page.getByText('门店已关闭')).toBeVisible()
  await tab.isAt('/pagesChainShop/list/index')
  await tab.screen.getByText('湖滨银泰店').click()
  await tab.isAt('/pages/index/index')
  const chosen = await tab.page.evaluate(() => localStorage.getItem('sub_shop_id'))
  const asked = async () => (await phone.calls('/goods/detail/get-detail')).at(-1)?.headers['sub-shop-id']
  await expect.poll(asked).toBe(chosen)
  await phone.isAt('/pagesGoods/detail/index')
})

test.describe('at the first start', () => {
  test.use({ popups: true })

  test('a shopper is asked for his consent, then sees the whole advert, then takes his gifts', async ({
    page,
    phone,
  }) => {
    await phone.open('/')
    const consent = page.getByRole('button', { name: '同意并继续' })
    await expect(consent).toBeVisible()
    // If the advert started below the question, it would lose its first seconds here.
    await page.waitForTimeout(2000)
    await consent.click()
    await expect(page.getByRole('dialog', { name: '广告' })).toContainText('5s')
    await page.getByRole('button', { name: '立即领取' }).click()
    await expect(page.getByRole('dialog', { name: '登录' })).toBeVisible()
  })
})
