import { codes, lists, spared } from '@/api/fields'
import type { Reply } from './types'

const [areCodes, areLists, areSpared] = [codes, lists, spared].map((fields) => new Map(Object.entries(fields)))

/** Nothing stands here, though the mall wrote something. */
const isSpared = (name: string, value: unknown) =>
  value === '' ? areSpared.get(name) === 1 : Array.isArray(value) && !value.length && areSpared.has(name)

const readRecord = (record: Record<string, unknown>) => {
  for (const name in record) {
    const value = record[name]
    if (areLists.has(name) && (value === null || value === '')) record[name] = []
    else if (value === null || isSpared(name, value)) delete record[name]
    else if (typeof value === 'object') readFields(value)
    else if (typeof value === 'number' && areCodes.has(name)) record[name] = String(value)
  }
}

const readList = (list: unknown[]) => {
  let length = 0
  for (const entry of list) {
    if (entry === null) continue
    list[length++] = entry
    if (typeof entry === 'object') readFields(entry as object)
  }
  list.length = length
}

const readFields = (value: object) =>
  Array.isArray(value) ? readList(value) : readRecord(value as Record<string, unknown>)

/**
 * Brings a reply into the form that its types tell. Malls write `null`, an empty text or an empty list where there is
 * nothing, and flags and codes as texts or as numbers.
 */
export const readReply = (reply: Reply, asSent = ''): Reply => {
  const sent = reply[asSent]
  readFields(reply)
  if (asSent) reply[asSent] = sent
  reply.error = Number(reply.error)
  return reply
}
