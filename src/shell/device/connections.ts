import type { Connections } from './types'

/**
 * Where a deployment connects its kits: `own` names what it has, and what is absent says "暂不支持". A build without the
 * address of a back end serves the demo mall, whose sheets stand in for them; no other build contains these.
 */
const own: Connections = {}

export const connections = async (): Promise<Connections> =>
  import.meta.env.VITE_BASE_URL ? own : (await import('./demoMall')).standIns
