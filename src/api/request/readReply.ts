import shapes from 'virtual:replyShapes/first'
import { isOn } from '@/util/isOn'
import type { RecordShape, Shape } from '../../../build/replyShapes'
import type { Reply, RequestInfo, TransportFailure } from './types'

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/** Whether a value is a list or a record with something in it: malls write `""`, `[]` or `false` for an empty one. */
const hasContent = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && !(Array.isArray(value) && !value.length)

/** Whether an empty list stands for a missing text or number: a page would show it as "[]". */
const isEmptyText = (value: unknown, shape: Shape) =>
  Array.isArray(value) && !value.length && typeof shape === 'string' && shape !== 'any' && shape !== 'boolean'

const isListOrRecord = (shape?: Shape) => typeof shape === 'number' || typeof shape === 'object'

const idsInText = /^[1-9]\d*(,\d+)*$/

/** Malls may write a list of ids or codes as one text, such as "1001,1015". */
const splitIds = (value: unknown, shape: Shape) => {
  const isOfIds = Array.isArray(shape) && (shape[0] === 'number' || shape[0] === 'code')
  return isOfIds && idsInText.test(String(value)) ? String(value).split(',') : value
}

/** Turns a text into a number unless that would lose something, as "10.00" would lose its decimals. */
const asNumber = (value: unknown) =>
  typeof value === 'boolean' || (typeof value === 'string' && String(Number(value)) === value) ? Number(value) : value

const readValue = (value: unknown, shape: Shape): unknown => {
  if (typeof shape === 'number') return readRecord(hasContent(value) ? value : {}, shapes.records[shape])
  if (typeof shape === 'object') {
    // Malls may write a list as a record of its positions: { "1": …, "3": … }.
    const entries = isRecord(value) ? Object.values(value) : []
    return entries.filter((entry) => entry !== null).map((entry) => readValue(entry, shape[0]))
  }
  if (shape === 'boolean') return isOn(value)
  if (shape === 'number') return asNumber(value)
  if (isRecord(value)) return Array.isArray(value) ? readValue(value, ['any']) : readRecord(value, { others: 'any' })
  if (shape === 'any') return value
  if (shape === 'code' && typeof value === 'boolean') return String(Number(value))
  return typeof value === 'number' ? (shape === 'money' ? value.toFixed(2) : String(value)) : value
}

const none: Record<string, Shape> = {}

/** `needed` fields that are missing are added, unless this is the reply of a refusal. */
const readRecord = (record: Record<string, unknown>, shape: RecordShape, isRefusal = false) => {
  const { needed = none, fields = none, others = 'text' } = shape
  for (const [name, sent] of Object.entries(record)) {
    const optional = fields[name]
    const own = optional ?? needed[name] ?? others
    const value = splitIds(sent, own)
    const isMissing = value === null || (isListOrRecord(optional) ? !hasContent(value) : isEmptyText(value, own))
    if (isMissing) delete record[name]
    else record[name] = readValue(value, own)
  }
  if (isRefusal) return record
  for (const name of Object.keys(needed)) {
    if (!(name in record)) record[name] = readValue(undefined, needed[name])
  }
  return record
}

/**
 * Has to be done before a reply of this table is read: the app starts with only the shapes that the home page needs.
 */
export const learnShapes = async (area: string) => {
  if (area in shapes.replies) return
  const rest = await import('virtual:replyShapes/rest').catch(() => undefined)
  if (!rest) throw { message: '', status: 0 } satisfies TransportFailure
  // Another call may have added them while this one waited.
  if (area in shapes.replies) return
  shapes.records.push(...rest.default.records)
  Object.assign(shapes.replies, rest.default.replies)
}

/**
 * Converts a reply to the form that its type declares. Malls leave out what is empty, or write `null`, an empty text or
 * an empty list; they write yes and no in many ways, and numbers, flags and codes as texts or as numbers.
 */
export const readReply = (
  reply: Reply,
  { moduleName, apiName }: Pick<RequestInfo, 'moduleName' | 'apiName'>,
): Reply => {
  const error = Number(reply.error)
  readRecord(reply, shapes.records[shapes.replies[moduleName][apiName]], error !== 0)
  return Object.assign(reply, { error })
}
