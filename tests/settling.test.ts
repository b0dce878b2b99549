import type { Locator } from '@playwright/test'
import { expect, test, type Phone } from './phone'

// The mall of several merchants.
test.use({ extraHTTPHeaders: { 'shop-id': '2' } })

const entry = '/pagesMerchant/join/index/index'
const plans = '/pagesMerchant/join/step2/index'

test('a merchant whose payment fails comes back, pays once, and has a shop', async ({ phone, page }) => {
  await phone.openAs('13800000001', `${entry}?invite_code=2`)
  const { screen } = phone
  await phone.submit()
  await expect(screen.getByLabel('入驻邀请码')).toHaveValue('2')
  await expect(screen.locator('.long-btn')).toBeDisabled()

  await phone.fill({ 店铺名称: '小满的店', 联系电话: '138 0000 0001' })
  await screen.getByPlaceholder('请输入图形验证码').fill('2468')
  const chooseLogo = async (button: Locator, file: string) => {
    const chooser = page.waitForEvent('filechooser')
    await button.click()
    await page.getByText('从相册选择').click()
    await (await chooser).setFiles(`src/static/images/merchant/${file}.png`)
  }
  await chooseLogo(screen.getByText('添加图片'), 'cart')
  const shownLogo = screen.getByAltText('店铺logo')
  await expect(shownLogo).toBeVisible()
  await screen.getByText('选择主营类目').click()
  // `force`, as the sliders for keyboards lie over the wheels.
  await page.getByText('美妆个护').click({ force: true })
  await page.getByText('彩妆').click({ force: true })
  await page.getByRole('button', { name: '确定' }).click()
  await expect(screen.getByText('美妆个护 彩妆')).toBeVisible()
  await screen.getByText('获取验证码').click()
  await expect(screen.getByRole('button', { name: /^\d+s$/ })).toBeVisible()
  await screen.getByPlaceholder('请输入验证码').fill('123456')
  await screen.getByText('我已阅读并同意平台').click()
  // While another logo is uploaded, the form can't be sent with the former one.
  await expect(screen.locator('.long-btn')).toBeEnabled()
  await phone.order({ path: '/utility/attachment/upload', delay: 1500 })
  await chooseLogo(screen.locator('.shop-logo'), 'top')
  await expect(screen.locator('.long-btn')).toBeDisabled()
  // The mall has the application, although its reply is lost.
  await phone.order({ path: '/apps/merchant/settled/index/submit', lost: true })
  await phone.submit()
  await phone.isAt(plans)
  expect(await phone.calls('/apps/merchant/settled/index/submit')).toHaveLength(1)

  await screen.getByRole('button', { name: '立即开通' }).last().click()
  await page.getByRole('button', { name: '微信支付' }).click()
  await page.getByRole('button', { name: '模拟支付失败' }).click()
  await page.getByRole('dialog', { name: '选择支付方式' }).getByRole('button', { name: '关闭' }).click()
  await expect.poll(() => phone.calls('/apps/merchant/settled/order/cancel')).toHaveLength(1)

  await phone.open(entry)
  await phone.submit()
  await phone.isAt(plans)
  await phone.order({ path: '/apps/merchant/settled/order/pay', lost: true })
  await screen.getByRole('button', { name: '立即开通' }).last().click()
  await page.getByRole('button', { name: '余额支付' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await phone.isAt('/pagesMerchant/join/step4/index')
  await screen.getByRole('button', { name: '进入卖家中心' }).click()
  await expect(page.getByAltText('请使用小程序端跳转第三方App')).toBeVisible()

  await phone.open('/pagesMember/detail/index?page=balance')
  await expect(screen.getByText('-99元')).toHaveCount(1)
  await phone.open('/pagesMerchant/list/index?keywords=小满')
  await expect(screen.getByText('小满的店')).toBeVisible()
  await phone.open(entry)
  await expect(screen.getByText('三步完成入驻')).toBeVisible()
  await expect(screen.locator('.long-btn')).toBeHidden()
})

/** Applies without the form, which the test above fills in. */
const apply = async ({ page }: Phone) => {
  const session = await page.evaluate(() => localStorage.getItem('session-id') ?? '')
  await page.request.post('/mall/apps/merchant/settled/index/submit', {
    headers: { 'session-id': session },
    form: { name: '小五的店', industry_1: 4, mobile: '13800000005', sms_verify_code: '123456' },
  })
}

test('an app that was closed during the payment of the fee opens on the page of the new shop', async ({
  phone,
  page,
}) => {
  await phone.openAs('13800000001', entry)
  await apply(phone)
  await phone.submit()
  await phone.order({ path: '/apps/merchant/settled/order/pay', delay: 3000 })
  await phone.screen.getByRole('button', { name: '立即开通' }).last().click()
  await page.getByRole('button', { name: '余额支付' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await expect.poll(() => phone.calls('/apps/merchant/settled/order/pay')).toHaveLength(1)
  await page.reload()
  await phone.isAt('/pagesMerchant/join/step4/index')
})

test('three friends help a merchant to a shop without a fee', async ({ phone, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await phone.openAs('13800000005', entry)
  const { screen } = phone
  await apply(phone)
  await phone.submit()
  await phone.isAt(plans)
  await screen.getByRole('button', { name: '开店助力' }).last().click()
  await screen.getByRole('button', { name: '邀请好友助力' }).click()
  await page.getByRole('button', { name: '复制链接' }).click()
  const link = await page.evaluate(() => navigator.clipboard.readText())
  // The share button in the bar shares the same link.
  await screen.getByRole('button', { name: '分享', exact: true }).click()
  await expect(page.locator('.share-sheet-link')).toHaveText(link)

  // The first friend may help without seeing the campaign.
  await phone.order({ path: '/apps/merchant/settled/power/detail', error: 1 })
  for (const mobile of ['13800000001', '13800000002', '13800000003']) {
    // The friend is a guest until he wants to help.
    const friend = await phone.friend(link)
    await friend.page.getByRole('button', { name: '助力一下' }).click()
    await friend.page.getByRole('button', { name: '立即登录' }).click()
    await friend.logIn(mobile)
    await friend.page.getByRole('button', { name: '助力一下' }).click()
    await expect(friend.page.getByText('助力成功')).toBeVisible()
    await friend.page.context().close()
  }

  await phone.open(entry)
  await phone.submit()
  await expect(screen.getByText('3/3人')).toBeVisible()
  await phone.order({ path: '/apps/merchant/settled/power/create-shop', lost: true })
  await screen.getByRole('button', { name: '入驻成功，前往店铺' }).click()
  await expect(page.getByAltText('请使用小程序端跳转第三方App')).toBeVisible()
  const help = page.url()

  // The shop is his from now on, also for an app that knows nothing of it yet.
  await page.evaluate(() => sessionStorage.clear())
  await page.goto(help)
  await screen.getByRole('button', { name: '入驻成功，前往店铺' }).click()
  await expect(page.getByAltText('请使用小程序端跳转第三方App')).toBeVisible()
  expect(await phone.calls('/apps/merchant/settled/power/create-shop')).toHaveLength(1)
})

test('a member withdraws his reward for bringing merchants, once', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMerchant/commission/index/index')
  const { screen } = phone
  await screen.getByRole('button', { name: '去提现' }).click()
  await screen.getByText('请选择提现方式').click()
  await page.getByRole('button', { name: '支付宝' }).click()
  await phone.fill({ 姓名: '林小满', 支付宝账号: '13800000001', 确认账号: '13800000002' })
  await phone.submit()
  await expect(page.getByText('支付宝账号和确认账号不一致')).toBeVisible()
  await phone.fill({ 确认账号: '13800000001' })
  await phone.order({ path: '/apps/merchant/commission/withdraw/submit', lost: true })
  await phone.submit()
  await phone.isAt('/pagesMerchant/commission/index/index')
  await expect(screen.getByText('0.00')).toBeVisible()
  await screen.getByRole('button', { name: '提现记录' }).click()
  await expect(screen.getByRole('listitem').first()).toContainText(/提现到支付宝.*提现中.*￥320\.00/)
  expect(await phone.calls('/apps/merchant/commission/withdraw/submit')).toHaveLength(1)
})
