import { getPreviewH5Url, isMultiMerchant } from '@/mall'
import { codePicture } from '@/shell'

/** The QR code: the address of the page that verifies the code or, in a mall of merchants, the code alone. */
export const voucherCodePicture = (code: string) =>
  codePicture(isMultiMerchant() ? code : getPreviewH5Url('/pagesWriteOff/goods/index', { qrcode: code }))
