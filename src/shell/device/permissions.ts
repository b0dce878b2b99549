import { showDialog } from '../dialogs'
import { facility } from './facility'
import type { Permission } from './types'

/** The browser's names of the permissions. Choosing pictures needs none. */
const names: Record<Exclude<Permission, 'photoLibrary'>, string> = {
  location: 'geolocation',
  camera: 'camera',
  notifications: 'notifications',
}

export const isPermitted = facility(
  async (permission: Permission): Promise<boolean> => {
    if (permission === 'photoLibrary') return true
    try {
      return (await navigator.permissions.query({ name: names[permission] as PermissionName })).state === 'granted'
    } catch {
      // This browser does not know the permission.
      return false
    }
  },
  (phone) => phone.isPermitted,
)

/** Opens the app's page in the phone's settings. In a browser a dialog explains where to find them. */
export const openAppSettings = facility(
  async () => {
    await showDialog({
      title: '修改权限',
      content: '请在浏览器的网站设置中修改本商城的权限',
      confirmText: '知道了',
      showCancel: false,
    })
  },
  (phone) => phone.openAppSettings,
)
