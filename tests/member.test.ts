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

test('a coupon is received once by a double tap, and lies among the own ones at once', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/coupon/list/index?tabIndex=2')
  await expect(phone.screen.getByRole('tab', { name: '未使用(4)' })).toBeVisible()
  await phone.screen.getByText('领券中心').click()
  await phone.screen.getByText('鞋包专享券').click()
  await phone.screen.locator('.coupon-detail').getByRole('button', { name: '立即领取' }).dblclick()
  await phone.isAt('/pagesMember/coupon/paySuccess/index')
  expect(await phone.calls('/member/coupon/get-coupon')).toHaveLength(1)
  await page.goBack()
  await phone.screen.getByText('我的优惠券').click()
  await expect(phone.screen.getByRole('tab', { name: '未使用(5)' })).toBeVisible()
  await expect(phone.screen.getByText('鞋包专享券')).toBeVisible()
})

test('whoever has no address yet writes one down on the way to his order', async ({ phone }) => {
  await phone.openAs('13800000005', '/pagesOrder/create?goods_id=1021&option_id=0&total=1&type=0')
  await phone.screen.getByText('请选择收货地址').click()
  await phone.screen.getByText('新建收货地址').click()
  await phone.screen.getByRole('switch', { name: '默认地址' }).click()
  await phone.fill({ 智能填写: '林小满 13800000005 浙江省杭州市西湖区文三路478号' })
  await phone.screen.getByText('提交').click()
  await expect(phone.screen.getByText('浙江省 杭州市 西湖区')).toBeVisible()
  await phone.screen.locator('.long-btn').dblclick()
  await phone.isAt('/pagesOrder/create')
  await expect(phone.screen.getByText('浙江省杭州市西湖区文三路478号')).toBeVisible()
  const saved = await phone.calls('/member/address/create')
  expect(saved.map(({ data }) => data)).toEqual([expect.objectContaining({ address_code: '330106', is_default: '1' })])
})

test('a goods that is a favourite no more leaves the list, and its star goes out among the footprints', async ({
  phone,
}) => {
  await phone.openAs('13800000001', '/pagesMember/mine/collection/index')
  const macarons = phone.screen.locator('.starred-goods', { hasText: '马卡龙' })
  // The second tap finds the next goods in its place.
  await macarons.getByRole('button', { name: '收藏' }).dblclick()
  await expect(macarons).toHaveCount(0)
  await phone.open('/pagesMember/mine/pug/index')
  await phone.screen.getByRole('button', { name: '收藏', pressed: true }).first().click()
  await expect.poll(() => phone.calls('/member/favorite/change')).toHaveLength(2)
})

test('whoever goes back before an address is saved finds it in the list', async ({ phone, page }) => {
  await phone.openAs('13800000003', '/pagesMember/address/list')
  await expect(phone.screen).toContainText('你还没有收货地址哦')
  await phone.screen.getByText('新建收货地址').click()
  await phone.fill({ 智能填写: '李雷 13800000033 浙江省杭州市西湖区文三路478号' })
  await phone.screen.getByText('提交').click()
  await phone.order({ path: '/member/address/create', delay: 3000 })
  await phone.submit()
  await page.goBack()
  await phone.isAt('/pagesMember/address/list')
  await expect(phone.screen.getByText('李雷')).toBeVisible()
})

test('an address is held back until it is there, as nobody should write over it', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/address/list')
  await phone.order({ path: '/member/address/edit', delay: 2500 })
  await page.getByRole('button', { name: '编辑' }).first().click()
  await expect(phone.screen.getByText('加载中')).toBeVisible()
  await expect(phone.screen.getByPlaceholder('请输入姓名')).toHaveCount(0)
  await expect(phone.screen.getByPlaceholder('请输入姓名')).toHaveValue('林小满')
})

test('what is gone says so, and offers no other try', async ({ phone }) => {
  await phone.openAs('13800000001', '/pagesMember/address/index?id=777')
  await expect(phone.screen.getByText('收货地址不存在')).toBeVisible()
  await phone.open('/pagesMember/coupon/detail/index?id=777')
  await expect(phone.screen.getByText('优惠券不存在')).toBeVisible()
  await phone.open('/pagesOrder/comment/index?id=777')
  await expect(phone.screen.getByText('该商品已评价')).toBeVisible()
  await expect(phone.screen.getByText('重试')).toHaveCount(0)
})
