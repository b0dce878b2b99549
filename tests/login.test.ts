import type { Route } from '@playwright/test'
import { expect, test } from './phone'

test('a guest who taps a page for members gets there after the login', async ({ phone, page }) => {
  await phone.open('/')
  await expect(phone.screen.locator('.page-box-body img').first()).toBeVisible()
  await phone.screen.getByText('购物车').click()
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.isAt('/pagesLogin/index')
  await phone.logIn('13800000003')
  await phone.isAt('/pagesCart/index')
})

test("a guest who has declined a page's login isn't sent to that page by a later login", async ({ phone, page }) => {
  await phone.open('/pagesMember/setting/index')
  await page.locator('.login-modal:visible').getByText('暂不登录').click()
  await phone.screen.getByText('我的', { exact: true }).click()
  await phone.isAt('/pagesMember/index/index')
  await phone.screen.getByText('登录/注册').click()
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.logIn()
  await expect(phone.screen).toContainText('林小满')
  await page.waitForTimeout(1000)
  await phone.isAt('/pagesMember/index/index')
})

test('the member centre offers the sign-in to the member who has just logged in', async ({ phone }) => {
  await phone.order({ path: '/member/index/user-info', delay: 500 })
  await phone.openAs('13800000001', '/pagesMember/index/index')
  await expect(phone.screen.locator('.member-sign')).toBeVisible()
  const calls = await phone.calls('/apps/creditSign/index/list')
  expect(new Set(calls.map(({ data }) => data.uid))).toEqual(new Set(['1']))
})

test.describe('a guest who opens a link for members sees its page after the login', () => {
  for (const [link, words] of [
    ['/pagesOrder/create?goods_id=1015&total=2', '立即支付'],
    ['/pagesOrder/comment/index?id=10160', '发布评价'],
    ['/pagesOrder/package/list?id=1009', '包裹1'],
    ['/pagesOrder/package/detail?package_id=1&order_id=1010', '复制'],
    ['/pagesOrder/refund/express?order_id=1033', '售后部'],
    ['/pagesMember/ranking/integral/index', '本周积分'],
    ['/pagesMember/memberInfo/index', 'UID'],
  ]) {
    test(link, async ({ phone, page }) => {
      await phone.open(link)
      await page.locator('.login-modal:visible').getByText('立即登录').click()
      await phone.logIn()
      await expect(phone.screen).toContainText(words)
    })
  }
})

test('a login succeeds although the calls after it fail, and although the shopper went back before its reply', async ({
  phone,
  page,
}) => {
  await phone.open('/pagesMember/balance/index')
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.order({ path: '/member/index/login', delay: 2000 })
  await phone.order({ path: '/member/index/user-info', status: 0, times: 2 })
  await phone.order({ path: '/member/index/get-member-status', status: 0, times: 2 })
  await phone.logIn()
  await page.goBack()
  await expect(phone.screen.getByText('账户余额（元）')).toBeVisible()
})

test('a login is not undone by a late reply to the guest', async ({ phone, page }) => {
  let isLoggedIn = () => {}
  const login = new Promise<void>((resolve) => (isLoggedIn = resolve))
  const check = '/member/index/get-login-status'
  const answerLate = async (route: Route) => {
    const response = await route.fetch()
    await login
    await route.fulfill({ response })
  }
  await page.route(`**/mall${check}`, answerLate, { times: 1 })
  await phone.open('/pagesLogin/index')
  await phone.logIn()
  await phone.isAt('/pages/index/index')
  isLoggedIn()
  await phone.answered(check)
  await phone.screen.getByText('我的', { exact: true }).click()
  await expect(phone.screen).toContainText('林小满')
})

test('a wrong password is refused, an SMS code logs in', async ({ phone }) => {
  await phone.open('/pagesLogin/index')
  await phone.logIn('13800000002', 'wrong2026')
  await expect(phone.page.locator('.shell-toast-box')).toBeVisible()
  await phone.isAt('/pagesLogin/index')

  await phone.screen.getByText('短信验证码登录').click()
  await phone.screen.getByLabel('请输入手机号').pressSequentially('+8613800000002')
  await phone.fill({ 请输入图形验证码: '2468' })
  await phone.screen.getByText('获取验证码').click()
  await phone.fill({ 请输入短信验证码: '123456' })
  await phone.submit()
  await phone.isAt('/pages/index/index')
})

