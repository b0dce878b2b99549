// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest'
import { installBridge, type PhoneAnswers } from '../../../tests/bridge'

const answers: PhoneAnswers = {
  'Network.getStatus': { value: { connectionType: 'cellular' } },
  'Clipboard.write': {},
  'Share.share': { value: {} },
  'AppLauncher.openUrl': { value: { completed: true } },
  'Browser.open': {},
  'SystemBars.setStyle': {},
  'Geolocation.getCurrentPosition': { value: { coords: { latitude: 31.2, longitude: 121.4 } } },
  'Geolocation.checkPermissions': { value: { location: 'denied', coarseLocation: 'granted' } },
  'Camera.checkPermissions': { value: { camera: 'prompt', photos: 'limited' } },
  'PushNotifications.checkPermissions': { value: { receive: 'denied' } },
  'PushNotifications.requestPermissions': { value: { receive: 'denied' } },
  'PushNotifications.register': {},
  'NativeSettings.open': { value: { status: true } },
  'LocalNotifications.schedule': { value: { notifications: [] } },
  'Badge.set': {},
  'Badge.clear': {},
  'App.getInfo': { value: { version: '3.1.4' } },
  'CapacitorBarcodeScanner.scanBarcode': { value: { ScanResult: '12345678' } },
  'Camera.takePhoto': {},
  'Media.getAlbumsPath': { value: { path: '/media' } },
  'Media.createAlbum': { refusal: { message: 'Album already exists', code: 'filesystemError' } },
  'Media.savePhoto': {},
}
const refuse = (method: string, message: string, code?: string) => {
  answers[method] = { refusal: { message, code } }
}

// The plugins' core checks for the phone when it is imported.
installBridge(answers)
const device = await import('.')
const sent = (method: string) =>
  window.bridge.calls.filter((call) => call.method === method).map((call) => call.options)

beforeEach(() => {
  window.bridge.calls.length = 0
})

it.each<[name: string, use: () => Promise<unknown>, result: unknown, method: string, options?: unknown]>([
  ['the network', () => device.networkType(), 'cellular', 'Network.getStatus'],
  ['the clipboard', () => device.setClipboard('券码 8'), undefined, 'Clipboard.write', { string: '券码 8' }],
  [
    'its other apps to share with',
    async () =>
      (await import('./share')).sendElsewhere({ title: '茶壶', desc: '手作', link: 'https://a.cn', imageUrl: '' }),
    undefined,
    'Share.share',
    { title: '茶壶', text: '手作', url: 'https://a.cn' },
  ],
  [
    'an address outside',
    () => device.openOutside('market://details?id=1'),
    undefined,
    'AppLauncher.openUrl',
    { url: 'market://details?id=1' },
  ],
  ['another site', () => device.showSite('https://a.cn'), true, 'Browser.open', { url: 'https://a.cn' }],
  ['the bars over a dark page', () => device.colourBars('light'), undefined, 'SystemBars.setStyle', { style: 'DARK' }],
  [
    'the position',
    () => device.currentPosition(),
    { latitude: 31.2, longitude: 121.4 },
    'Geolocation.getCurrentPosition',
  ],
  ['the right to the position', () => device.isPermitted('location'), true, 'Geolocation.checkPermissions'],
  ['the right to the camera', () => device.isPermitted('camera'), false, 'Camera.checkPermissions'],
  ['the right to the album', () => device.isPermitted('photoLibrary'), true, 'Camera.checkPermissions'],
  ['the right to notices', () => device.isPermitted('notifications'), false, 'PushNotifications.checkPermissions'],
  [
    'the settings',
    () => device.openAppSettings(),
    undefined,
    'NativeSettings.open',
    { optionAndroid: 'application_details', optionIOS: 'app' },
  ],
  ['the version', () => device.appVersion(), '3.1.4', 'App.getInfo'],
  [
    'the scanner',
    () => device.scanCode(),
    '12345678',
    'CapacitorBarcodeScanner.scanBarcode',
    expect.objectContaining({ hint: 17 }),
  ],
])('asks the phone for %s', async (_name, use, result, method, options) => {
  expect(await use()).toEqual(result)
  expect(sent(method)).toEqual([options])
})

