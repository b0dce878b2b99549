const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/**
 * The same reply as many back offices write it: numbers, yes and no as texts, and in place of what is empty whatever
 * else may stand for nothing.
 */
export const asText = (value: unknown): unknown => {
  if (typeof value === 'number') return String(value)
  if (typeof value === 'boolean') return value ? '1' : '0'
  if (value === null) return ''
  if (value === '') return null
  if (!isRecord(value)) return value
  const entries = Object.entries(value)
  if (!entries.length) return Array.isArray(value) ? null : []
  return Array.isArray(value)
    ? value.map(asText)
    : Object.fromEntries(entries.map(([name, entry]) => [name, asText(entry)]))
}
