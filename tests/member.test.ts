import { expect, test } from './phone'

test('a member changes his name once, whatever he taps, and finds it in his centre', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/index/index')
  await phone.screen.getByRole('button', { name: '林小满' }).click()
  await phone.screen.getByText('会员资料').click()
  await phone.screen.getByText('昵称').click()
  await phone.fill({ 请输入昵称: '小满' })
  await phone.screen.locator('.long-btn').dblclick()
  await phone.isAt('/pagesMember/memberInfo/index')
  const saved = await phone.calls('/member/index/change-user-info')
  expect(saved.map(({ data }) => data)).toEqual([expect.objectContaining({ nickname: '小满', city: '杭州市' })])
  await page.goBack()
  await page.goBack()
  await expect(phone.screen.getByRole('button', { name: '小满', exact: true })).toBeVisible()
})

test('a message leads where it points, and is new no more', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/appmessage/index')
  await expect(phone.title).toHaveText('消息(7)')
  await phone.screen.getByRole('tab', { name: '账户通知' }).click()
  await phone.screen.getByText('会员等级提升').first().click()
  await phone.isAt('/pagesMember/level/index')
  await page.goBack()
  await expect(phone.title).toHaveText('消息(6)')
  await phone.screen.getByRole('button', { name: '清除未读' }).click()
  await expect(phone.title).toHaveText('消息')
  await expect(phone.screen.locator('.unread')).toHaveCount(0)
})
