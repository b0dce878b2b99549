import type { Page } from '@playwright/test'
import { expect, test } from './phone'

/** A member with 3860 points. */
const rich = '13800000001'
/** A member with 420 points. */
const modest = '13800000002'

const item = (id: number) => `/pagesCreditShop/detail?id=${id}`
const createOrder = '/order/create/index'

const points = (page: Page) => page.locator('.page:visible .credit-info-points')

/** Opens the order page from the page of an item, or from the option picker over it, and submits the order. */
const exchange = async (page: Page, name = '立即兑换') => {
  await page.getByRole('button', { name }).last().click()
  await expect(page).toHaveURL(/pagesOrder\/create/)
  await page.getByRole('button', { name: '立即支付' }).click()
}

test('an exchange for points spends them once, although the reply is lost', async ({ phone, page }) => {
  await phone.openAs(rich, item(1021))
  await phone.order({ path: createOrder, lost: true })
  await exchange(page)
  await phone.isAt('/pagesOrder/paySuccess')
  expect(await phone.calls(createOrder)).toHaveLength(1)
  await phone.open('/pagesCreditShop/index')
  await expect(points(page)).toHaveText('3410积分')
})

test('the points of an unpaid exchange come back when its order is cancelled', async ({ phone, page }) => {
  await phone.openAs(modest, '/pagesCreditShop/list')
  await phone.screen.getByRole('searchbox').fill('日落印花')
  await phone.screen.getByRole('button', { name: '搜索' }).click()
  await expect(phone.screen.locator('.credit-goods .goods-card')).toHaveCount(1)
  await phone.screen.getByRole('button', { name: '购买' }).click()
  const picker = page.getByRole('dialog')
  await picker.getByRole('button', { name: '立即兑换' }).click()
  await expect(page.getByText('请选择商品规格')).toBeVisible()
  await picker.getByRole('button', { name: '蓝' }).click()
  await picker.getByRole('button', { name: 'M' }).click()
  await expect(picker).toContainText('200积分+9.90元')
  await exchange(page)
  await page.getByRole('dialog').getByLabel('关闭').click()
  await phone.open('/pagesCreditShop/index')
  await expect(points(page)).toHaveText('220积分')
  await phone.open('/pagesOrder/list')
  await phone.screen.getByRole('button', { name: '取消订单' }).first().click()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
  await expect(phone.screen.locator('.order-card').first()).toContainText('已关闭')
  await phone.open('/pagesCreditShop/index')
  await expect(points(page)).toHaveText('420积分')
})

test("a coupon that was exchanged for points is among the member's coupons", async ({ phone, page }) => {
  await phone.openAs(modest, item(90))
  await exchange(page)
  await phone.isAt('/pagesOrder/paySuccess')
  await phone.open('/pagesMember/coupon/list/index')
  await expect(phone.screen.getByText('无门槛立减券').first()).toBeVisible()
})

test('products of the points mall open their page there from the list of reviews', async ({ phone, page }) => {
  await phone.openAs(modest, item(1012))
  await exchange(page)
  await phone.isAt('/pagesOrder/paySuccess')
  await phone.open(`/pagesOrder/comment/list?order_id=${new URL(page.url()).searchParams.get('id')}`)
  await phone.screen.getByRole('button', { name: '手账模板电子版' }).click()
  await phone.isAt('/pagesCreditShop/detail')
})

test.describe('the points mall refuses', () => {
  for (const [what, id, told] of [
    ['a price above the points', 1021, '积分不足'],
    ['members of other levels', 1016, '您暂时没有购买权限!'],
  ] as const) {
    test(what, async ({ phone, page }) => {
      await phone.openAs(modest, item(id))
      await page.getByRole('button', { name: '立即兑换' }).click()
      if (id === 1021) await page.getByRole('button', { name: '立即支付' }).click()
      await expect(page.getByText(told)).toBeVisible()
      await phone.open('/pagesCreditShop/index')
      await expect(points(page)).toHaveText('420积分')
    })
  }

  test('what is no longer there', async ({ phone }) => {
    await phone.openAs(modest, item(77))
    await phone.isAt('/pagesGoods/invalid/index')
  })
})
