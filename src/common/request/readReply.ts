import { booleans, codes, lists, spared } from '@/api/fields'
import { isOn } from '@/common/isOn'
import type { Reply } from './types'

const [areBooleans, areCodes, areLists, areSpared] = [booleans, codes, lists, spared].map(
  (fields) => new Map(Object.entries(fields)),
)

/** Nothing stands here, though the mall wrote something. */
const isSpared = (name: string, value: unknown) =>
  value === '' ? areSpared.get(name) === 1 : Array.isArray(value) && !value.length && areSpared.has(name)

/** A list may come as a record of its places. */
const listOf = (name: string, value: unknown) => {
  if (value === null || value === '') return []
  const isPlaced = typeof value === 'object' && areLists.get(name) === 1 && !/\D/.test(Object.keys(value).join(''))
  return isPlaced ? Object.values(value) : value
}

const readValue = (value: unknown, isCode: boolean): unknown => {
  if (isCode && (typeof value === 'number' || typeof value === 'boolean')) return String(Number(value))
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map((entry) => readValue(entry, isCode))
  if (typeof value === 'object') readRecord(value as Record<string, unknown>)
  return value
}

const readRecord = (record: Record<string, unknown>) => {
  for (const name in record) {
    const value = areLists.has(name) ? listOf(name, record[name]) : record[name]
    if (areBooleans.has(name)) record[name] = isOn(value)
    else if (value === null || isSpared(name, value)) delete record[name]
    else record[name] = readValue(value, areCodes.has(name))
  }
}

/**
 * Brings a reply into the form that its types tell. Malls write `null`, an empty text or an empty list where there is
 * nothing, yes and no in many ways, and flags and codes as texts or as numbers.
 */
export const readReply = (reply: Reply, asSent = ''): Reply => {
  const sent = reply[asSent]
  readRecord(reply)
  if (asSent) reply[asSent] = sent
  reply.error = Number(reply.error)
  // A mall may leave it out where it is empty.
  reply.list ??= []
  return reply
}
