import { config } from '@/static/settings'

/** Where the shop keeps its files; nothing where they lie with those of the platform. */
export interface ShopStorage {
  attachmentUrl: string
  attachmentSuffix: string
}

/** A video has no compression suffix; what the platform manages always lies in its own storage. */
export type FileKind = 'video' | 'manage'

/** Whole addresses, data and files on the phone. */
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
