import { expect, test } from './phone'

test('a friend joins a team, and sees that it is complete when he comes back', async ({ phone, page }) => {
  await phone.openAs('13800000002', '/pagesGoods/groups/detail?team_id=901')
  await expect(phone.screen.getByRole('button', { name: '参与拼团' })).toBeVisible()
  // An open team still takes members after its sale has ended.
  await phone.shop('end-sale', 1018)
  await phone.screen.getByRole('button', { name: '参与拼团' }).dblclick()
  await page.getByText('中果').click()
  await page.getByRole('button', { name: '确定' }).click()
  await phone.isAt('/pagesOrder/create')
  await phone.screen.getByText('立即支付').click()
  await page.getByText('余额支付').click()
  await page.getByRole('button', { name: '确定', exact: true }).click()
  await phone.screen.getByText('邀请好友', { exact: true }).click()
  await phone.isAt('/pagesGoods/groups/detail')
  await expect(phone.screen.getByText('还差1人即可拼团成功')).toBeVisible()

  await phone.screen.getByText('查看全部团员').click()
  await expect(phone.screen.getByText('周末去爬山')).toBeVisible()
  await page.reload()
  await expect(phone.screen.getByText('周末去爬山')).toBeVisible()
  await page.request.post('/mall/demo/shop/fill-team', { data: ['901'] })
  await page.goBack()
  await expect(phone.screen.getByAltText('拼团成功')).toBeVisible()
})

test('a guest with a link to a team logs in and joins it', async ({ phone, page }) => {
  await phone.open('/pagesGoods/groupsFission/detail?team_id=923')
  await page.getByText('暂不登录').click()
  await phone.screen.getByText('立即登录').click()
  await page.getByRole('dialog').getByText('立即登录').click()
  await phone.isAt('/pagesLogin/index')
  await phone.logIn()
  await phone.screen.getByRole('button', { name: '参与拼团' }).click()
  await phone.isAt('/pagesOrder/create')
})
