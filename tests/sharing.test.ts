import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import decodeCode from 'qr/decode.js'
import { expect, test } from './phone'

test("the QR code on a product's poster has the same link as the copied one", async ({ phone, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  // Square corners with a border, a box for the code that isn't square, and a picture that never answers.
  const design = '/apps/poster/index/goods'
  const { data } = (await (await page.request.get(`/mall${design}`)).json()) as { data: { content: string } }
  const bordered = { params: { bordershow: '1', borderradius: '1' }, style: { borderwidth: 4, bordercolor: '#000' } }
  const elements = (JSON.parse(data.content) as { id: string; params: object; style: object }[]).map(
    ({ id, params, style }) => ({
      id,
      params: { ...params, ...bordered.params },
      style: { ...style, ...bordered.style, ...(id === 'poster_qrcode' && { height: 140 }) },
    }),
  )
  const unanswered = { id: 'poster_img', params: { imgurl: 'unanswered.png' }, style: { width: 40, height: 40 } }
  await phone.order({ path: design, data: { data: { content: JSON.stringify([...elements, unanswered]) } } })
  await page.route('**/unanswered.png', () => {})

  await phone.openAs('13800000001', '/pagesGoods/detail/index?goods_id=1')
  await phone.screen.getByText('分享', { exact: true }).click()
  await page.getByRole('button', { name: '生成海报' }).click()
  const poster = page.getByAltText('海报')
  await expect(poster).toBeVisible()
  // Only the lower right part, where the design has the code: it takes long to copy the whole picture.
  const corner = await poster.evaluate((image: HTMLImageElement) => {
    const canvas = document.createElement('canvas')
    const [width, height] = [image.naturalWidth / 2, image.naturalHeight / 3]
    Object.assign(canvas, { width, height })
    const brush = canvas.getContext('2d')!
    brush.drawImage(image, -width, -2 * height)
    return { width: canvas.width, height: canvas.height, data: [...brush.getImageData(0, 0, width, height).data] }
  })
  const link = decodeCode({ ...corner, data: Uint8Array.from(corner.data) })
  expect(link).toMatch(/goods_id=1&inviter_id=/)

  await page.getByRole('button', { name: '复制链接' }).click()
  await expect(poster).toBeHidden()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(link)
})

test('a share card has its picture although the host sends CORS headers only to requests with an origin', async ({
  phone,
  page,
}) => {
  const host = createServer(({ headers: { origin } }, answer) => {
    answer.writeHead(200, {
      'content-type': 'image/svg+xml',
      'cache-control': 'max-age=3600',
      ...(origin && { 'access-control-allow-origin': origin }),
    })
    answer.end('<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300"/>')
  }).listen(0)
  const shop_attachment_url = `http://127.0.0.1:${(host.address() as AddressInfo).port}/`
  await phone.openAs('13800000001', '/')
  const settings = (await (await page.request.get('/mall/index/get-set')).json()) as object
  const data = { ...settings, storage: { storage_model: 20, type: 'local' }, shop_attachment_url }
  await phone.order({ path: '/index/get-set', data, times: 9 })
  await phone.open('/pagesGoods/detail/index?goods_id=1')
  // The browser has now cached the picture as it was loaded for the page, without CORS.
  await expect(phone.screen.locator(`img[src^="${shop_attachment_url}"]`).first()).toBeVisible()
  await phone.screen.getByRole('button', { name: '分享' }).first().click()
  await expect(page.locator('.share-sheet-picture')).toHaveAttribute('src', /^blob:/)
  host.close()
})
