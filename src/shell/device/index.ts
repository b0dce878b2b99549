import type { Palette } from './painter'
import type * as photos from './photos'

export { cacheSize, clearCache } from './cache'
export { choosePictures } from './choose'
export { codePicture } from './code'
export { connections } from './connections'
export { isPhone } from './facility'
export { isPermitted, openAppSettings } from './permissions'
export type { Palette, PaletteView, PictureView, TextView } from './painter'
export {
  appVersion,
  bottomInset,
  call,
  colourBars,
  hideKeyboard,
  keepSizeForFields,
  networkType,
  onBackButton,
  onResize,
  quitApp,
  showPresses,
} from './phone'
export { platformName } from './platform'
export { download, pictureInfo, pictureReady, previewPictures, savePicture } from './pictures'
export type { PickedPicture } from './photos'
export { currentPosition, openMap } from './position'
export { push } from './push'
export {
  openEnterpriseChat,
  openOutside,
  requestPayment,
  scanCode,
  showSite,
  weChatAuthorisationCode,
} from './services'
export { setClipboard, share } from './share'
export { NotPermitted, type ChatPlugin, type PaymentProvider, type PushMessage } from './types'

// Few visits draw a picture, so the code for that is loaded on demand.
export const drawPicture: typeof photos.drawPicture = async (source, size) =>
  (await import('./photos')).drawPicture(source, size)

/** Draws a picture from a palette and returns its address. */
export const paint = async (palette: Palette, pixels: number) => (await import('./painter')).paint(palette, pixels)