test('a new member registers although the reply is lost, and logs in', async ({ phone }) => {
  const [mobile, password] = ['13900000009', 'abcd1234']
  await phone.open('/pagesLogin/index')
  await phone.screen.getByText('注册账号').click()
  await phone.isAt('/pagesLogin/register')
  await phone.fill({ 请输入手机号: mobile, 请输入图形验证码: '2468' })
  await phone.screen.getByText('获取验证码').click()
  await phone.fill({ 请输入短信验证码: '123456' })
  await phone.screen.getByText('已阅读并同意').click()
  await phone.submit()
  await phone.isAt('/pagesLogin/setPass')
  const passwords = phone.screen.locator('input:visible')
  await passwords.nth(0).fill(password)
  await passwords.nth(1).fill(password)
  await phone.order({ path: '/member/index/register', lost: true })
  await phone.submit()
  await expect(phone.page).not.toHaveURL(/setPass/)
  await phone.open('/pagesLogin/index')
  await phone.logIn(mobile, password)
  await phone.isAt('/pages/index/index')
})

test("the SMS code of a changed number isn't recorded with the page views", async ({ phone }) => {
  await phone.openAs('13800000002', '/pagesMember/bindTel/index')
  await phone.fill({ 请输入图形验证码: '2468' })
  await phone.screen.getByText('获取验证码').click()
  await phone.fill({ 请输入验证码: '123456' })
  await phone.submit()
  await phone.isAt('/pagesMember/bindTel/change')
  const views = async () => JSON.stringify(await phone.calls('/index/view-record'))
  await expect.poll(views).toContain('/pagesMember/bindTel/change')
  expect(await views()).not.toContain('old_code')
})

test('a WeChat account is merged with that of its number, although the reply is lost', async ({ phone, page }) => {
  await phone.open('/pagesLogin/index')
  await phone.screen.getByText('已阅读并同意').click()
  await phone.screen.getByText('使用微信账号快捷登录').click()
  await page.getByText('允许', { exact: true }).click()
  await phone.isAt('/pages/index/index')

  await phone.open('/pagesMember/bindTel/mobile')
  await phone.fill({ 请输入要绑定的手机号码: '13800000002', 请输入图形验证码: '2468' })
  await phone.screen.getByText('获取验证码').click()
  await phone.fill({ 请输入短信验证码: '123456' })
  await phone.submit()
  await phone.isAt('/pagesMember/bindTel/hadBound')
  await phone.order({ path: '/member/index/merge-member', lost: true })
  await phone.screen.getByText('使用此账号登录').first().click()
  await page.getByRole('button', { name: '确定', exact: true }).click()
  await expect(page.getByText('操作成功')).toBeVisible()
  expect(await phone.calls('/member/index/merge-member')).toHaveLength(1)
})

test('a double tap logs a member out once, with a new session', async ({ phone }) => {
  await phone.openAs('13800000001', '/pagesMember/setting/index')
  const session = () => phone.page.evaluate(() => localStorage.getItem('session-id'))
  const before = await session()
  await phone.screen.getByText('退出').dblclick()
  await phone.isAt('/pages/index/index')
  expect(await session()).not.toBe(before)
  await phone.screen.getByText('购物车').click()
  await expect(phone.page.locator('.login-modal:visible')).toBeVisible()
})

test('all tabs follow a login and a logout, and keep nothing of the former member', async ({ phone }) => {
  await phone.openAs('13800000001', '/pagesMember/balance/index')
  await expect(phone.screen).toContainText('账户余额')
  const tab = await phone.openTab('/pagesMember/setting/index')
  await tab.screen.getByText('退出').click()
  await phone.isAt('/pages/index/index')
  await phone.open('/pagesMember/balance/index')
  await expect(phone.page.locator('.login-modal:visible')).toBeVisible()

  await tab.isAt('/pages/index/index')
  await tab.open('/pagesLogin/index')
  await tab.logIn('13800000002')
  await tab.isAt('/pages/index/index')
  await expect(phone.screen).toContainText('账户余额')
  const kept = () => phone.page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]))
  await expect.poll(kept).toContain('13800000002')
  expect(await kept()).not.toContain('13800000001')
})

