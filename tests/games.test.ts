import { fromNow } from '../demo/clock'
import { expect, test } from './phone'

const dayOf = (days: number) => fromNow({ days }).slice(0, 10)

test('a double tap signs in once, and the points are there at once', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesSignIn/index')
  const { screen } = phone
  const sign = '/apps/creditSign/index/sign'
  await phone.order({ path: sign, lost: true, delay: 2000 })
  await screen.getByRole('button', { name: '今日签到' }).dblclick()
  await screen.getByRole('button', { name: dayOf(0) }).click()
  await expect(page.getByRole('dialog')).toContainText('积分+10')
  await page.getByRole('button', { name: '关闭' }).click()
  await expect(screen).toContainText('明日签到奖励')
  await screen.getByRole('button', { name: '今日签到' }).click()
  await expect(page.getByText('今日已签到')).toBeVisible()
  expect(await phone.calls(sign)).toHaveLength(1)
  await phone.open('/pagesMember/credit/index')
  await expect(screen).toContainText('3870')
})

test('a missed day can be made up for, and continues the streak', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesSignIn/index')
  const { screen } = phone
  await expect(screen).toContainText('再签4天')
  const missed = dayOf(-4)
  if (missed.slice(0, 7) !== dayOf(0).slice(0, 7)) await screen.getByRole('button', { name: '上个月' }).click()
  await screen.getByRole('button', { name: missed }).click()
  await expect(page.getByRole('dialog')).toContainText('使用20积分补签')
  await page.getByRole('button', { name: '补签' }).dblclick()
  await expect(page.getByRole('dialog')).toContainText('积分+10')
  await page.getByRole('button', { name: '关闭' }).click()
  await expect(screen).toContainText('再签3天')
  await expect(screen.getByRole('button', { name: missed })).toHaveCount(0)
  expect(await phone.calls('/apps/creditSign/index/supplement-sign')).toHaveLength(1)
})

const join = '/apps/consumeDraw/join/join'

for (const isLost of [false, true]) {
  test(`the wheel rests on the prize${isLost ? ', also when the answer is lost' : ''}`, async ({ phone, page }) => {
    await phone.openAs('13800000001', '/pagesConsumeDraw/index/index?id=1')
    const { screen } = phone
    if (isLost) await phone.order({ path: join, lost: true })
    await screen.getByRole('button', { name: '抽奖', exact: true }).dblclick()
    const news = page.getByRole('dialog')
    await expect(news).toContainText('恭喜您中奖了', { timeout: 15_000 })
    await expect(news).toContainText('小熊玩偶')
    const prizes = await screen.locator('.prize-wheel-prize > span').all()
    const heights = await Promise.all(prizes.map(async (prize) => (await prize.boundingBox())!.y))
    await expect(prizes[heights.indexOf(Math.min(...heights))]).toHaveText('小熊玩偶')
    await expect(screen).toContainText('剩余抽奖2次')
    expect(await phone.calls(join)).toHaveLength(1)

    await news.getByRole('button', { name: '立即领取' }).click()
    const fields = { 收货人: '林小满', 联系电话: '13800000001', 详细地址: '文三路478号', 备注: '周末送' }
    const answer = (label: string) => page.locator('.tessaro-field-row', { hasText: label }).getByRole('textbox')
    for (const [label, text] of Object.entries(fields)) await answer(label).fill(text)
    await answer('联系电话').fill('1380000')
    await page.getByRole('button', { name: '确定' }).click()
    await expect(page.getByText('请输入正确的手机号')).toBeVisible()
    await answer('联系电话').fill(fields.联系电话)
    await page.getByRole('button', { name: '确定' }).click()
    await expect(page.getByText('领取成功')).toBeVisible()
    await screen.getByRole('button', { name: '查看我的奖品' }).click()
    await expect(screen.getByRole('listitem').first()).toContainText(/小熊玩偶.*已发放.*查看详情/)
  })
}

test('the result of the last draw shows after a reload', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesConsumeDraw/index/index?id=1')
  const headers = { 'session-id': (await page.evaluate(() => localStorage.getItem('session-id'))) ?? '' }
  for (let turn = 0; turn < 2; turn++) await page.request.post(`/mall${join}`, { headers, form: { draw_id: '1' } })
  await page.reload()
  const start = phone.screen.getByRole('button', { name: '抽奖', exact: true })
  await phone.order({ path: join, lost: true })
  await start.click()
  await expect.poll(() => phone.calls(join)).toHaveLength(3)
  await page.reload()
  await expect(phone.screen).toContainText('剩余抽奖0次')
  await start.click()
  await expect(page.getByRole('dialog')).toContainText('恭喜您中奖了')
  await expect(phone.screen).toContainText('剩余抽奖0次')
})

test('the prize of a draw after which the session has ended waits for the login', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesConsumeDraw/index/index?id=1')
  await phone.screen.getByRole('button', { name: '抽奖', exact: true }).click()
  await expect.poll(() => phone.calls(join)).toHaveLength(1)
  // The page loads again when the wheel rests.
  await phone.order({ path: '/apps/consumeDraw/index/get', error: 211223 })
  await expect(page.getByText('恭喜您中奖了')).toBeVisible({ timeout: 15_000 })
  await page.locator('.login-modal:visible').getByText('立即登录').click()
  await phone.logIn()
  await page.getByRole('button', { name: '立即领取' }).click()
  await expect(page.getByRole('button', { name: '确定' })).toBeVisible()
})

for (const { what, reply, told } of [
  { what: 'of which the mall never heard', reply: { status: 0 }, told: '网络不给力，请稍后再试' },
  { what: 'for which one has to log in again', reply: { error: 211223 }, told: '立即登录' },
]) {
  test(`a draw ${what} costs no chance and shows no result`, async ({ phone, page }) => {
    await phone.openAs('13800000001', '/pagesConsumeDraw/index/index?id=1')
    const { screen } = phone
    await phone.order({ path: join, ...reply })
    await screen.getByRole('button', { name: '抽奖', exact: true }).click()
    await expect(page.getByText(told)).toBeVisible()
    const rest = () => screen.locator('.prize-wheel-disc').evaluate((disc) => disc.getAnimations()[0].playState)
    await expect.poll(rest).toBe('finished')
    await page.waitForTimeout(1000)
    await expect(page.getByText('很遗憾，您未中奖')).toHaveCount(0)
    await expect(screen).toContainText('剩余抽奖3次')
  })
}
