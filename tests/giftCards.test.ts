import { expect, test } from './phone'

const giver = '13800000001'
const friend = '13800000002'
const api = '/apps/giftCard'
const offer = '/pagesGiftCard/convert/detail'

test('a card is bought, given by a link, received by a friend who logs in, spent and refunded', async ({
  phone,
  page,
}) => {
  await phone.openAs(giver, '/pagesGiftCard/center/index')
  await phone.screen.getByText('生日礼品卡').click()
  await phone.screen.getByRole('button', { name: '卡面2' }).click()
  await phone.screen.getByRole('radio', { name: '388' }).click()
  await phone.screen.getByText('立即支付').dblclick()
  await page.getByText('余额支付').dblclick()
  await page.getByRole('button', { name: '确定', exact: true }).dblclick()
  await phone.isAt('/pagesGiftCard/my/detail')
  await expect(phone.screen.getByText('¥388.00')).toBeVisible()
  expect(await phone.calls(`${api}/center/pay`)).toHaveLength(1)

  // Cards are sent as a link by the shop's mini program, so the test makes its call.
  const id = new URL(page.url()).searchParams.get('id') ?? ''
  const session = await page.evaluate(() => localStorage.getItem('session-id') ?? '')
  const shared = await page.request.post(`/mall${api}/my/share`, {
    headers: { 'session-id': session, 'shop-id': '1' },
    form: { id, type: '2', content: '生日快乐' },
  })
  const { share_id, url_share_secret } = ((await shared.json()) as { data: Record<string, string> }).data
  const link = `${offer}?status=share&share_id=${share_id}&url_share_secret=${url_share_secret}`

  const other = await phone.friend(link)
  const tap = (text: string | RegExp) => other.screen.getByText(text).first().click()
  await other.page.getByRole('dialog').getByText('立即登录').click()
  await other.logIn(friend)
  await expect(other.screen.getByText('生日快乐')).toBeVisible()
  await other.screen.getByText('立即绑定').dblclick()
  await other.isAt('/pagesGiftCard/my/index')
  expect(await phone.calls(`${api}/active/share-receive`)).toHaveLength(1)
  await tap('生日礼品卡')
  await tap('自己使用')
  await other.page.getByRole('button', { name: '确定', exact: true }).click()
  await expect(other.screen.getByText('使用记录')).toBeVisible()
  const card = other.page.url()

  await page.reload()
  await expect(phone.screen.getByAltText('已赠送')).toBeVisible()
  await phone.open(link)
  await expect(phone.screen.getByText('该礼品卡已被领取')).toBeVisible()

  await other.open('/pagesOrder/create?goods_id=1021&option_id=0&total=1&type=0')
  await tap('选择礼品卡')
  await other.page.getByRole('button', { name: /生日礼品卡/ }).click()
  await expect(other.screen.getByText('-￥44.10').first()).toBeVisible()
  await tap('立即支付')
  await tap('订单详情')
  await other.isAt('/pagesOrder/detail')
  const order = other.page.url()
  await other.open(card)
  await expect(other.screen.getByText('¥343.90')).toBeVisible()

  await other.open(order)
  await tap('申请售后')
  await tap('仅退款')
  await other.screen.getByPlaceholder('请输入').fill('拍错了')
  await tap('提交申请')
  await expect(other.screen.getByText('发起申请')).toBeVisible()
  await phone.shop('approve', new URL(order).searchParams.get('order_id') ?? '', 1)
  await other.open(card)
  await expect(other.screen.getByText('¥388.00')).toBeVisible()
  await tap('使用记录')
  await expect(other.screen.getByText('退款')).toBeVisible()
})

