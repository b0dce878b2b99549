const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/** Numbers, yes and no as texts, and in place of what is empty whatever else may stand for nothing. */
const asText = (value: unknown): unknown => {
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

const isEmpty = (value: unknown) =>
  [undefined, null, ''].includes(value as null) || (Array.isArray(value) && !value.length)

/** Designs leave the mall as the operator's editor wrote them. */
const isDesign = (name: string, value: unknown) => (name === 'page' || name === 'menu') && isRecord(value)

/** A number wherever a text reads as one, amounts without their zeros, and nothing at all for what is empty. */
const asNumber = (value: unknown): unknown => {
  if (typeof value === 'boolean') return Number(value)
  // Longer ones are numbers of orders and cards, which no number holds.
  if (typeof value === 'string') return /^-?\d{1,11}(\.\d+)?$/.test(value) ? Number(value) : value
  if (!isRecord(value)) return value
  if (Array.isArray(value)) return value.map(asNumber)
  const entries = Object.entries(value).filter(([, entry]) => !isEmpty(entry))
  return Object.fromEntries(entries.map(([name, entry]) => [name, isDesign(name, entry) ? entry : asNumber(entry)]))
}

/** One reply, as different back offices write it. */
export const speeches = { plain: (value: unknown) => value, text: asText, number: asNumber }

export type Speech = keyof typeof speeches
