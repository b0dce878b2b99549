import shapes from 'virtual:replyShapes/first'
import { isOn } from '@/util/isOn'
import type { RecordShape, Shape } from '../../../build/replyShapes'
import type { Reply, RequestInfo, TransportFailure } from './types'

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/** A list or a record, where malls also write `""`, `[]` or `false` for none. */
const isThere = (value: unknown) => isRecord(value) && !(Array.isArray(value) && !value.length)

/** Whether it is the shape of a list or a record. */
const isPart = (shape?: Shape) => typeof shape === 'number' || typeof shape === 'object'

/** The number, if it says all that the text does: amounts keep their decimals. */
const asNumber = (value: unknown) =>
  typeof value === 'boolean' || (typeof value === 'string' && String(Number(value)) === value) ? Number(value) : value

const readValue = (value: unknown, shape: Shape): unknown => {
  if (typeof shape === 'number') return readRecord(isRecord(value) ? value : {}, shapes.records[shape])
  if (typeof shape === 'object') {
    // A list may come as a record of its places.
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

const readRecord = (record: Record<string, unknown>, shape: RecordShape, isWhole = true) => {
  const { needed = none, fields = none, others = 'text' } = shape
  for (const [name, value] of Object.entries(record)) {
    const spared = fields[name]
    const isMissing = value === null || (isPart(spared) && !isThere(value))
    if (isMissing) delete record[name]
    else record[name] = readValue(value, spared ?? needed[name] ?? others)
  }
  if (!isWhole) return record
  for (const name of Object.keys(needed)) {
    if (!(name in record)) record[name] = readValue(undefined, needed[name])
  }
  return record
}

/** Before a reply of this area is read: the home page starts without the shapes of those that it doesn't call. */
export const learnShapes = async (area: string) => {
  if (area in shapes.replies) return
  const rest = await import('virtual:replyShapes/rest').catch(() => undefined)
  if (!rest) throw { message: '', status: 0 } satisfies TransportFailure
  // Several calls may have waited for it.
  if (area in shapes.replies) return
  shapes.records.push(...rest.default.records)
  Object.assign(shapes.replies, rest.default.replies)
}

/**
 * Brings a reply into the form that its type tells. Malls write `null`, an empty text or an empty list where there is
 * nothing, or leave it out; yes and no in many ways; numbers, flags and codes as texts or as numbers.
 */
export const readReply = (
  reply: Reply,
  { moduleName, apiName }: Pick<RequestInfo, 'moduleName' | 'apiName'>,
): Reply => {
  const error = Number(reply.error)
  readRecord(reply, shapes.records[shapes.replies[moduleName][apiName]], error === 0)
  return Object.assign(reply, { error })
}
