import type { EndpointDef } from '@/api/endpoint'
import { deepCopy } from '@/util/objects'
import { transport } from '.'
import { learnShapes, readReply } from './readReply'
import type { CallData, Reply, RequestInfo } from './types'

export interface Call {
  endpoint: EndpointDef<unknown, unknown>
  data: CallData
  requestInfo: RequestInfo
}

/** Two calls are the same call when their keys are equal; the settings play no part. */
const keyOf = ({ data, requestInfo: { moduleName, apiName } }: Call) => JSON.stringify([data, moduleName, apiName])

/** Keeps the successful replies of GET calls for a while, and lets identical calls in flight share one request. */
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

  /** The age counts against the time to live of the call that reads, not of the one that stored. */
  getCache(call: Call): Reply | undefined {
    const key = keyOf(call)
    const entry = this.cache.get(key)
    if (!entry) return undefined
    if (Date.now() - entry.time < call.requestInfo.settings.cache) return { ...deepCopy(entry.reply), StatusCode: 302 }
    this.cache.delete(key)
    return undefined
  }

  /** Also what is on its way is no answer to whoever asks from now on. */
  clearAllCache() {
    this.cache.clear()
    this.inFlight.clear()
  }
}

export const reqCacher = new RequestCacher()
