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