test('a friend receives a gift card by its number and password', async ({ phone, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await phone.openAs(giver, '/pagesGiftCard/my/detail?id=2')
  await phone.screen.getByText('送给朋友').click()
  await page.getByPlaceholder('我亲爱的朋友').fill('一路顺风')
  await page.getByText('分享卡密给TA').click()
  await page.getByText('复制分享').click()
  await expect(phone.screen.getByText('重新赠送')).toBeVisible()
  const [card_no, account_secret, blessing] = (await page.evaluate(() => navigator.clipboard.readText()))
    .split('\n')
    .map((line) => line.split('：')[1])
  expect(blessing).toBe('一路顺风')

  const other = await phone.friend('/')
  await other.openAs(friend, '/pagesGiftCard/convert/index')
  await other.submit()
  await expect(other.screen.getByText('请输入密码')).toBeVisible()
  await other.fill({ 请输入卡号: card_no, 请输入密码: '000000' })
  await other.submit()
  await expect(other.page.getByText('卡号或密码错误')).toBeVisible()
  await other.fill({ 请输入密码: account_secret })
  await other.submit()
  await expect(other.screen.getByText('一路顺风')).toBeVisible()

  // The card is bound, although the reply is lost.
  await phone.order({ path: `${api}/active/account-active-receive`, lost: true })
  await other.submit()
  await other.isAt('/pagesGiftCard/my/index')
  expect(await phone.calls(`${api}/active/account-active-receive`)).toHaveLength(1)
})

test('gift cards are bought once, although replies are lost', async ({ phone, page }) => {
  await phone.openAs(giver, '/pagesGiftCard/center/detail?id=2')
  // The reply is lost, and the app is closed before it can ask the mall for the outcome.
  await phone.order({ path: `${api}/center/pay`, lost: true })
  await page.route(`**${api}/center/check-pay`, (route) => route.abort())
  await phone.screen.getByText('立即支付').click()
  await page.getByText('余额支付').click()
  await page.getByRole('button', { name: '确定', exact: true }).click()
  await expect(page.getByText('正在确认结果')).toBeVisible()
  await page.unroute(`**${api}/center/check-pay`)
  await page.reload()
  await phone.isAt('/pagesGiftCard/my/detail')
  expect(await phone.calls(`${api}/center/pay`)).toHaveLength(1)

  // A free card is bought with the order itself.
  await phone.open('/pagesGiftCard/center/detail?id=7')
  await phone.order({ path: `${api}/center/submit`, lost: true })
  await phone.screen.getByText('立即支付').click()
  await phone.isAt('/pagesGiftCard/my/detail')
  await expect(phone.screen.getByText('¥300.00')).toBeVisible()
  await phone.open('/pagesGiftCard/my/index')
  await expect(phone.screen.getByText('待激活(3)')).toBeVisible()
})

test('scanning a printed code receives its gift card, and other codes are refused', async ({ phone, page }) => {
  await phone.openAs(friend, '/pagesGiftCard/convert/index')
  const scan = async (text: string) => {
    await phone.screen.getByText('扫码激活').click()
    await page.getByPlaceholder('二维码内容').fill(text)
    await page.getByRole('button', { name: '确定' }).click()
  }
  await scan('https://mall.test/?goods_id=1')
  await expect(page.getByText('无效二维码')).toBeVisible()
  await scan('https://mall.test/?card_no=GC68015814&status=scan&url_share_secret=201954')
  await phone.isAt(offer)
  await phone.submit()
  await phone.isAt('/pagesGiftCard/my/index')
  await expect(phone.screen.getByText('生日礼品卡')).toBeVisible()
})

test('a buyer who opens another page before he can pay is asked to when he comes back', async ({ phone, page }) => {
  await phone.openAs(giver, '/pagesGiftCard/center/detail?id=1')
  const order = { order_id: 1, pay_price: '95.00', pay_type: { balance: { enable: 1 } } }
  await phone.order({ path: `${api}/center/submit`, error: 0, data: order, delay: 2000 })
  const late = phone.answered(`${api}/center/submit`)
  await phone.screen.getByText('立即支付').click()
  await phone.screen.getByText('适用商品').click()
  await phone.isAt('/pagesGoods/goodList/index')
  await late
  await expect(page.getByText('确定用余额支付吗？')).toBeHidden()
  await page.goBack()
  await expect(page.getByText('确定用余额支付吗？')).toBeVisible()
})

test('a buyer who closed the ways to pay while his payment was being prepared can pay after all', async ({
  phone,
  page,
}) => {
  await phone.openAs(giver, '/pagesGiftCard/center/detail?id=1')
  await phone.order({ path: `${api}/center/pay`, delay: 1000 })
  const late = phone.answered(`${api}/center/pay`)
  await phone.screen.getByText('立即支付').click()
  await page.getByText('微信支付').click()
  await page.goBack()
  await late
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('微信支付')).toBeVisible()
})
