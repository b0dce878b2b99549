import type { Palette } from './painter'

export { cacheSize, clearCache } from './cache'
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
} from './phone'
export { deviceModel, platformName } from './platform'
export {
  choosePictures,
  download,
  drawPicture,
  pictureInfo,
  pictureReady,
  previewPictures,
  savePicture,
} from './pictures'
export type { PickedPicture } from './pictures'
export { currentPosition, openMap, type Place } from './position'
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

/** Gives the picture that a palette describes. Few visits paint one: the painter comes with the first. */
export const paint = async (palette: Palette, pixels: number) => (await import('./painter')).paint(palette, pixels)
