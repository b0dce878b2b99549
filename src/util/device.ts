import { scanCode, showToast } from '@/shell'

/** The text of a scanned code, or -1 when the shopper gives up. */
export const scanQRCode = async (): Promise<string | -1> => {
  try {
    return (await scanCode()) || -1
  } catch (failure) {
    console.error('No code could be scanned', failure)
    showToast('无法扫码，请检查相机权限')
    return -1
  }
}

/** Verification codes have eight digits; anything else is refused with the message. */
export const checkQRcord = (code: string, message: string) => {
  const isCode = code.length === 8 && !Number.isNaN(Number(code))
  if (!isCode) showToast(message)
  return isCode
}
