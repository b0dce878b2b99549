export const fieldTypes = ['text', 'textarea', 'password', 'number', 'digit', 'tel'] as const
export type FieldType = (typeof fieldTypes)[number]

interface FieldFormat {
  type: FieldType
  /** Decimals of a number, or -1 to keep them as typed. */
  fixed: number
  /** -1 means no limit. */
  maxLength: number
}

const toNumber = (text: string, fixed: number) => {
  const value = Number(text)
  if (text === '' || Number.isNaN(value)) return ''
  if (fixed === 0) return Math.trunc(value)
  return fixed > 0 ? value.toFixed(fixed) : value
}

/** Returns the whole number at the beginning of a text. A country code in front, as in "86-138…", is skipped. */
const toDigits = (text: string) => {
  const value = Number.parseInt(text.includes('-', 1) ? text.split('-')[1] : text, 10)
  return Number.isNaN(value) ? '' : value
}

/** Converts the text that the shopper has typed to the value of the field. */
export const formatField = (text: string, { type, fixed, maxLength }: FieldFormat): string | number => {
  const value = type === 'number' ? toNumber(text, fixed) : type === 'digit' || type === 'tel' ? toDigits(text) : text
  return typeof value === 'string' && maxLength !== -1 ? value.slice(0, maxLength) : value
}
