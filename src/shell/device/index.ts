import type { Palette } from './painter'

export { cacheSize, clearCache } from './cache'
export { codePicture } from './code'
export { connections, type ChatPlugin } from './connections'
export { isPermitted, NotPermitted, openAppSettings } from './permissions'
export type { Palette, PaletteView, PictureView, TextView } from './painter'
export {
  appVersion,
  bottomInset,
  call,
  colourBars,
  hideKeyboard,
  networkType,
  onBackButton,
  onResize,
  quitApp,
} from './phone'
export { deviceModel, platformName } from './platform'
export { choosePictures, download, drawPicture, pictureInfo, previewPictures, savePicture } from './pictures'
export type { PickedPicture } from './pictures'
export { currentPosition, openMap, type Place } from './position'
export { push, type PushMessage } from './push'
export {
  openEnterpriseChat,
  openOutside,
  requestPayment,
  scanCode,
  weChatAuthorisationCode,
  type PaymentProvider,
  type PaymentResult,
} from './services'
export { setClipboard, share, type Shared } from './share'

/** Gives the picture that a palette describes. Few visits paint one: the painter comes with the first. */
export const paint = async (palette: Palette, pixels: number) => (await import('./painter')).paint(palette, pixels)
