import { expect, test } from './phone'

test('a distributor sees the orders by which he earns, by status', async ({ phone }) => {
  await phone.openAs('13800000001', '/pagesCommission/order/list')
  const { screen } = phone
  const order = screen.getByRole('article').first()
  await expect(order).toContainText(/待付款.*预计佣金：\+59\.90元/)
  await order.getByRole('button', { name: '查看更多信息' }).click()
  await expect(order).toContainText(/分销等级：1级/)

  await screen.getByRole('tab', { name: '已付款' }).click()
  await expect(order).toContainText(/待发货.*\+119\.80元/)
  // Only the order in the other tab was unfolded.
  await expect(order).not.toContainText('分销等级')
  await screen.getByRole('tab', { name: '已完成' }).click()
  await expect(order).toContainText('已完成')
})

test('a withdrawal of commission whose reply is lost is made once, and all pages show the new sum', async ({
  phone,
  page,
}) => {
  await phone.openAs('13800000001', '/pagesCommission/statistics')
  const { screen } = phone
  await expect(screen).toContainText('可提现佣金(元）：376.44')
  await screen.getByRole('button', { name: '申请提现' }).click()
  await screen.getByRole('textbox').fill('1000')
  await expect(screen.getByRole('textbox')).toHaveValue('376.44')
  await screen.getByRole('textbox').fill('92.449')
  await phone.submit()
  await expect(page.getByRole('status').getByText('请选择提现方式')).toBeVisible()
  await screen.getByText('请选择提现方式').click()
  await page.getByRole('button', { name: '支付宝' }).click()
  await expect(screen.getByText('林小满')).toBeVisible()

  await phone.order({ path: '/apps/commission/apply/submit', lost: true })
  await phone.submit()
  await screen.locator('.long-btn').click({ force: true })
  await phone.isAt('/pagesCommission/statistics')
  await expect(screen).toContainText(/可提现佣金\(元）：284\.00.*待审核佣金92\.44元/)
  // The first call asked for the ways of payout.
  const [, request, ...more] = await phone.calls('/apps/commission/apply/submit')
  expect(request.data).toEqual({ type: '30', price: '92.44', realname: '林小满', alipay: '13800000001' })
  expect(more).toEqual([])

  await phone.open('/pagesCommission/withdraw/list')
  await screen.getByRole('tab', { name: '待审核' }).click()
  const record = screen.getByRole('listitem')
  await record.getByRole('button').click()
  await expect(record).toContainText(/提现到支付宝账户.*待审核.*申请佣金92\.44元.*实际金额92\.44元/)
})

test('a withdrawal that is accepted after its page was left changes the sums on screen', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesCommission/statistics')
  const { screen } = phone
  await screen.getByRole('button', { name: '申请提现' }).click()
  await screen.getByText('请选择提现方式').click()
  await page.getByRole('button', { name: '余额' }).click()
  await screen.getByRole('textbox').fill('20')
  await phone.order({ path: '/apps/commission/apply/submit', delay: 1500 })
  await phone.submit()
  await expect.poll(() => phone.calls('/apps/commission/apply/submit')).toHaveLength(1)
  await page.goBack()
  await expect(screen).toContainText('可提现佣金(元）：376.44')
  await expect(screen).toContainText(/可提现佣金\(元）：356\.44.*待审核佣金20\.00元/)
})

test('a distributor who has reached a stage is congratulated until he has its award', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesPerformanceAward/activity')
  const { screen } = phone
  const open = () => screen.getByRole('button', { name: /三阶挑战.*您已达成2阶奖励/ }).click()
  const congratulation = page.getByRole('dialog').getByRole('button', { name: '我知道了' })
  await open()
  await congratulation.click()
  await expect(screen.locator('[aria-current="step"]')).toHaveText('已达成第二阶')
  await expect(screen).toContainText('红包￥18.80')
  await screen.getByRole('tab', { name: '三阶奖励' }).click()
  await expect(screen).toContainText('自动升级至下一个分销商等级')

  await page.request.post('/mall/demo/shop/award', { data: ['1'] })
  await page.goBack()
  await open()
  await expect(screen).toContainText('红包￥18.80')
  await expect(congratulation).toBeHidden()
})
