export const fieldTypes = ['text', 'textarea', 'password', 'number', 'digit', 'tel'] as const
export type FieldType = (typeof fieldTypes)[number]

interface FieldFormat {
  type: FieldType
  /** Decimals of a number; -1: as typed. */
  fixed: number
  /** -1: no limit. */
  maxLength: number
}

const toNumber = (text: string, fixed: number) => {
  const value = Number(text)
  if (text === '' || Number.isNaN(value)) return ''
  if (fixed === 0) return Math.trunc(value)
  return fixed > 0 ? value.toFixed(fixed) : value
}

/** The leading whole number; of a number with a country code, such as 86-138…, what follows the code. */
const toDigits = (text: string) => {
  const value = Number.parseInt(text.includes('-', 1) ? text.split('-')[1] : text, 10)
  return Number.isNaN(value) ? '' : value
}

/** What a field makes of the text that the shopper typed. */
export const formatField = (text: string, { type, fixed, maxLength }: FieldFormat): string | number => {
  const value = type === 'number' ? toNumber(text, fixed) : type === 'digit' || type === 'tel' ? toDigits(text) : text
  return typeof value === 'string' && maxLength !== -1 ? value.slice(0, maxLength) : value
}
