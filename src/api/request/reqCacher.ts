import type { EndpointDef } from '@/api/endpoint'
import { deepCopy } from '@/util/objects'
import { learnShapes, readReply } from './readReply'
import { transport } from './transport'
import type { CallData, Reply, RequestInfo } from './types'

export interface Call {
  endpoint: EndpointDef<unknown, unknown>
  data: CallData
  requestInfo: RequestInfo
}

/** Calls with equal keys are the same call; their settings may differ. */
const keyOf = ({ data, requestInfo: { moduleName, apiName } }: Call) => JSON.stringify([data, moduleName, apiName])

/** Caches the successful replies of GET calls, and lets identical calls share one request while it is on its way. */
class RequestCacher {
  private cache = new Map<string, { time: number; reply: Reply }>()
  private inFlight = new Map<string, Promise<Reply>>()

  isRequesting(call: Call): Promise<Reply> {
    const key = keyOf(call)
    let request = this.inFlight.get(key)
    if (!request) {
      const { method, api, needSession } = call.endpoint
      const answer = transport[method](api, call.data, needSession)
      request = Promise.all([answer, learnShapes(call.requestInfo.moduleName)]).then(([reply]) =>
        readReply(reply as Reply, call.requestInfo),
      )
      this.inFlight.set(key, request)
    }
    return request
  }

  clearRequesting(call: Call) {
    this.inFlight.delete(keyOf(call))
  }

  setCache(call: Call, reply: Reply) {
    if (reply.error === 0) this.cache.set(keyOf(call), { time: Date.now(), reply })
  }

  /** How old the reply may be is up to the call that reads it, not to the one that stored it. */
  getCache(call: Call): Reply | undefined {
    const key = keyOf(call)
    const entry = this.cache.get(key)
    if (!entry) return undefined
    if (Date.now() - entry.time < call.requestInfo.settings.cache) return { ...deepCopy(entry.reply), StatusCode: 302 }
    this.cache.delete(key)
    return undefined
  }

  /** Requests on their way are forgotten too: later calls must not share them. */
  clearAllCache() {
    this.cache.clear()
    this.inFlight.clear()
  }
}

export const reqCacher = new RequestCacher()
