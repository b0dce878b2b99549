import { getPreviewH5Url, isMultiMerchant } from '@/mall'
import { codePicture } from '@/shell'

/** What the shop scans: its page that verifies the code; the merchants of a mall scan the code alone. */
export const voucherCodePicture = (code: string) =>
  codePicture(isMultiMerchant() ? code : getPreviewH5Url('/pagesWriteOff/goods/index', { qrcode: code }))
