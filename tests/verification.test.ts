import { expect, test } from './phone'

const verifier = '13800000001'
const confirmation = '/apps/verify/verify/index/confirm-verify'

/** The pick-up code of an order. */
const codeOf = (order: number) => String(10_000_000 + ((70_000_000 + order * 7919) % 90_000_000))

test('an invited member logs in, becomes a verifier, and confirms a pick-up', async ({ phone }) => {
  await phone.openAs('13800000001', '/pagesOrder/detail?order_id=1012')
  const code = await phone.screen.locator('.voucher-code b').innerText()

  const friend = await phone.friend(`/pagesVerify/apply/index?uid=1&flag=link&time=${Date.now()}`)
  await friend.screen.getByRole('button', { name: '请登录以绑定核销员身份' }).click()
  await friend.logIn('13800000003')
  await friend.screen.getByRole('button', { name: '立即绑定' }).click()
  await expect(friend.screen.getByText('您已经成功绑定核销员')).toBeVisible()

  await friend.open(`/pagesWriteOff/goods/index?qrcode=${code}`)
  await expect(friend.screen.getByText('散养土鸡蛋 仅自提')).toBeVisible()
  await friend.screen.getByRole('button', { name: '确认核销' }).dblclick()
  await expect(friend.screen.getByText('核销成功')).toBeVisible()
  expect(await phone.calls(confirmation)).toHaveLength(1)

  // The buyer's page notices it by itself.
  await expect(phone.screen.getByRole('heading', { name: '已完成' })).toBeVisible()
  await friend.screen.getByRole('button', { name: '完成' }).click()
  await expect(friend.title).toHaveText('核销记录')
  await expect(friend.screen.getByText('阿宁的厨房')).toBeVisible()
})

test('a guest who scans the code of a buyer logs in, and then sees the order', async ({ phone }) => {
  await phone.open(`/pagesWriteOff/goods/index?qrcode=${codeOf(1012)}`)
  await phone.page.getByRole('dialog').getByText('立即登录').click()
  await phone.logIn(verifier)
  await expect(phone.screen.getByText('散养土鸡蛋 仅自提')).toBeVisible()
})

test('the code of a paid order also shows if the page is opened anew, and the settings come late', async ({
  phone,
}) => {
  await phone.openAs(verifier, '/')
  await phone.order({ path: '/index/get-set', delay: 1000 })
  await phone.open('/pagesOrder/paySuccess?id=1012&dispatch_type=20&type=0')
  await expect(phone.page.getByText('自提凭证')).toBeVisible()
})

test('each use of a counting card counts once, also when a reply is lost', async ({ phone }) => {
  await phone.openAs(verifier, '/pagesWriteOff/goods/write')
  const confirm = phone.screen.getByRole('button', { name: '确认核销' })
  const uses = phone.screen.locator('.write-off-uses')
  for (const figure of codeOf(1013)) await phone.screen.locator('.keypad').getByText(figure, { exact: true }).click()
  await phone.screen.getByRole('button', { name: '确认' }).click()
  for (const left of [8, 7, 6]) {
    await expect(uses).toContainText(`剩余可核销次数${left}`)
    if (left === 6) {
      await uses.getByLabel('增加').click()
      await phone.order({ path: confirmation, lost: true })
    }
    await confirm.click()
    await expect(phone.screen.getByText('核销成功')).toBeVisible()
    await phone.screen.getByRole('button', { name: '完成' }).click()
  }
  await expect(uses).toContainText('剩余可核销次数4')
  expect(await phone.calls(confirmation)).toHaveLength(3)

  await uses.getByLabel('数量').tap()
  await phone.page.keyboard.type('9')
  // The tap only corrects the typed number, as nobody has seen the corrected one yet.
  await confirm.tap()
  await expect(phone.page.getByText('已达最大核销次数')).toBeVisible()
  expect(await phone.calls(confirmation)).toHaveLength(3)
  await confirm.click()
  await phone.screen.getByRole('button', { name: '完成' }).click()
  await expect(phone.screen.getByText('本次核销数量')).toBeVisible()
})

test('of two codes entered one after the other, the last one counts', async ({ phone }) => {
  const lookUp = '/apps/verify/verify/index/get-detail-by-code'
  await phone.openAs(verifier, '/pagesWriteOff/goods/write')
  const field = phone.screen.getByLabel('核销码')
  await phone.order({ path: lookUp, delay: 2000 })
  const late = phone.answered(lookUp)
  for (const order of [1012, 1013]) {
    await field.fill(codeOf(order))
    await field.press('Enter')
  }
  await expect(phone.screen.getByText('瑜伽团课10次卡')).toBeVisible()
  await late
  await expect(phone.screen.getByText('瑜伽团课10次卡')).toBeVisible()
})

test('the verifier is told why a pick-up is refused', async ({ phone, page }) => {
  await phone.openAs(verifier, '/pagesWriteOff/goods/index')
  const enter = async (code: string) => {
    await phone.screen.getByText('核销码核销').click()
    await phone.screen.getByLabel('核销码').fill(code)
    await phone.screen.getByLabel('核销码').press('Enter')
  }
  await enter('1234567')
  await expect(page.getByText('请核对核销码并重新输入')).toBeVisible()
  await phone.screen.getByLabel('核销码').fill('12345678')
  await phone.screen.getByLabel('核销码').press('Enter')
  await expect(page.getByText('核销码不存在')).toBeVisible()
  await phone.isAt('/pagesWriteOff/goods/index')

  await enter(codeOf(1027))
  await expect(page.getByRole('dialog')).toContainText('当前账号无权限核销')
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
  await expect(phone.screen.getByRole('button', { name: '确认核销' })).toBeDisabled()

  await phone.open(`/pagesWriteOff/goods/index?qrcode=${codeOf(1012)}`)
  await phone.order({ path: confirmation, error: 510104, message: '核销码已失效' })
  await phone.screen.getByRole('button', { name: '确认核销' }).click()
  await expect(page.getByText('核销码已失效')).toBeVisible()
  await phone.isAt('/pagesWriteOff/order/list')
  await phone.open(`/pagesWriteOff/goods/index?qrcode=${codeOf(1018)}`)
  await expect(page.getByText('核销码不存在')).toBeVisible()
})

test('a guest who declines the login can still log in on the page of a record, and then sees the record', async ({
  phone,
}) => {
  await phone.open('/pagesWriteOff/goods/recordDetail?id=1012&log_id=0&code_id=1012')
  await phone.page.getByText('暂不登录').click()
  await phone.screen.getByText('立即登录').click()
  await phone.page.getByRole('dialog').getByText('立即登录').click()
  await phone.logIn(verifier)
  await expect(phone.screen.getByText('散养土鸡蛋 仅自提')).toBeVisible()
})
