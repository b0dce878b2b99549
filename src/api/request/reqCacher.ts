import type { EndpointDef } from '@/api/endpoint'
import { deepCopy } from '@/util/objects'
import { createQueue, hangTime } from '@/util/queue'
import { pause } from '@/util/tasks'
import { learnShapes, readReply } from './readReply'
import { isLoginExpired } from './session'
import { transport } from './transport'
import type { CallData, Reply, RequestInfo, TransportFailure } from './types'

export interface Call {
  endpoint: EndpointDef<unknown, unknown>
  data: CallData
  requestInfo: RequestInfo
}

/** All requests of one call that are on their way. */
interface Requests {
  pending: number
  newest: Promise<Reply>
  /** When the newest one was sent; 0 once later calls must not share it. */
  sent: number
  /** How many changes the mall had answered by then. */
  changes: number
  /** The app has sent the newest one by itself. */
  isUnasked: boolean
}

/** Calls with equal keys are the same call; their settings may differ. */
const keyOf = ({ data, requestInfo: { moduleName, apiName } }: Call) => JSON.stringify([data, moduleName, apiName])

/** Calls with a shorter `cache` want to know how things stand now. */
const shortestCache = 1000

/**
 * What a call takes from a longer cache doesn't depend on the shopper, as the designs of pages: it isn't asked for again
 * after his changes.
 */
const longestCache = 10_000

export const isLook = ({ endpoint: { method, changes = method !== 'get' } }: Call) => !changes

/** The most replies in the cache: the app may stay open for days. */
const mostReplies = 200

/**
 * Milliseconds within which a call that got lost is sent once more: nobody waits for two timeouts. One that is on its way
 * for longer probably hangs, as after a change of the network.
 */
const repeatTime = 15_000

/** Milliseconds that a phone may need for its network after it was asleep. */
const wakeTime = 2000

/** When the app was last put away or taken up again: connections break while it is away. */
let movedAt = 0
globalThis.document?.addEventListener('visibilitychange', () => (movedAt = Date.now()))

/** The calls of each endpoint that have to reach the mall one after another. */
const queues = new Map<string, ReturnType<typeof createQueue>>()

const inTurn = (api: string, send: () => Promise<unknown>) => {
  const queue = queues.get(api) ?? createQueue(hangTime)
  queues.set(api, queue)
  return queue.add(send)
}

/** Sends the call. One that only looks is repeated if it gets lost, or a page might go on showing old data. */
const ask = async (call: Call): Promise<unknown> => {
  const { method, api, needSession } = call.endpoint
  const sent = Date.now()
  const mayRepeat = () => isLook(call) && (Date.now() < sent + repeatTime || movedAt > sent)
  const send = () => transport[method](api, call.data, needSession)
  if (call.endpoint.inTurn) return inTurn(api, send)
  return send().catch(async (failure: TransportFailure) => {
    if (failure.status !== 0 || !mayRepeat()) throw failure
    if (Date.now() < movedAt + wakeTime) await pause(wakeTime)
    return send()
  })
}

/**
 * Caches the successful replies of GET calls, and lets identical calls share one request while it is on its way. What
 * was asked before a change doesn't answer what is asked after it: a call that wants a fresh reply is sent anew, and
 * an earlier one that it has overtaken gets the newer reply too. A look that was on its way when all replies were
 * dropped, or when something changed that a page shows in place, is repeated.
 */
class RequestCacher {
  private cache = new Map<string, { time: number; reply: Reply; changesInPlace: number }>()
  private inFlight = new Map<string, Requests>()
  /** Counts the answers to calls that change something. */
  private changes = 0
  /** Counts how often all replies were dropped, and how often something changed in place. */
  private drops = 0
  private changesInPlace = 0

  isRequesting(call: Call): Promise<Reply> {
    const key = keyOf(call)
    const former = this.inFlight.get(key)
    if (former && this.canShare(call, former)) return this.inOrder(call, former)
    const { changes } = this
    const { isUnasked } = call.requestInfo
    const newest = this.send(call)
    const requests = former ?? { newest, sent: 0, changes, isUnasked, pending: 0 }
    Object.assign(requests, { newest, sent: Date.now(), changes, isUnasked, pending: requests.pending + 1 })
    this.inFlight.set(key, requests)
    const end = () => {
      if (requests.newest === newest) requests.sent = 0
      if (!--requests.pending) this.inFlight.delete(key)
    }
    newest.then(end, end)
    return this.inOrder(call, requests)
  }

  setCache(call: Call, reply: Reply) {
    if (reply.error !== 0 || call.endpoint.method !== 'get') return
    const key = keyOf(call)
    // Added anew, so that the oldest reply is the first one.
    this.cache.delete(key)
    this.cache.set(key, { time: Date.now(), reply, changesInPlace: this.changesInPlace })
    const [oldest] = this.cache.keys()
    if (this.cache.size > mostReplies) this.cache.delete(oldest)
  }

  /** How old the reply may be is up to the call that reads it, not to the one that stored it. */
  getCache(call: Call): Reply | undefined {
    const { cache } = call.requestInfo.settings
    if (cache <= shortestCache) return undefined
    const key = keyOf(call)
    const entry = this.cache.get(key)
    if (!entry) return undefined
    if (Date.now() - entry.time < cache && !this.isOvertaken(call, entry.changesInPlace))
      return { ...deepCopy(entry.reply), StatusCode: 302 }
    this.cache.delete(key)
    return undefined
  }

  /** For another shopper, or another store of the chain: the requests on their way are out of date too. */
  clearAllCache() {
    this.cache.clear()
    this.drops++
    for (const requests of this.inFlight.values()) requests.sent = 0
  }

  private canShare(call: Call, { sent, changes, isUnasked }: Requests) {
    // Another value may wait to be set between two calls that set the same one.
    if (!isLook(call)) return sent > 0 && !call.endpoint.inTurn
    if (changes !== this.changes) return false
    // What the app repeats by itself must not pile up in a mall that is slow.
    if (isUnasked && call.requestInfo.isUnasked) return sent > Date.now() - repeatTime && sent >= movedAt
    const { cache } = call.requestInfo.settings
    return sent > (cache <= shortestCache ? Date.now() - cache : 0)
  }

  /** The reply to this request; of a look, that to a newer one which has overtaken it. */
  private inOrder(call: Call, requests: Requests): Promise<Reply> {
    const { newest } = requests
    if (!isLook(call)) return newest
    const latest = () => (requests.newest === newest ? newest : requests.newest.catch(() => newest))
    return newest.then(latest, latest)
  }

  /** Whether something that this call may show has changed in place since `changes` such changes were counted. */
  private isOvertaken({ requestInfo: { settings } }: Call, changes: number) {
    return changes !== this.changesInPlace && settings.cache <= longestCache
  }

  private async send(call: Call): Promise<Reply> {
    const { drops, changesInPlace } = this
    try {
      const [sent] = await Promise.all([ask(call), learnShapes(call.requestInfo.moduleName)])
      const reply = readReply(sent as Reply, call.requestInfo)
      if (!isLook(call)) return reply
      // While a login has expired, his pages ask nothing until the member is back.
      if (drops !== this.drops && !isLoginExpired()) return await this.isRequesting(call)
      return this.isOvertaken(call, changesInPlace) ? await this.isRequesting(call).catch(() => reply) : reply
    } finally {
      if (!isLook(call)) this.changes++
      if (call.endpoint.inPlace) this.changesInPlace++
    }
  }
}

export const reqCacher = new RequestCacher()
