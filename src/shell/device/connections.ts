import type { Connections } from './types'

/**
 * Connect other makers' kits here, such as those for WeChat and Alipay. For those missing the app says "暂不支持". Only
 * builds for the demo mall, which have no back end's address, contain the sheets that replace the kits.
 */
const own: Connections = {}

export const connections = async (): Promise<Connections> =>
  import.meta.env.VITE_BASE_URL ? own : (await import('./demoMall')).standIns
