import { setTimeout as pause } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { Hono, type Context } from 'hono'
import { cors } from 'hono/cors'
import qs from 'qs'
import { checkAdmission } from './admission'
import { attachment } from './attachments'
import { chat } from './chat'
import { drawCode } from './codes'
import { findItem } from './lists'
import { routes } from './replies'
import { Refusal, refuse, type AnyVisit } from './reply'
import { inStore } from './shelves'
import { act } from './shopkeeper'
import { speeches, type Speech } from './speech'
import { memory, reset, sessionOf, shopOf, type PlannedReply } from './state'
import { followLink } from './trade/commission'
import { settleOverdue } from './trade/overdue'
import { makePayment } from './trade/payment'
import { vary } from './vary'

type Environment = { Bindings: Partial<HttpBindings> }

/**
 * The form parser returns lists as records. Those whose keys count up from 0 become lists again; a record by merchants'
 * ids stays a record.
 */
const withLists = (value: unknown): unknown => {
  if (!value || typeof value !== 'object') return value
  const entries = Object.entries(value).map(([key, entry]) => [key, withLists(entry)])
  const isList = entries.every(([key], index) => key === String(index))
  return isList ? entries.map(([, entry]) => entry) : Object.fromEntries(entries)
}

const sentData = async (context: Context<Environment>): Promise<Record<string, unknown>> => {
  const type = context.req.header('content-type') ?? ''
  if (context.req.method === 'GET') return qs.parse(new URL(context.req.url).search, { ignoreQueryPrefix: true })
  if (type.startsWith('multipart/form-data')) return context.req.parseBody({ all: true })
  const fields = qs.parse(await context.req.text(), { arrayLimit: 0, parameterLimit: 10_000 })
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, withLists(value)]))
}

/** A plan for this path comes before one for any path. */
const plannedReply = (path: string) => {
  const { plannedReplies } = memory()
  const planFor = (wanted: string) => plannedReplies.find((candidate) => candidate.path === wanted)
  const plan = planFor(path) ?? planFor('*')
  if (plan && --plan.times <= 0) plannedReplies.splice(plannedReplies.indexOf(plan), 1)
  return plan
}

/**
 * The body of a planned reply. The fields of its `data` also stand beside `error`, where many endpoints have theirs.
 */
const plannedBody = ({ error = 0, message = '', data }: PlannedReply) => ({
  data,
  ...(typeof data === 'object' && !Array.isArray(data) ? data : {}),
  error,
  message,
})

const visitOf = (context: Context<Environment>, path: string, data: Record<string, unknown>): AnyVisit => {
  const subShop = context.req.header('sub-shop-id') ?? ''
  const state = inStore(shopOf(context.req.header('shop-id')), subShop)
  const session = sessionOf(state, context.req.header('session-id'))
  const shopper = state.members.find(({ id }) => id === session.memberId)
  return {
    // The only cast from a form to the record that its endpoint declares.
    data: data as never,
    file: Object.values(data).find((value) => value instanceof File),
    state,
    session,
    subShop,
    origin: new URL(context.req.url).origin,
    shopper,
    get member() {
      // The member may have closed his account on another phone.
      if (!shopper) throw session.memberId ? refuse(211237, '账号已注销') : refuse(211223, '请先登录')
      checkAdmission(shopper, path)
      return shopper
    },
  }
}

/** Runs an action, and answers with its message or with its refusal. */
const withOutcome = (context: Context<Environment>, run: () => string) => {
  try {
    return context.json({ error: 0, message: run() })
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    return context.json({ error: error.error, message: error.message })
  }
}

/** Lets the mall carry out a call, and returns its reply. */
const carryOut = async (context: Context<Environment>, path: string, data: Record<string, unknown>) => {
  const { method } = context.req
  const route = routes.get(`${method} ${path}`)
  try {
    if (!route) throw refuse(404, `The demo mall has no reply to ${method} ${path}`)
    const visit = visitOf(context, path, data)
    const link = context.req.header('inviter-id')
    if (visit.shopper && link) followLink(visit.state, visit.shopper, link)
    settleOverdue(visit.state)
    const reply = await route.answer(visit)
    if (reply instanceof Response) return reply
    const body = { error: 0, message: '', ...(reply as object) }
    return context.json(speeches[memory().speech](body))
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    if (!route) console.warn(error.message)
    return context.json({ ...error.fields, error: error.error, message: error.message })
  }
}

