import { accountOf, digitsOf, mobileOf, phoneOf, wordOf } from '../../typedText'

export const fieldTypes = [
  ...(['text', 'textarea', 'password', 'number', 'digit', 'tel'] as const),
  // A mobile number; a telephone number of any kind; one of these or an e-mail address; the code in an SMS; other texts
  // without blanks, such as the number of a card.
  ...(['mobile', 'phone', 'account', 'code', 'word'] as const),
]
export type FieldType = (typeof fieldTypes)[number]

/** The keyboard for a field, and what the phone offers to fill in. */
interface Help {
  inputmode?: 'numeric' | 'tel'
  autocomplete?: string
  autocapitalize?: 'off'
}

export const helps: Partial<Record<FieldType, Help>> = {
  digit: { inputmode: 'numeric' },
  mobile: { inputmode: 'tel', autocomplete: 'tel-national' },
  phone: { inputmode: 'tel', autocomplete: 'tel' },
  code: { inputmode: 'numeric', autocomplete: 'one-time-code' },
  account: { autocapitalize: 'off' },
  word: { autocapitalize: 'off' },
}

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

const readers: Partial<Record<FieldType, (text: string, fixed: number) => string | number>> = {
  number: toNumber,
  digit: toDigits,
  tel: toDigits,
  mobile: mobileOf,
  phone: phoneOf,
  account: accountOf,
  code: digitsOf,
  word: wordOf,
}

/** Converts the text that the shopper has typed to the value of the field. */
export const formatField = (text: string, { type, fixed, maxLength }: FieldFormat): string | number => {
  const value = readers[type]?.(text, fixed) ?? text
  return typeof value === 'string' && maxLength !== -1 ? value.slice(0, maxLength) : value
}
