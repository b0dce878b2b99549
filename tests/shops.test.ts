import { expect, test } from './phone'

const goodsList = '/goods/list/get-list'
const member = '13800000001'

test.beforeEach(({ page }) =>
  page.route('**/mall/**', (route) => {
    return route.continue({ headers: { ...route.request().headers(), 'shop-id': '2' } })
  }),
)

test('a shop is found, searched and shared', async ({ phone, page }) => {
  await phone.openAs(member, '/')
  await phone.order({ path: '/apps/merchant/merchant/list/index', status: 0, times: 2 })
  await phone.open('/pagesMerchant/list/index')
  await phone.screen.getByRole('button', { name: '重试' }).click()
  const shops = phone.screen.locator('.shop-card')
  await expect(shops.first()).toContainText('自营')
  await shops.filter({ hasText: '山雀鞋包铺' }).click()
  await expect(phone.title).toHaveText('山雀鞋包铺')
  // The member's price, as on the shop's other pages.
  await expect(phone.screen.locator('.goods-card', { hasText: '刻字' })).toContainText('122.55')
  await phone.screen.getByText('商品', { exact: true }).last().click()

  await phone.isAt('/pagesMerchant/index/goods')
  const goods = phone.screen.locator('.found-goods .goods-card:not(.waiting)')
  await goods.last().scrollIntoViewIfNeeded()
  await phone.screen.getByRole('button', { name: '最新' }).click()
  await expect(goods.first()).toBeInViewport({ ratio: 1 })
  await phone.order({ path: goodsList, delay: 1500 })
  const late = phone.answered(goodsList)
  await phone.screen.getByRole('button', { name: '价格' }).click()
  await phone.screen.getByRole('searchbox').fill(' 刻字 ')
  await page.keyboard.press('Enter')
  await expect(goods).toHaveCount(1)
  await late
  await expect(goods).toHaveCount(1)
  await expect(goods).toContainText('122.55')
  expect((await phone.calls(goodsList)).at(-1)?.data).toMatchObject({ title: '刻字', sort: 'price', sub_shop_id: '2' })

  await phone.screen.getByRole('button', { name: '分享' }).last().click()
  await page.getByRole('button', { name: '生成海报' }).click()
  await expect(page.getByRole('button', { name: '保存' })).toBeVisible()
})

test("the categories of a shop are one list: the tabs follow it, products can be bought from it, and late replies don't mix it up", async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesMerchant/index/category?shop=1')
  const chosen = phone.screen.getByRole('tab', { selected: true })
  const headings = phone.screen.locator('.category-shelf > h2')
  await expect(phone.screen.getByRole('tab')).toHaveCount(20)
  const names = await phone.screen.getByRole('tab').allTextContents()
  await expect(headings.first()).toHaveText(names[0])
  await phone.screen.getByRole('button', { name: '购买' }).first().click()
  await page.getByRole('button', { name: '加入购物车' }).click()
  await expect.poll(async () => (await phone.calls('/goods/cart/change-total')).length).toBe(1)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await phone.order({ path: goodsList, delay: 1500 })
  const late = phone.answered(goodsList)
  await phone.screen.getByRole('tab').nth(14).click()
  await phone.screen.getByRole('tab').nth(15).click()
  await expect(headings.first()).toHaveText(names[15])
  await late
  await expect(headings.first()).toHaveText(names[15])

  const scroller = page.locator('.page-scroller').last()
  await expect(async () => {
    await scroller.evaluate((element) => element.scrollTo(0, element.scrollHeight))
    await expect(phone.screen.getByText('没有更多了')).toBeVisible({ timeout: 200 })
  }).toPass({ intervals: [50] })
  await expect(chosen).toHaveText(names[19])
  await expect(phone.screen.locator('.goods-card:not(.waiting)')).toHaveCount(5 * 15)
  const heading = headings.nth(2)
  await heading.evaluate((element) => {
    element.closest('.page-scroller')!.scrollBy(0, element.getBoundingClientRect().top - 60)
  })
  await expect(chosen).toHaveText((await heading.textContent())!.trim())
})

test("a shop's front page loads only the products that it shows, and more of a row at the row's end", async ({
  phone,
}) => {
  const pagesOf = async (shop: string) =>
    (await phone.calls(goodsList)).filter(({ data }) => data.sub_shop_id === shop && data.page).length
  const cards = phone.screen.locator('.goods').last().locator('.goods-card:not(.waiting)')
  await phone.openAs(member, '/pagesMerchant/index/index?shop=4')
  await expect(cards).toHaveCount(4)
  await phone.open('/pagesMerchant/index/index?shop=5')
  await expect(cards).toHaveCount(10)
  expect([await pagesOf('4'), await pagesOf('5')]).toEqual([1, 1])
  await cards.last().scrollIntoViewIfNeeded()
  await expect(cards).toHaveCount(14)
})

