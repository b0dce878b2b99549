import { expect, test } from './phone'

test('a recharge raises the balance, and a withdrawal waits for the shop', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/balance/index')
  const { screen } = phone
  await expect(screen.getByText('1268.50')).toBeVisible()

  await screen.getByRole('button', { name: '充值' }).click()
  await screen.getByRole('textbox').fill('500')
  await phone.submit()
  await page.getByRole('button', { name: '确认支付' }).click()
  await page.getByRole('dialog', { name: '抽奖' }).getByRole('button', { name: '关闭' }).click()
  await phone.isAt('/pagesMember/balance/index')
  // Includes the reward for the recharge.
  await expect(screen.getByText('1798.50')).toBeVisible()

  await screen.getByRole('button', { name: '提现', exact: true }).click()
  await screen.getByRole('textbox').fill('200')
  await screen.getByText('请选择提现方式').click()
  await page.getByRole('button', { name: '微信钱包' }).click()
  await phone.submit()
  await page.getByRole('button', { name: '确定' }).click()
  await phone.isAt('/pagesMember/detail/index')
  await expect(screen.getByRole('listitem').first()).toContainText('-200元')

  await phone.open('/pagesMember/record/index')
  const request = screen.getByRole('listitem').first()
  await request.getByRole('button').click()
  await expect(request).toContainText(/待审核.*198\.00元.*手续费：2\.00元/)
  expect(await phone.calls('/member/withdraw/submit')).toHaveLength(1)
})

test('a recharge that was paid while the app was closed also offers its draw', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/recharge/index')
  // Opened first, so that the other one can close before it hears of the payment.
  const next = await phone.openTab('about:blank')
  await page.bringToFront()
  await phone.screen.getByRole('textbox').fill('500')
  await phone.submit()
  const reported = page.waitForResponse('**/mall/demo/payments/**')
  await page.getByRole('button', { name: '确认支付' }).click()
  await reported
  await page.close()
  await next.open('/pagesMember/recharge/index')
  await expect(next.page.getByText('支付成功')).toBeVisible()
  await expect(next.page.getByRole('dialog', { name: '抽奖' })).toBeVisible()
})

test('a member who has declined the login after a recharge is asked before he recharges again', async ({
  phone,
  page,
}) => {
  const recharge = async () => {
    await phone.screen.getByRole('textbox').fill('50')
    await phone.submit()
  }
  await phone.openAs('13800000001', '/pagesMember/recharge/index')
  await phone.order({ path: '/member/recharge/check', error: 211223 })
  await recharge()
  await page.getByRole('button', { name: '确认支付' }).click()
  await page.locator('.login-modal:visible').getByText('暂不登录').click()
  await phone.isAt('/pages/index/index')
  await phone.open('/pagesMember/recharge/index')
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.logIn()
  await phone.isAt('/pagesMember/recharge/index')
  await recharge()
  await expect(page.getByText('要再来一次吗')).toBeVisible()
})

test('a withdrawal whose reply is lost is made once, and the form stays locked until the outcome is known', async ({
  phone,
  page,
}) => {
  await phone.openAs('13800000001', '/pagesMember/withdraw/index')
  const { screen } = phone
  const withdraw = async () => {
    await screen.getByRole('textbox').fill('20')
    await phone.submit()
  }
  await screen.getByText('请选择提现方式').click()
  await page.getByRole('button', { name: '微信钱包' }).click()

  await phone.order({ path: '/member/withdraw/submit', status: 0 })
  await withdraw()
  await expect(page.getByText('网络不给力，请稍后再试')).toBeVisible()
  await phone.isAt('/pagesMember/withdraw/index')

  await phone.order({ path: '/member/withdraw/submit', lost: true })
  // The list is called once before the withdrawal, and that call succeeds.
  await phone.order({ path: '/member/withdraw/list', delay: 0 })
  await phone.order({ path: '/member/withdraw/list', status: 0, times: 2 })
  await withdraw()
  await expect(page.getByText('网络不给力，正在确认结果')).toBeVisible()
  await screen.locator('.long-btn').click({ force: true })
  await phone.isAt('/pagesMember/detail/index')
  await expect(screen.getByRole('listitem').first()).toContainText('-20元')
  expect(await phone.calls('/member/withdraw/submit')).toHaveLength(2)
})

for (const { whose, open, submit, field } of [
  {
    whose: 'the balance',
    open: '/pagesMember/withdraw/index',
    submit: '/member/withdraw/submit',
    field: 'alipay_account',
  },
  {
    whose: 'commission',
    open: '/pagesCommission/withdraw/index',
    submit: '/apps/commission/apply/submit',
    field: 'alipay',
  },
]) {
  test(`a withdrawal of ${whose} goes to the account that is being saved`, async ({ phone, page }) => {
    await phone.openAs('13800000001', open)
    const { screen } = phone
    const choose = async () => {
      await screen.getByText('提现方式', { exact: true }).click()
      await page.getByRole('button', { name: /^支付宝/ }).click()
    }
    await choose()
    await screen.getByText('林小满').click()
    await phone.fill({ 请输入支付宝账号: '13911112222', 再次输入支付宝账号: '13911112222' })
    await phone.order({ path: '/member/index/set-withdrawal-info', delay: 2000 })
    await phone.submit()
    await screen.getByRole('button', { name: '返回', exact: true }).click()
    await choose()
    await expect(screen.locator('.payee-card')).toContainText('13911112222')
    await screen.getByRole('textbox').fill('20')
    await phone.submit()
    await expect.poll(() => phone.calls(submit)).toMatchObject([{ data: { [field]: '13911112222' } }])
  })
}
