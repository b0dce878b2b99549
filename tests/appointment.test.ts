import { expect, test, type Phone } from './phone'

const member = '13800000001'
const times = '/apps/appointment/goods/get-time-detail'

/**
 * Opens a day by its place. Waits for the first day's suggestion before, as the new day would get one of its own
 * instead.
 */
const showDay = async ({ screen }: Phone, day: number) => {
  await expect(screen.getByRole('button', { name: '确定选择' })).toBeEnabled()
  await screen.getByRole('tab').nth(day).click()
}

/** Opens a day by its place, from the end if that is negative, and taps a time or a button with this text. */
const book = async (phone: Phone, day: number, time: string) => {
  await showDay(phone, day)
  await phone.screen.getByRole('button', { name: time }).click()
}

test('the chosen times belong to their option: another option clears them, and the order has what the picker shows', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1025')
  await phone.screen.getByRole('button', { name: '立即预约' }).click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('button', { name: '选择预约时间' }).click()
  await expect(page.getByText('请选择商品规格').last()).toBeVisible()
  await sheet.getByRole('button', { name: '首席阿杰' }).click()
  await sheet.getByRole('button', { name: '选择预约时间' }).dblclick()
  await showDay(phone, 1)
  await expect(phone.screen.getByRole('button', { name: '约满' })).toBeDisabled()
  await book(phone, 1, '09:00-11:00')
  await phone.screen.getByRole('button', { name: '确定选择' }).dblclick()
  await phone.isAt('/pagesGoods/detail/index')
  await expect(sheet.getByText('09:00-11:00')).toBeVisible()

  await sheet.getByRole('button', { name: '店长小北' }).click()
  await expect(sheet.getByRole('button', { name: '立即预约' })).toBeDisabled()
  await sheet.getByRole('button', { name: '选择预约时间' }).click()
  await book(phone, 2, '16:00-18:00')
  await phone.screen.getByRole('button', { name: '确定选择' }).click()
  await sheet.getByRole('button', { name: '增加' }).click()
  await sheet.getByRole('button', { name: '立即预约' }).click()
  await phone.isAt('/pagesOrder/create')
  await expect(phone.screen.getByText('×2')).toBeVisible()
  const [{ data }] = await phone.calls('/order/create/confirm')
  expect(data).toMatchObject({
    goods_info: [{ option_id: '1025002', total: '2' }],
    appointment_info: [{ appointment_id: '9', total: '2' }],
  })
})

test('only the times that the shopper taps are booked, not the one that was suggested', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesGoods/detail/index?goods_id=1009')
  await phone.screen.getByRole('button', { name: '立即预约' }).click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('button', { name: '选择预约时间' }).click()
  // In the evening, only tomorrow and the day after are left.
  await book(phone, -2, '11:00-13:00')
  await book(phone, -1, '16:00-18:00')
  await phone.screen.getByRole('button', { name: '确定选择' }).click()
  await expect(sheet.getByLabel('数量')).toHaveCount(2)
})

test("late times of a day that was left don't appear, and times that failed to load can be loaded again", async ({
  phone,
}) => {
  await phone.open('/pagesAppointment/date/index?id=1025&option_id=1025001&type=add')
  await expect(phone.screen.getByRole('tab').first()).toBeVisible()
  await phone.order({ path: times, delay: 1500 })
  const late = phone.answered(times)
  await phone.screen.getByRole('tab').nth(1).click()
  await phone.order({ path: times, error: 1 })
  await phone.screen.getByRole('tab').nth(2).click()
  await expect(phone.screen.getByRole('button', { name: '重试' })).toBeVisible()
  await late
  await phone.screen.getByRole('button', { name: '重试' }).click()
  await expect(phone.screen.getByRole('button', { name: '09:00' })).toBeVisible()
})
