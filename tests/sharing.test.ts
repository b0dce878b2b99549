import decodeCode from 'qr/decode.js'
import { expect, test } from './phone'

test('the code of a goods poster leads where its copied link does', async ({ phone, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await phone.openAs('13800000001', '/pagesGoods/detail/index?goods_id=1')
  await phone.screen.getByText('分享', { exact: true }).click()
  await page.getByRole('button', { name: '生成海报' }).click()
  const poster = page.getByAltText('海报')
  await expect(poster).toBeVisible()
  // Its lower right, where the design has the code: the whole picture takes long to come over.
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
