import { showDialog } from '../dialogs'
import { platformName } from './phone'

export type Permission = 'location' | 'camera' | 'calendar' | 'photoLibrary' | 'notifications'

/** The web view's names. The phone's own picture chooser needs no permission. */
const names: Record<Exclude<Permission, 'photoLibrary'>, string> = {
  location: 'geolocation',
  camera: 'camera',
  calendar: 'calendar',
  notifications: 'notifications',
}

export const isPermitted = async (permission: Permission): Promise<boolean> => {
  if (permission === 'photoLibrary') return true
  try {
    return (await navigator.permissions.query({ name: names[permission] as PermissionName })).state === 'granted'
  } catch {
    // The web view does not know it.
    return false
  }
}

/** Opens the app's page in the phone's settings; where only the shopper can, it tells him the way. */
export const openAppSettings = async () => {
  const { Capacitor } = await import('@capacitor/core')
  const isApp = Capacitor.isNativePlatform()
  if (isApp && platformName() === 'ios') return window.location.assign('app-settings:')
  await showDialog({
    title: '修改权限',
    content: isApp
      ? '请打开手机的「设置」，在「应用」中找到本商城并修改权限'
      : '请在浏览器的网站设置中修改本商城的权限',
    confirmText: '知道了',
    showCancel: false,
  })
}