test('a closed shop says so, sells nothing and offers the way to the home page', async ({ phone }) => {
  await phone.openAs(member, '/pagesMerchant/index/index?shop=10')
  await expect(phone.screen.getByText('店铺已打烊')).toBeInViewport()
  await phone.screen.locator('.goods-card-buy').first().click()
  await expect(phone.page.getByText('商户已打烊')).toBeVisible()
  await phone.screen.getByRole('button', { name: '去首页' }).click()
  await phone.isAt('/pages/index/index')
})

test('a shop that failed to load can be loaded again, and shows how to contact it', async ({ phone, page }) => {
  await phone.openAs(member, '/')
  await phone.order({ path: '/apps/merchant/merchant/info/get', status: 0, times: 2 })
  await phone.open('/pagesMerchant/index/service?shop=3')
  await phone.screen.getByRole('button', { name: '重试' }).click()
  await expect(phone.title).toHaveText('棉语衣舍')
  const download = page.waitForEvent('download')
  await phone.screen.getByRole('button', { name: '查看', exact: true }).click()
  await page.getByRole('button', { name: '保存到相册' }).click()
  await download
})

test('a shop is found by its name in the list of shops, and the back button leads there from all of its pages', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesMerchant/list/index')
  await phone.screen.getByText('请输入').click()
  await phone.screen.getByRole('searchbox').fill('美妆')
  await page.keyboard.press('Enter')
  await phone.isAt('/pagesMerchant/list/index')
  await expect(phone.screen.locator('.shop-card')).toContainText(['SEVYA美妆', '月见草美妆'])
  await phone.screen.locator('.shop-card').first().click()
  await phone.screen.getByRole('button', { name: '分类' }).click()
  await phone.isAt('/pagesMerchant/index/category')
  await page.goBack()
  await phone.isAt('/pagesMerchant/list/index')
})

test('a member whose session ends while he opens a shop logs in there, and sees the shop', async ({ phone, page }) => {
  await phone.openAs(member, '/pagesMerchant/list/index')
  await phone.order({ path: '/apps/merchant/merchant/info/get-template-setting', error: 211223 })
  await phone.screen.locator('.shop-card', { hasText: '山雀鞋包铺' }).click()
  // Until the shop opens, the list asks.
  await phone.isAt('/pagesMerchant/index/index')
  await page.getByRole('dialog').getByText('立即登录').click()
  await phone.logIn(member)
  await expect(phone.title).toHaveText('山雀鞋包铺')
  await expect(phone.screen.locator('.goods-card').first()).toBeVisible()
})

test('a shop bears the name of its card while it loads, and no late answer about another shop changes it', async ({
  phone,
  page,
}) => {
  await phone.openAs(member, '/pagesMerchant/list/index')
  const info = '/apps/merchant/merchant/info/get'
  await phone.order({ path: info, delay: 3000 })
  const late = phone.answered(info)
  await phone.screen.locator('.shop-card', { hasText: '山雀鞋包铺' }).click()
  await phone.isAt('/pagesMerchant/index/index')
  await expect(phone.title).toHaveText('山雀鞋包铺', { timeout: 1000 })
  await page.goBack()
  await phone.screen.locator('.shop-card', { hasText: '棉语衣舍' }).click()
  const head = phone.screen.locator('.page-box-body').getByText('棉语衣舍')
  await expect(head).toBeVisible()
  await late
  await expect(head).toBeVisible()
})

test('the answers to a shop’s form for its orders reach the mall, although the page was reloaded before', async ({
  phone,
  page,
}) => {
  const answers = '/apps/form/page/submit'
  await phone.openAs(member, '/pagesOrder/create?goods_id=1016&option_id=0&total=1&type=0')
  await phone.screen.getByRole('radio', { name: '油性' }).click()
  await phone.order({ path: answers, status: 0 })
  await phone.screen.getByText('立即支付').click()
  await expect.poll(() => phone.calls(answers)).toHaveLength(1)
  await page.reload()
  await phone.isAt('/pagesOrder/detail')
  await expect.poll(() => phone.calls(answers)).toHaveLength(2)
  const [, { data }] = await phone.calls(answers)
  expect(JSON.stringify(data)).toContain('油性')
})
