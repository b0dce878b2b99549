import { expect, test } from './phone'

const member = '13800000001'
const submitted = '/order/refund/submit'

test('a refused refund is changed to an exchange, which is carried out to its end', async ({ phone, page }) => {
  const approve = () => page.request.post('/mall/demo/shop/approve', { headers: { 'shop-id': '1' }, data: ['1031'] })
  const tap = (text: string) => phone.screen.getByText(text, { exact: true }).first().click()

  await phone.openAs(member, '/pagesOrder/refund/list')
  await tap('售后失败')
  await tap('修改申请')
  await tap('换货')
  await phone.screen.getByPlaceholder('请输入换货说明').fill('杯口有裂纹')
  await phone.screen.getByText('提交申请').dblclick()
  await expect(phone.screen.getByText('发起申请')).toBeVisible()
  expect(await phone.calls(submitted)).toMatchObject([{ data: { order_id: '1031', refund_type: '3' } }])

  // After the submission, neither the form nor the choice of the type is shown again, not even after a reload.
  await page.reload()
  await expect(phone.screen.getByText('发起申请')).toBeVisible()
  await page.goBack()
  await expect(phone.screen.getByText('申请售后中', { exact: true }).first()).toBeVisible()
  await approve()
  await tap('申请售后中')
  await tap('查看并填写快递信息')
  await tap('提交')
  await expect(page.getByText('请填写物流信息')).toBeVisible()
  await tap('请选择')
  await tap('云途快递')
  await phone.fill({ 快递单号: 'YT7788' })
  await page.reload()
  await expect(phone.screen.getByText('云途快递')).toBeVisible()
  await phone.screen.getByText('提交', { exact: true }).dblclick()
  await expect(phone.screen.getByText('已退货')).toBeVisible()
  await expect(phone.screen.getByText('快递单号：YT7788')).toBeVisible()

  await approve()
  await page.reload()
  await tap('确认收货换货物品')
  await page.getByRole('button', { name: '确定', exact: true }).click()
  await expect(phone.screen.getByText('换货成功')).toBeVisible()
})

test('the back button leads from an after-sales case to the order, and so does its withdrawal', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesOrder/detail?order_id=1016')
  const line = phone.screen.getByRole('article')
  await line.getByText('申请售后').click()
  await phone.screen.getByText('退货退款').click()
  await phone.fill({ 退款金额: '999' })
  await expect(page.getByText('退款金额不能大于订单金额')).toBeVisible()
  await phone.fill({ 退款金额: '0' })
  await phone.screen.getByText('提交申请').click()
  await expect(page.getByText('退款金额不能为0')).toBeVisible()
  await phone.fill({ 退款金额: '12.5' })
  await phone.screen.getByPlaceholder('请输入退货退款说明').fill('颜色不对')
  await phone.screen.getByText('提交申请').click()
  await expect(phone.screen.getByText('¥12.50')).toBeVisible()

  await page.goBack()
  await phone.isAt('/pagesOrder/detail')
  await line.getByText('售后详情').click()
  await phone.screen.getByText('取消申请').click()
  await page.getByRole('button', { name: '确定', exact: true }).click()
  await phone.isAt('/pagesOrder/detail')
  await expect(line.getByText('申请售后')).toBeVisible()
})

test('the form for a return shipment closes when its time is over', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesOrder/refund/detail?order_id=1033')
  await phone.screen.getByText('查看并填写快递信息').click()
  await phone.isAt('/pagesOrder/refund/express')
  await page.clock.install()
  await page.clock.fastForward(7 * 24 * 3_600_000)
  await expect(page.getByText('该状态无法提交快递单号')).toBeVisible()
  await phone.isAt('/pagesOrder/detail')
})