test('after a session has ended, only the same member finds his open pages again', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesOrder/comment/index?id=10160')
  const end = async () => {
    await phone.screen.getByRole('textbox').fill('茶很香，下次再来')
    await phone.order({ path: '/order/comment/write-comment', error: 211223 })
    await phone.screen.getByText('发布评价').click()
  }
  const request = page.locator('.login-modal:visible')
  await end()
  await request.getByText('立即登录').click()
  await phone.isAt('/pagesLogin/index')
  await phone.order({ path: '/member/index/get-login-status', status: 0, times: 2 })
  await phone.logIn('13800000001')
  await phone.isAt('/pagesOrder/comment/index')
  await expect(phone.screen.getByRole('textbox')).toHaveValue('茶很香，下次再来')

  await end()
  await request.getByText('暂不登录').click()
  await phone.isAt('/pages/index/index')
  await phone.open('/pagesOrder/comment/index?id=10160')
  await request.getByText('立即登录').click()
  await phone.logIn('13800000002')
  await phone.isAt('/pagesOrder/comment/index')
  expect(await page.content()).not.toContain('茶很香')
})

test('what a member confirms after his session has ended is done once he has logged in', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesOrder/list')
  const order = phone.screen.locator('.order-card', { hasText: '现烤芝士蛋糕' })
  await order.locator('header').click()
  await phone.isAt('/pagesOrder/detail')
  const list = '/order/list/all'
  await phone.order({ path: list, error: 211223, delay: 1000 })
  const ended = phone.answered(list)
  await page.goBack()
  await order.getByRole('button', { name: '确认收货' }).click()
  await ended
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
  // By then a loading note would lie over the login.
  await page.waitForTimeout(500)
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.logIn('13800000001')
  await phone.isAt('/pagesOrder/list')
  await expect(order).toContainText('已完成')
})

test('what waits for the login of a member whose session has ended tells him there that it is done', async ({
  phone,
  page,
}) => {
  const used = '/apps/verify/verify/index/confirm-verify'
  // A counting card: another tap would use it once more.
  await phone.openAs('13800000001', '/pagesWriteOff/goods/index?qrcode=88021947')
  await phone.order({ path: '/apps/verify/verify/index/log', error: 211223 })
  await phone.screen.getByRole('button', { name: '确认核销' }).click()
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  // He has logged in on another phone, too.
  await phone.order({ path: '/member/index/get-login-status', data: { success: 0 } })
  await phone.logIn('13800000001')
  await expect(page.getByText('登录已失效，请重新登录')).toBeVisible()
  await phone.submit()
  await expect(phone.screen.getByText('核销成功')).toBeVisible()
  expect(await phone.calls(used)).toHaveLength(1)
})

test.describe('a shop that audits its members', () => {
  test.beforeEach(({ page }) =>
    page.route('**/mall/index/get-set', async (route) => {
      const answer = await route.fetch()
      const settings = (await answer.json()) as { plugins: object }
      const plugins = { ...settings.plugins, memberAudit: '1' }
      await route.fulfill({ json: { ...settings, plugins, member_audit_status: '1' } })
    }),
  )

  test('shows a rejected one the result', async ({ phone }) => {
    await phone.open('/')
    await phone.isAt('/pagesMemberAudit/index')
    await phone.submit()
    await phone.logIn('13800000004')
    await phone.isAt('/pagesMemberAudit/audit')
    await expect(phone.screen).toContainText('审核暂未通过')
  })

  test('lets guests log in, although it refuses them its menu', async ({ phone, page }) => {
    await phone.order({ path: '/apps/diypage/menu/get', error: 211305, times: 9 })
    await phone.open('/')
    await phone.submit()
    await phone.isAt('/pagesLogin/index')
    await page.waitForTimeout(2000)
    await phone.isAt('/pagesLogin/index')
  })
})
