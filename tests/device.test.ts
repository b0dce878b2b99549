import type { Locator } from '@playwright/test'
import { installBridge, type PhoneAnswers } from './bridge'
import { expect, test } from './phone'

const answers: PhoneAnswers = {
  'Network.getStatus': { value: { connectionType: 'wifi' } },
  'SystemBars.setStyle': {},
  'Badge.clear': {},
  'App.getInfo': { value: { version: '3.1.4' } },
  'App.exitApp': {},
  'Browser.open': {},
  'PushNotifications.checkPermissions': { value: { receive: 'denied' } },
  'NativeSettings.open': { value: { status: true } },
  'Media.getAlbumsPath': { value: { path: '/media' } },
  'Media.createAlbum': {},
  'Media.savePhoto': { refusal: { message: 'No access', code: 'accessDenied' } },
}

test('on a phone the app uses its bars, back button, messages, settings and album', async ({ phone, page }) => {
  await page.addInitScript(installBridge, answers)
  const tell = (event: string, data = {}) =>
    page.evaluate(([event, data]) => window.bridge.tell(event, data), [event, data] as const)
  const asked = (method: string) =>
    page.evaluate((method) => window.bridge.calls.filter((call) => call.method === method).length, method)

  await phone.openAs('13800000001', '/')
  await expect.poll(() => asked('SystemBars.setStyle')).toBeGreaterThan(0)

  const notification = { title: '有新的优惠', data: { payload: '{"page":"/pagesMember/setting/index"}' } }
  await tell('PushNotifications.pushNotificationActionPerformed', { notification })
  await phone.isAt('/pagesMember/setting/index')
  await expect.poll(() => asked('Badge.clear')).toBe(1)
  await expect(phone.screen).toContainText('V3.1.4')

  // Other people's pages lie over the app, out of its reach.
  await tell('PushNotifications.pushNotificationActionPerformed', {
    notification: { title: '活动', data: { payload: '{"page":"https://example.com/sale"}' } },
  })
  await expect.poll(() => asked('Browser.open')).toBe(1)
  await phone.isAt('/pagesMember/setting/index')

  await tell('App.backButton')
  await phone.isAt('/pages/index/index')
  await expect(page.locator('.page')).toHaveCount(1)
  await tell('App.backButton')
  await expect.poll(() => asked('App.exitApp')).toBe(1)

  await phone.open('/pagesGoods/detail/index?goods_id=1016')
  await phone.screen.getByText('分享', { exact: true }).click()
  await page.getByRole('button', { name: '生成海报' }).click()
  await page.getByRole('button', { name: '保存' }).click()
  await expect(page.getByText('无相册读写权限')).toBeVisible()
})

test('wheels and pictures can be turned without a finger', async ({ phone, page }) => {
  await phone.openAs('13800000001', '/pagesMember/memberInfo/index')
  await phone.screen.getByText('出生日期').click()
  const [year, month] = [0, 1].map((place) => page.getByRole('slider', { name: '出生日期' }).nth(place))
  await expect(year).toHaveAttribute('aria-valuetext', '1995年')
  await year.press('ArrowDown')
  await month.press('ArrowLeft')
  await page.getByRole('button', { name: '确定' }).click()
  await expect(phone.screen.getByText('1996-04-21')).toBeVisible()

  await phone.open('/pagesGoods/detail/index?goods_id=1001')
  // Some screen readers send a click alone, without a touch before it.
  await phone.screen.getByRole('button', { name: '第1张图片' }).first().dispatchEvent('click')
  const viewer = page.getByRole('dialog', { name: '图片预览' })
  await viewer.getByRole('slider').press('ArrowRight')
  await expect(viewer.getByRole('img', { name: '第2张图片' })).toBeVisible()
  await viewer.getByRole('button', { name: '关闭' }).dispatchEvent('click')
  await expect(viewer).toHaveCount(0)
})

test('on a phone held sideways, what one types shows above the keyboard', async ({ phone, page }) => {
  const types = async (field: Locator) => {
    await page.setViewportSize({ width: 812, height: 375 })
    await field.click()
    await page.setViewportSize({ width: 812, height: 170 })
    await field.evaluate((element) => element.scrollIntoView({ block: 'nearest' }))
    // Nothing lies over it.
    const isFree = (element: Element) => {
      const { left, top, width, height } = element.getBoundingClientRect()
      return element.contains(document.elementFromPoint(left + width / 2, top + height / 2))
    }
    expect(await field.evaluate(isFree)).toBe(true)
  }
  await phone.openAs('13800000001', '/pagesDropShip/index')
  await types(phone.screen.getByPlaceholder('请输入联系电话'))
  await phone.open('/pagesGoods/detail/index?goods_id=1017')
  await phone.screen.getByText('加入购物车').click()
  await types(page.getByRole('dialog').getByPlaceholder('最多8个字'))
  await phone.open('/pagesGiftCard/my/detail?id=2')
  await phone.screen.getByText('送给朋友').click()
  await types(page.getByRole('dialog').getByRole('textbox'))
})
