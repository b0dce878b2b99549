import { expect, test } from './phone'

test('the customer service is told who asks, and answers', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesCustomer/index')
  const address = await page.locator('iframe').getAttribute('src')
  expect(address).toMatch(
    /\/h5\?shop_id=1&source=&sub_shop_id=0&api_key=demo&nickname=%[^&]+&hash_member_id=[^&]+&avatar=/,
  )
  const chat = page.frameLocator('iframe')
  await expect(chat.getByText('林小满好')).toBeVisible()
  await chat.getByLabel('消息').fill('能开发票吗')
  await chat.getByRole('button', { name: '发送' }).click()
  await expect(chat.getByText('电子发票')).toBeVisible()
})

test.describe('a link to another site', () => {
  for (const [link, address] of [
    ['shop.example/news/', 'https://shop.example/news'],
    ['http://shop.example/?to=/', 'http://shop.example/?to='],
    ['javascript:alert("http")', undefined],
  ]) {
    test(`${link} opens ${address ?? 'nothing'}`, async ({ phone, page }) => {
      await page.route(
        (url) => url.hostname === 'shop.example',
        (route) => route.fulfill({ body: '' }),
      )
      await phone.open(`/pagesOthers/webview?link=${encodeURIComponent(link!)}`)
      if (address) await expect(page.locator('iframe')).toHaveAttribute('src', address)
      else await expect(phone.screen.getByText('链接无效')).toBeVisible()
    })
  }
})
