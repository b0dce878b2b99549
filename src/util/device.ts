import { scanCode, showToast } from '@/shell'

/** Returns the text of a scanned code; -1 if the shopper cancels, or the camera can't be used. */
export const scanQRCode = async (): Promise<string | -1> => {
  try {
    return (await scanCode()) || -1
  } catch (failure) {
    console.error('No code could be scanned', failure)
    showToast('无法扫码，请检查相机权限')
    return -1
  }
}

/** Checks that a verification code has eight digits; if not, shows the message. */
export const checkQRcord = (code: string, message: string) => {
  const isCode = code.length === 8 && !Number.isNaN(Number(code))
  if (!isCode) showToast(message)
  return isCode
}
