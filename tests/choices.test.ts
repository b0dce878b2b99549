import { expect, test } from './phone'

test('the choices for a pick-up are sent with the order, also after a reload', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesGoods/detail/index?goods_id=1016')
  await phone.screen.getByText('立即购买').click()
  await phone.isAt('/pagesOrder/create')
  await phone.screen.getByRole('tab', { name: '到店自提' }).click()

  await phone.screen.getByText('请选择自提点').click()
  await page.getByText('武林广场旗舰店').click()
  await phone.screen.getByText('更换联系人').click()
  await phone.screen.getByText('林建国').click()
  await phone.screen.getByText('买家备注').click()
  await phone.isAt('/pagesOrder/remarkBuyer')
  await page.reload()
  await phone.screen.getByPlaceholder('请输入买家备注').fill('请轻放')
  await phone.screen.getByText('提交').click()
  await phone.screen.getByText('已选最大优惠').click()
  await page.getByRole('dialog').getByText('不使用优惠券').click()
  await expect(phone.screen.getByText('￥94.91')).toBeVisible()

  await page.reload()
  await phone.screen.getByText('请选择自提时间').first().click()
  await page.getByRole('button', { name: '明天' }).click()
  await page.getByRole('button', { name: '09:00-12:00' }).click()
  await page.getByRole('dialog').getByLabel('关闭').click()
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('选择支付方式')).toBeVisible()
  const [{ data }] = await phone.calls('/order/create/index')
  expect(data).toMatchObject({
    dispatch_type: '20',
    address_id: '2',
    buyer_name: '林建国',
    buyer_remark: '请轻放',
    select_coupon_id: '-1',
    delivery_time: expect.stringMatching(/^\d{4}-\d\d-\d\d 09:00-12:00$/),
  })
})

test('each contact that is deleted one after another is deleted by the mall', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesOrder/contactList')
  for (const name of ['林小满', '林建国']) {
    await phone.screen.getByRole('listitem').filter({ hasText: name }).getByLabel('删除').click()
    await page.getByRole('button', { name: '确定', exact: true }).click()
    await expect(phone.screen.getByText(name)).toHaveCount(0)
  }
  await expect(phone.screen.getByText('暂无联系人')).toBeVisible()
  expect(await phone.calls('/apps/verify/order/delete-contacts')).toHaveLength(2)
})

test('the mall undoes only the choice that it refuses: the address chosen just before stays', async ({
  phone,
  page,
}) => {
  await phone.openAs('13800000001', '/pagesOrder/create?goods_id=1021&option_id=0&total=1&type=0')
  const address = phone.screen.locator('.create-address')
  await address.click()
  await expect(phone.screen.getByText('丁香巷')).toBeVisible()
  await phone.order({ path: '/order/create/confirm', delay: 1500 })
  await phone.order({ path: '/order/create/confirm', error: 230101, message: '商品库存不足' })
  await phone.screen.getByText('丁香巷').click()
  await phone.screen.getByRole('button', { name: '增加' }).click()
  await expect(page.getByText('商品库存不足')).toBeVisible()
  await expect(phone.screen.getByLabel('数量')).toHaveValue('1')
  await expect(address).toContainText('丁香巷')
})

test('nothing is ordered if the shopper goes back before the order was sent', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesGoods/detail/index?goods_id=1021')
  await phone.screen.getByText('立即购买').click()
  await phone.isAt('/pagesOrder/create')
  const list = '/order/list/all'
  await phone.order({ path: list, delay: 1500 })
  const answered = phone.answered(list)
  await phone.screen.getByText('立即支付').click()
  await expect.poll(() => phone.calls(list)).toHaveLength(1)
  await page.goBack()
  await phone.isAt('/pagesGoods/detail/index')
  await answered
  expect(await phone.calls('/order/create/index')).toHaveLength(0)
})

test('after another way of dispatch, the shopper sees where the order goes before it is placed', async ({
  phone,
  page,
}) => {
  await phone.openAs('13800000001', '/pagesGoods/detail/index?goods_id=1016')
  await phone.screen.getByText('立即购买').click()
  const address = phone.screen.locator('.create-address')
  await address.click()
  await phone.screen.getByText('丁香巷').click()
  await expect(address).toContainText('丁香巷')
  await phone.screen.getByRole('tab', { name: '同城配送' }).click()
  await expect(address).toContainText('文三路')
  await phone.order({ path: '/order/create/confirm', delay: 1500 })
  await phone.screen.getByRole('tab', { name: '快递配送' }).click()
  await phone.screen.getByText('立即支付').click()
  await expect(page.getByText('请确认收货地址')).toBeVisible()
  expect(await phone.calls('/order/create/index')).toHaveLength(0)

  // The same address has another text by now.
  await expect(address).toContainText('丁香巷')
  const tab = await phone.openTab('/pagesMember/address/list')
  await tab.screen.locator('.address-card', { hasText: '丁香巷' }).getByLabel('编辑').click()
  await tab.screen.getByPlaceholder('请输入详细地址').fill('桂花弄9号')
  await tab.submit()
  await expect(tab.page.getByText('保存成功')).toBeVisible()
  await phone.screen.getByText('立即支付').click()
  await expect(address).toContainText('桂花弄9号')
  expect(await phone.calls('/order/create/index')).toHaveLength(0)
})
