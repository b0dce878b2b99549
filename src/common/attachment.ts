import { config } from '@/static/settings'

/** Where the shop stores its files; the texts are empty if they are on the platform's own storage. */
export interface ShopStorage {
  attachmentUrl: string
  attachmentSuffix: string
}

/** The address of a video gets no compression suffix. "manage" files are always on the platform's own storage. */
export type FileKind = 'video' | 'manage'

/** Complete addresses, data URLs, and files on the phone. */
const isWhole = /^data:|https?:\/\/|capacitor:\/\/|wxfile:\/\/|file:\/\/\/|_doc\/|ttfile:\/\/temp\//

export const storedFile = ({ attachmentUrl, attachmentSuffix }: ShopStorage, path: string, kind?: FileKind) => {
  if (!attachmentUrl || (kind && kind !== 'video')) return config.attachment_url.replace(/\/?$/, '/') + path
  return attachmentUrl + path + (!kind && attachmentSuffix ? `?${attachmentSuffix}` : '')
}

/** The address of an uploaded file. */
export const attachment = (storage: ShopStorage, path: string, kind?: FileKind) => {
  if (!path || isWhole.test(path)) return path
  return path.startsWith('/') ? config.public_url + path.slice(1) : storedFile(storage, path, kind)
}
