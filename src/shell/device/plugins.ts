import { Media } from '@capacitor-community/media'
import { AppLauncher } from '@capacitor/app-launcher'
import { Browser } from '@capacitor/browser'
import { Camera } from '@capacitor/camera'
import { Clipboard } from '@capacitor/clipboard'
import { SystemBars, SystemBarsStyle } from '@capacitor/core'
import { Geolocation } from '@capacitor/geolocation'
import { LocalNotifications } from '@capacitor/local-notifications'
import { Network } from '@capacitor/network'
import { PushNotifications, type PushNotificationSchema } from '@capacitor/push-notifications'
import { Share } from '@capacitor/share'
import { Badge } from '@capawesome/capacitor-badge'
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings'
import { config } from '@/static/settings'
import { platformName } from './platform'
import {
  NotPermitted,
  type Permission,
  type PictureSource,
  type PushMessage,
  type Shared,
  type TellOfPush,
} from './types'

/** The phone's side of each `facility`, by means of plugins. Only loaded on a phone. */

const hasCode = (failure: unknown, code: string): failure is Error =>
  failure instanceof Error && 'code' in failure && failure.code === code

export const networkType = async () => (await Network.getStatus()).connectionType

/** The plugin names its styles after the bar: light icons stand on a dark bar. */
export const colourBars = (signs: 'light' | 'dark') =>
  SystemBars.setStyle({ style: signs === 'light' ? SystemBarsStyle.Dark : SystemBarsStyle.Light })

export const setClipboard = (text: string) => Clipboard.write({ string: text })

/** Rejects if the shopper cancels. */
export const sendElsewhere = async ({ title, desc, link }: Shared) => {
  await Share.share({ title, text: desc, url: link })
}

export const openOutside = async (address: string) => {
  const { completed } = await AppLauncher.openUrl({ url: address })
  if (!completed) throw new Error(`Nothing on this phone opens ${address}`)
}

export const showSite = async (address: string) => {
  await Browser.open({ url: address })
  return true
}

const checks: Partial<Record<Permission, () => Promise<string>>> = {
  location: async () => (await Geolocation.checkPermissions()).coarseLocation,
  camera: async () => (await Camera.checkPermissions()).camera,
  photoLibrary: async () => (await Camera.checkPermissions()).photos,
  notifications: async () => (await PushNotifications.checkPermissions()).receive,
}
const allowing = ['granted', 'limited']

export const isPermitted = async (permission: Permission) => {
  // With its location switched off, a phone rejects instead of answering.
  const answer = await checks[permission]?.().catch(() => undefined)
  return allowing.includes(answer ?? '')
}

export const openAppSettings = async () => {
  await NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App })
}

export const pickPictures = async (source: PictureSource, count: number): Promise<Blob[]> => {
  try {
    const results =
      source === 'camera'
        ? [await Camera.takePhoto({})]
        : (await Camera.chooseFromGallery({ allowMultipleSelection: count > 1, limit: count })).results
    return await Promise.all(results.map(async ({ webPath = '' }) => (await fetch(webPath)).blob()))
  } catch (failure) {
    if (failure instanceof Error && /cancel/i.test(failure.message)) return []
    throw failure
  }
}

const dataUrl = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(new Error('The picture could not be read'))
    reader.readAsDataURL(file)
  })

/** Android needs an album to save pictures to. Creates one for the app and returns its path. */
const ownAlbum = async () => {
  const { path } = await Media.getAlbumsPath()
  // Rejects if the album exists already.
  await Media.createAlbum({ name: config.app_name }).catch(() => undefined)
  return `${path}/${config.app_name}`
}

export const savePicture = async (file: Blob) => {
  const albumIdentifier = platformName() === 'android' ? await ownAlbum() : undefined
  try {
    await Media.savePhoto({ path: await dataUrl(file), albumIdentifier })
  } catch (failure) {
    throw hasCode(failure, 'accessDenied') ? new NotPermitted(failure.message) : failure
  }
}

/** The error code of the scanner when the shopper closes it. */
const scanCancelled = 'OS-PLUG-BARC-0006'

export const scanCode = async () => {
  const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint } = await import('@capacitor/barcode-scanner')
  try {
    return (await CapacitorBarcodeScanner.scanBarcode({ hint: CapacitorBarcodeScannerTypeHint.ALL })).ScanResult
  } catch (failure) {
    if (hasCode(failure, scanCancelled)) return ''
    throw failure
  }
}

/** Returns a message's payload. Push services send objects as JSON texts. */
const payloadOf = (data: Record<string, unknown> = {}): PushMessage['payload'] => {
  const { payload = data } = data
  if (typeof payload !== 'string') return payload ?? undefined
  try {
    return JSON.parse(payload) as PushMessage['payload']
  } catch {
    return payload
  }
}

const messageOf = ({ title, body, data }: PushNotificationSchema): PushMessage => ({
  title,
  content: body,
  payload: payloadOf(data),
  aps: data?.aps,
})

/** Reports taps on notifications, also on the app's own, and messages that arrive while the app is open. */
export const listenToPush = async (tell: TellOfPush) => {
  await PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) =>
    tell('tap', messageOf(notification)),
  )
  await PushNotifications.addListener('pushNotificationReceived', (notification) =>
    tell('receive', { ...messageOf(notification), type: 'receive' }),
  )
  await LocalNotifications.addListener('localNotificationActionPerformed', ({ notification: { title, body, extra } }) =>
    tell('tap', { title, content: body, payload: extra }),
  )
}

/**
 * Registers the phone with the push service and returns its id. It works without the permission to show notifications.
 */
export const subscribeToPush = async () => {
  await PushNotifications.requestPermissions()
  const registration = new Promise<string>((resolve, reject) => {
    void PushNotifications.addListener('registration', ({ value }) => resolve(value))
    void PushNotifications.addListener('registrationError', ({ error }) => reject(new Error(error)))
  })
  await PushNotifications.register()
  return registration
}

let noticeId = 0
export const notify = async ({ title, content, payload }: { title: string; content: string; payload: string }) => {
  await LocalNotifications.schedule({ notifications: [{ id: ++noticeId, title, body: content, extra: payload }] })
}

export const setBadge = (count: number) => (count > 0 ? Badge.set({ count }) : Badge.clear())