/** Breaks the connection after the first byte: a browser repeats a call by itself when it broke off before. */
const breakLine = ({ env: { outgoing } }: Context<Environment>) => {
  outgoing?.writeHead(200, { 'content-length': 2 })
  outgoing?.write(' ', () => outgoing.destroy())
  return RESPONSE_ALREADY_SENT
}

/**
 * The milliseconds that a call needs to reach the mall, and its reply to come back. On an uneven line both vary, so that
 * calls and replies overtake each other; the same calls take the same time in each run.
 */
const waysOf = (path: string, { delay = 0, seed = 0 }: Partial<PlannedReply> = {}): [there: number, back: number] => {
  if (!Array.isArray(delay)) return [delay, 0]
  const [least, most] = delay
  const calls = memory().calls.filter((call) => call.path === path).length
  const takes = (way: string) => {
    const letters = [...`${calls} ${way} ${seed} ${path}`]
    const mixed = letters.reduce((sum, letter) => Math.imul(sum, 31) + letter.charCodeAt(0), 0)
    return vary(mixed, least / 2, most / 2)
  }
  return [takes('there'), takes('back')]
}

const answer = async (context: Context<Environment>) => {
  const { method } = context.req
  const path = context.req.path.replace(/^\/mall/, '')
  const data = await sentData(context)
  memory().calls.push({ method, path, headers: context.req.header(), data })

  const plan = plannedReply(path)
  const [there, back] = waysOf(path, plan)
  if (there) await pause(there)
  if (plan?.status === 0) return breakLine(context)
  if (plan && ['error', 'message', 'data', 'status'].some((field) => field in plan))
    return new Response(JSON.stringify(plannedBody(plan)), {
      status: plan.status,
      headers: { 'content-type': 'application/json' },
    })
  const reply = await carryOut(context, path, data)
  if (back) await pause(back)
  return plan?.lost ? breakLine(context) : reply
}

/**
 * A back end with its state in memory: the endpoints of the shops, their files, and tools for tests under /mall/demo.
 */
export const mall = new Hono<Environment>().basePath('/mall')

mall.use(cors())

mall.post('/demo/reset', (context) => {
  reset()
  return context.json({ error: 0 })
})
mall.post('/demo/reply', async (context) => {
  const plan = await context.req.json<Partial<PlannedReply>>()
  if (!plan.path) return context.json({ error: 400, message: 'A planned reply needs the path that it answers' }, 400)
  memory().plannedReplies.push({
    ...plan,
    path: plan.path,
    times: plan.times ?? (Array.isArray(plan.delay) ? Infinity : 1),
  })
  return context.json({ error: 0 })
})
mall.post('/demo/speech', async (context) => {
  memory().speech = await context.req.json<Speech>()
  return context.json({ error: 0 })
})
mall.post('/demo/shop/:act', async (context) => {
  const words = await context.req.json<string[]>()
  return withOutcome(context, () => {
    const state = shopOf(context.req.header('shop-id'))
    settleOverdue(state)
    return act(state, context.req.param('act'), words)
  })
})
/** The `notify_url` of payments, at which payment services report that one was made. */
mall.post('/demo/payments/:shop/:id', (context) =>
  withOutcome(context, () => {
    const state = shopOf(context.req.param('shop'))
    settleOverdue(state)
    makePayment(state, findItem(state.payments, context.req.param('id'), '支付单不存在'))
    return ''
  }),
)
mall.get('/demo/calls', (context) => context.json(memory().calls))

mall.get('/attachment/*', attachment)
mall.get('/code', (context) => {
  const { origin } = new URL(context.req.url)
  return context.body(drawCode(`${origin}${context.req.query('page') ?? '/'}`), 200, {
    'content-type': 'image/svg+xml',
  })
})
mall.route('/chat', chat)
mall.on(['GET', 'POST'], '*', answer)

mall.onError((error, context) => {
  console.error(`${context.req.method} ${context.req.path} failed`, error)
  return context.json({ error: 500, message: `${context.req.path}: ${error.message}` }, 500)
})
