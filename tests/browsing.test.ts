import { expect, test } from './phone'

const goodsList = '/goods/list/get-list'

test('a search is remembered, and the back button skips the search page', async ({ phone, page }) => {
  await phone.open('/')
  await page.evaluate(() => localStorage.setItem('searchKeyHistory', '{damaged'))
  await phone.screen.locator('.fixed-search-box').click()
  await phone.screen.getByRole('searchbox').fill(' 咖啡 ')
  await phone.screen.getByRole('button', { name: '搜索' }).dblclick()
  await phone.isAt('/pagesGoods/goodList/index')
  await expect(phone.screen.locator('.goods-card-title').first()).toContainText('咖啡')
  await page.goBack()
  await phone.isAt('/pages/index/index')
  await phone.screen.locator('.fixed-search-box').click()
  await phone.screen.getByRole('button', { name: '咖啡' }).click()
  await phone.isAt('/pagesGoods/goodList/index')
  expect(await page.evaluate(() => localStorage.getItem('searchKeyHistory'))).toBe('["咖啡"]')
})

test('a list that is sorted while it loads shows only the new order', async ({ phone }) => {
  await phone.order({ path: goodsList, delay: 1500 })
  const late = phone.answered(goodsList)
  await phone.open('/pagesGoods/goodList/index')
  await phone.screen.getByRole('button', { name: '价格' }).click()
  const prices = phone.screen.locator('.found-goods .goods-card:not(.waiting) .goods-card-price')
  await expect(prices.first()).toBeVisible()
  const cheapest = await prices.first().textContent()
  await late
  expect(await prices.first().textContent()).toBe(cheapest)
  const orders = (await phone.calls(goodsList)).map(({ data }) => `${data.page} ${data.sort} ${data.by}`)
  expect(orders.slice(0, 2)).toEqual(['1  ', '1 price asc'])
})

test('a high price stays whole in three columns', async ({ phone, page }) => {
  const { list } = (await (await page.request.get(`/mall${goodsList}?page=1`)).json()) as { list: object[] }
  const expensive = list.slice(0, 3).map((goods) => ({ ...goods, price: '9999.99', activities: {} }))
  await phone.order({ path: goodsList, data: { list: expensive }, times: 99 })
  await page.setViewportSize({ width: 320, height: 700 })
  await phone.open('/pagesCustom/index/index?pageId=7')
  const amount = phone.screen.locator('.goods-list.three .goods-card-amount').first()
  await amount.scrollIntoViewIfNeeded()
  await expect(amount).toHaveText('￥9999.99')
  const { lines, end, icon } = await amount.evaluate((element) => ({
    lines: element.getClientRects().length,
    end: element.getBoundingClientRect().right,
    icon: element.closest('.goods-card')!.querySelector('.goods-card-buy i')!.getBoundingClientRect().left,
  }))
  expect(lines).toBe(1)
  expect(end).toBeLessThanOrEqual(icon)
})

test('products that failed to load can be loaded again, and a filter counts once it is confirmed', async ({
  phone,
  page,
}) => {
  await phone.open('/pagesGoods/search/index')
  await phone.screen.getByRole('searchbox').fill('新')
  await phone.order({ path: goodsList, error: 1 })
  await page.keyboard.press('Enter')
  await phone.screen.getByRole('button', { name: '重试' }).click()
  await expect(phone.screen.locator('.found-goods .goods-card-price').first()).toBeVisible()

  await phone.screen.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('button', { name: '鞋靴' }).click()
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await phone.isAt('/pagesGoods/goodList/index')
  await phone.screen.getByRole('button', { name: '筛选' }).click()
  await expect(page.getByRole('button', { name: '鞋靴' })).toHaveAttribute('aria-pressed', 'false')
  await page.getByRole('button', { name: '上装' }).click()
  await page.getByRole('button', { name: '鞋靴' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await expect.poll(async () => (await phone.calls(goodsList)).at(-1)?.data.category_id).toBe('101,201,')
})

test('a custom page with nothing but a search bar is ready', async ({ phone, page }) => {
  const design = '/apps/diypage/page/get'
  const reply = (await (await page.request.get(`/mall${design}?type=0&id=2`)).json()) as { page: { content: object[] } }
  await phone.order({ path: design, data: { page: { ...reply.page, content: reply.page.content.slice(0, 1) } } })
  await phone.open('/pagesCustom/index/index?pageId=2')
  await expect(phone.screen.locator('.fixed-search-box')).toBeVisible()
  await expect(phone.screen.getByText('加载中')).toBeHidden()
})

test('a product whose design failed to load can be loaded again', async ({ phone, page }) => {
  const design = '**/apps/diypage/page/get*'
  await page.route(design, (route) => route.abort())
  await phone.open('/pagesGoods/detail/index?goods_id=1021')
  const retry = phone.screen.getByRole('button', { name: '重试' })
  await expect(retry).toBeVisible()
  // The page still asks for its design again by itself.
  await page.evaluate(() => new Promise((end) => setTimeout(end, 2000)))
  await page.unroute(design)
  await retry.click()
  await expect(phone.screen.getByText('加入购物车')).toBeVisible()
})