it('saves a picture to the album, and reports a missing permission differently from a failure', async () => {
  const blob = async () => new Blob(['x'], { type: 'image/png' })
  vi.stubGlobal('fetch', async () => ({ ok: true, blob }))
  await device.savePicture('blob:poster')
  expect(sent('Media.savePhoto')).toEqual([
    { path: expect.stringMatching(/^data:image\/png;base64,/), albumIdentifier: '/media/Tessaro商城' },
  ])
  refuse('Media.savePhoto', 'No access', 'accessDenied')
  await expect(device.savePicture('blob:poster')).rejects.toBeInstanceOf(device.NotPermitted)
  refuse('Media.savePhoto', 'Disk full', 'filesystemError')
  await expect(device.savePicture('blob:poster')).rejects.not.toBeInstanceOf(device.NotPermitted)
  vi.unstubAllGlobals()
})

it('returns no picture when the camera is closed, and rejects when it is forbidden', async () => {
  refuse('Camera.takePhoto', "Couldn't take photo because the process was canceled.", 'OS-PLUG-CAMR-0006')
  expect(await device.choosePictures({ count: 1, source: 'camera' })).toEqual([])
  refuse('Camera.takePhoto', "Couldn't access camera.", 'OS-PLUG-CAMR-0003')
  await expect(device.choosePictures({ count: 1, source: 'camera' })).rejects.toThrow('access')
})

it('rejects with a reason when nothing can be opened, found or scanned', async () => {
  answers['AppLauncher.openUrl'] = { value: { completed: false } }
  await expect(device.openOutside('https://example.com')).rejects.toThrow('Nothing on this phone opens')
  refuse('Geolocation.getCurrentPosition', 'Location permission denied')
  await expect(device.currentPosition()).rejects.toThrow('denied')
  refuse('Geolocation.checkPermissions', 'Location services are not enabled')
  expect(await device.isPermitted('location')).toBe(false)
  refuse('CapacitorBarcodeScanner.scanBarcode', 'Camera access denied', 'OS-PLUG-BARC-0007')
  await expect(device.scanCode()).rejects.toThrow('denied')
  refuse('CapacitorBarcodeScanner.scanBarcode', 'Cancelled', 'OS-PLUG-BARC-0006')
  expect(await device.scanCode()).toBe('')
})

it('passes on messages of the push service, and shows notifications of its own', async () => {
  const [tapped, received] = [vi.fn(), vi.fn()]
  device.push.onTap(tapped)
  device.push.onReceive(received)
  await device.push.listen()
  const notification = { title: '已发货', body: '点击查看', data: { payload: '{"page":"/pagesOrder/list"}' } }
  window.bridge.tell('PushNotifications.pushNotificationActionPerformed', { notification })
  const message = { title: '已发货', content: '点击查看', payload: { page: '/pagesOrder/list' } }
  expect(tapped).toHaveBeenLastCalledWith(message)
  window.bridge.tell('PushNotifications.pushNotificationReceived', { data: { page: '/', aps: {} } })
  expect(received).toHaveBeenLastCalledWith({ payload: { page: '/', aps: {} }, aps: {}, type: 'receive' })

  await device.push.notify({ title: '开团', content: '还差一人', payload: '/pagesCart/index' })
  const [{ notifications }] = sent('LocalNotifications.schedule') as [{ notifications: [{ extra: string }] }]
  window.bridge.tell('LocalNotifications.localNotificationActionPerformed', { notification: notifications[0] })
  expect(tapped).toHaveBeenLastCalledWith({ title: '开团', content: '还差一人', payload: '/pagesCart/index' })

  expect(device.push.setBadge(0)).toBe(true)
  await vi.waitFor(() => expect(sent('Badge.clear')).toHaveLength(1))
})

it('registers with the push service, even without the permission to show notifications', async () => {
  const { subscribeToPush } = await import('./plugins')
  const id = subscribeToPush()
  await vi.waitFor(() => expect(sent('PushNotifications.register')).toHaveLength(1))
  window.bridge.tell('PushNotifications.registration', { value: 'token-1' })
  expect(await id).toBe('token-1')
})

it('uses an id of its own if the phone can not be registered', async () => {
  vi.stubEnv('VITE_PUSH_MESSAGES', '1')
  const id = device.push.subscribe()
  await vi.waitFor(() => expect(sent('PushNotifications.register')).toHaveLength(1))
  window.bridge.tell('PushNotifications.registrationError', { error: 'SERVICE_NOT_AVAILABLE' })
  expect(await id).toMatch(/^[\da-f]{32}$/)
  vi.unstubAllEnvs()
})
