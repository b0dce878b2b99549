const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/** Writes numbers and booleans as texts, and empty values as `null`, `""` or `[]`. */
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

/** Designs are sent as the operator's editor stored them. */
const isDesign = (name: string, value: unknown) => (name === 'page' || name === 'menu') && isRecord(value)

/** Writes every text that reads as a number as one, so that amounts lose their zeros, and leaves out empty fields. */
const asNumber = (value: unknown): unknown => {
  if (typeof value === 'boolean') return Number(value)
  // Longer ones are the numbers of orders and cards, which a JavaScript number can't hold exactly.
  if (typeof value === 'string') return /^-?\d{1,11}(\.\d+)?$/.test(value) ? Number(value) : value
  if (!isRecord(value)) return value
  if (Array.isArray(value)) return value.map(asNumber)
  const entries = Object.entries(value).filter(([, entry]) => !isEmpty(entry))
  return Object.fromEntries(entries.map(([name, entry]) => [name, isDesign(name, entry) ? entry : asNumber(entry)]))
}

/** The ways in which different back ends write the same reply. */
export const speeches = { plain: (value: unknown) => value, text: asText, number: asNumber }

export type Speech = keyof typeof speeches
