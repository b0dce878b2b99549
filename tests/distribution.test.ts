import { expect, test } from './phone'

const distributor = '13800000001'
const newcomer = '13800000005'
const centre = '/pagesCommission/index/index'
const application = '/pagesCommission/apply/index'

test('a distributor earns a tenth of what a friend buys through his link, and can withdraw it once the order is completed', async ({
  phone,
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await phone.openAs(distributor, centre)
  await page.getByText('我知道了').click()
  /** In cents: the commission that he can withdraw, and the one that waits for settlement. */
  const money = async () => {
    const amounts = await phone.screen.locator('.distributor-money b').allInnerTexts()
    return amounts.slice(0, 2).map((amount) => Math.round(100 * Number(amount)))
  }
  const [ready, waiting] = await money()

  await phone.open('/pagesGoods/detail/index?goods_id=1015')
  await phone.screen.getByText('分享', { exact: true }).click()
  await page.getByRole('button', { name: '复制链接' }).click()
  await expect(page.getByText('复制成功')).toBeVisible()
  const asked = () => phone.calls('/goods/detail/get-detail')
  const before = await asked()
  const friend = await phone.friend(await page.evaluate(() => navigator.clipboard.readText()))

  await friend.screen.getByText('立即购买').click()
  // Asked for once, while the app was still loading, and with the inviter.
  expect((await asked()).slice(before.length)).toMatchObject([{ headers: { 'inviter-id': expect.any(String) } }])
  await friend.page.getByRole('dialog').getByText('立即登录').click()
  await friend.logIn(newcomer)
  await friend.screen.getByText('立即购买').click()
  await friend.screen.getByText('请选择收货地址').click()
  await friend.screen.getByText('新建收货地址').click()
  await friend.fill({ 智能填写: '小五 13800000005 浙江省杭州市西湖区文三路478号' })
  await friend.screen.getByText('提交').click()
  await friend.submit()
  await friend.screen.getByText('立即支付').click()
  await friend.page.getByText('微信支付').click()
  await friend.page.getByRole('button', { name: '确认支付' }).click()
  await friend.isAt('/pagesOrder/paySuccess')

  const [{ data }] = await phone.calls('/pay/index/pay')
  await phone.open(centre)
  await page.getByText('我知道了').click()
  await expect.poll(money).toEqual([ready, waiting + 1580])
  await phone.shop('ship', data.order_id)
  await friend.open(`/pagesOrder/detail?order_id=${data.order_id}`)
  await friend.screen.getByRole('button', { name: '确认收货' }).click()
  await friend.page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
  await expect(friend.screen.getByRole('heading', { name: '已完成' })).toBeVisible()
  await friend.page.context().close()

  // The figures are loaded again when one comes back from another page.
  await phone.screen.getByText('等级说明').click()
  await phone.isAt('/pagesCommission/level')
  await page.goBack()
  await expect.poll(money).toEqual([ready + 1580, waiting])
})

test('a refused applicant applies again, and a new distributor is congratulated once', async ({ phone, page }) => {
  const fill = async () => {
    await phone.screen.getByRole('group', { name: '姓名' }).getByRole('textbox').fill('小五')
    await phone.screen.getByRole('group', { name: '手机号' }).getByRole('textbox').fill(newcomer)
    await phone.screen.getByRole('group', { name: '微信号' }).getByRole('textbox').fill('xiaowu')
    await phone.screen.getByText('朋友圈').click()
    await phone.screen.getByRole('checkbox', { name: '我已阅读并了解了' }).click()
  }
  const send = async () => {
    await phone.screen.getByText('申请成为分销商').dblclick()
    await expect(phone.screen.getByText('请耐心等待审核')).toBeVisible()
  }
  await phone.openAs(newcomer, '/pagesMember/index/index')
  await phone.screen.getByText('分销中心').click()
  await phone.isAt(application)
  // No application is sent unless its form was saved.
  await phone.order({ path: '/apps/form/page/submit', error: 1, message: '表单保存失败' })
  await fill()
  await phone.screen.getByText('申请成为分销商').click()
  await expect(page.getByText('表单保存失败')).toBeVisible()
  expect(await phone.calls('/apps/commission/register/submit')).toHaveLength(0)
  // The application is refused after the form was saved.
  await phone.order({ path: '/apps/commission/register/submit', error: 1, message: '请稍后再试' })
  await phone.screen.getByText('申请成为分销商').click()
  await expect(page.getByText('请稍后再试')).toBeVisible()
  // The reply is lost although the mall has the application: the app must not send a second one.
  await phone.order({ path: '/apps/commission/register/submit', lost: true })
  await send()
  expect(await phone.calls('/apps/commission/register/submit')).toHaveLength(2)
  expect(await phone.calls('/apps/form/page/submit')).toHaveLength(2)
  await page.goBack()
  await phone.isAt('/pagesMember/index/index')

  await phone.shop('distributor', 5, 'no')
  await phone.screen.getByText('分销中心').click()
  await phone.screen.getByText('重新申请').click()
  await fill()
  await send()
  await phone.shop('distributor', 5, 'yes')
  await phone.open(centre)
  await expect(phone.screen.getByText('恭喜您已经通过审核')).toBeVisible()
  await phone.screen.getByText('进入分销中心').click()
  await phone.isAt(centre)
  await expect(phone.screen.getByText('推广二维码')).toBeVisible()
  await phone.open(application)
  await phone.isAt(centre)
})

test("a member who opens a distributor's page gets to the application, and can go back from there", async ({ phone, page }) => {
  await phone.openAs(newcomer, '/pagesMember/index/index')
  await phone.open('/pagesCommission/level')
  await phone.isAt(application)
  await page.goBack()
  await phone.isAt('/pagesMember/index/index')
})

test('an application has what is on screen, also on phones on which a tap on a button leaves the cursor in its field', async ({
  phone,
  page,
}) => {
  await page.addInitScript(() =>
    document.addEventListener(
      'mousedown',
      (event) => (event.target as Element).closest('input') || event.preventDefault(),
      true,
    ),
  )
  await phone.openAs('13800000005', '/pagesCommission/apply/index')
  const { screen } = phone
  const field = (name: string) => screen.getByRole('group', { name }).getByRole('textbox')
  await field('微信号').fill('xiaowu')
  await screen.getByText('朋友圈').click()
  await screen.getByRole('checkbox', { name: '我已阅读并了解了' }).click()
  await field('姓名').fill('小五')
  await field('手机号').fill('13800000005')
  await screen.getByText('申请成为分销商').click()
  await expect(screen.getByText('请耐心等待审核')).toBeVisible()
})

test('of two quick taps on the levels the last one counts', async ({ phone, page }) => {
  await phone.openAs(distributor, '/pagesCommission/level')
  const levels = phone.screen.locator('.medal-strip > button')
  await levels.nth(3).dispatchEvent('click')
  await page.waitForTimeout(200)
  await levels.nth(0).dispatchEvent('click')
  await page.waitForTimeout(1000)
  await expect(levels.nth(0)).toHaveAttribute('aria-current', 'true')
})

test('a distribution centre whose design failed to load can be loaded again', async ({ phone, page }) => {
  await phone.openAs(distributor, '/')
  await expect(phone.screen.getByText('限时秒杀').first()).toBeVisible()
  const designs = '**/apps/diypage/page/get*'
  await page.route(designs, (route) => route.abort())
  await phone.open(centre)
  await page.getByText('我知道了').click()
  // A second after it was opened, the page asks for its design again by itself.
  await page.evaluate(() => new Promise((end) => setTimeout(end, 2000)))
  await page.unroute(designs)
  await phone.screen.getByRole('button', { name: '重试' }).click()
  await expect(phone.screen.getByText('推广二维码')).toBeVisible()
})
