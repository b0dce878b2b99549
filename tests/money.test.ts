import { expect, test } from './phone'

test('a recharge raises the balance, and a withdrawal waits for the shop', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/balance/index')
  const { screen } = phone
  await expect(screen.getByText('1268.50')).toBeVisible()

  await screen.getByRole('button', { name: '充值' }).click()
  await screen.getByRole('textbox').fill('500')
  await phone.submit()
  await page.getByRole('button', { name: '确认支付' }).click()
  await page.getByRole('dialog').getByRole('button', { name: '关闭' }).click()
  await phone.isAt('/pagesMember/balance/index')
  // With what the shop gives for it.
  await expect(screen.getByText('1798.50')).toBeVisible()

  await screen.getByRole('button', { name: '提现' }).click()
  await screen.getByRole('textbox').fill('200')
  await screen.getByText('提现方式').click()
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
