import { expect, test } from './phone'

test('a like counts once and on all pages, and the article is remembered when its product is opened', async ({
  phone,
  page,
}) => {
  await phone.openAs('13800000001', '/pagesArticle/list/index')
  const card = phone.screen.locator('.article-card').nth(1)
  const like = card.getByRole('button', { name: '点赞' })
  const likes = Number(await like.innerText())
  await like.dblclick()
  await expect(like).toHaveText(String(likes + 1))
  expect(await phone.calls('/apps/article/article/thumps-up')).toHaveLength(1)

  await card.locator('.article-card-main').click()
  const liked = phone.screen.locator('.article-bar .liked')
  await expect(liked).toHaveText(String(likes + 1))
  // The list loads again while the mall is still taking the like back.
  await phone.order({ path: '/apps/article/article/thumps-up', delay: 2500 })
  const late = phone.answered('/apps/article/article/thumps-up')
  // Sooner, it would belong to the double tap.
  await page.waitForTimeout(400)
  await liked.click()
  await page.goBack()
  await expect(like).toHaveText(String(likes))
  await late
  await expect(like).toHaveText(String(likes))
  await card.locator('.article-card-main').click()
  await phone.screen.locator('.article-goods').first().click()
  await phone.isAt('/pagesGoods/detail/index')
  expect(await page.evaluate(() => sessionStorage.getItem('article_id'))).toBe('2')
})

test('a reader of a shared article earns the sharer one reward', async ({ phone, page }) => {
  await page.clock.install()
  await phone.openAs('13800000002', '/pagesArticle/detail/index?id=1&f=1&inviter_id=1')
  await expect(phone.screen.locator('.article-page > h1')).toContainText('通勤包')
  // Without this, the clock goes on while the test calls the mall.
  await page.clock.pauseAt(Date.now() + 1000)
  await page.clock.runFor(4000)
  expect(await phone.calls('/apps/article/article/send-reward')).toHaveLength(0)
  await page.clock.runFor(6000)
  await expect.poll(() => phone.calls('/apps/article/article/send-reward')).toHaveLength(1)
})

test('a sender is added once although the reply is lost', async ({ phone }) => {
  await phone.openAs('13800000001', '/pagesDropShip/sellerList')
  await phone.screen.getByRole('button', { name: '新建发件人信息' }).click()
  await phone.fill({ 请输入姓名: '茶叶铺', 请输入联系电话: '12900001111' })
  const save = phone.screen.getByRole('button', { name: '保存发件人信息并使用' })
  await save.click()
  await expect(phone.page.getByText('请输入正确手机号')).toBeVisible()
  await phone.fill({ 请输入联系电话: '13900001111' })
  await phone.order({ path: '/apps/dropShip/index/add', lost: true })
  await save.click()
  await expect(phone.screen.getByText('茶叶铺')).toBeVisible()
  expect(await phone.calls('/apps/dropShip/index/add')).toHaveLength(1)
})
