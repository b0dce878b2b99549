import { deviceModel, platformName, scanCode, sessionStorage, showToast } from '@/shell'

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

type System = ReturnType<typeof platformName>
let system: System | undefined

/** A promise at the first call, the text itself from then on. */
export const operationSystem = (): Promise<System> | System => {
  if (system) return system
  system = platformName()
  return Promise.resolve(system)
}

const readSystem = () => ({
  platform: platformName(),
  model: deviceModel(),
  windowWidth: window.innerWidth,
  windowHeight: window.innerHeight,
  pixelRatio: window.devicePixelRatio,
})

/** Read once a run. */
export const getSystemInfoSync = (): ReturnType<typeof readSystem> => {
  const stored = sessionStorage.getItem('getSystemInfo')
  if (stored) return JSON.parse(stored)
  const information = readSystem()
  sessionStorage.setItem('getSystemInfo', JSON.stringify(information))
  return information
}

export const is_iphoneX = () => deviceModel() === 'iPhone X'
