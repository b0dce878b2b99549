/**
 * Removes the invisible marks that phones paste around a number, and writes the figures and letters of input methods,
 * which are as wide as Chinese characters, as plain ones.
 */
export const plainText = (text: string) =>
  text
    .replace(/[\u00ad\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g, '')
    .replace(/[０-９Ａ-Ｚａ-ｚ＋－．／]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0))

/** Removes the blanks that were pasted into what has none, such as the number of a card. */
export const wordOf = (text: string) => plainText(text).replace(/\s/g, '')

export const digitsOf = (text: string) => plainText(text).replace(/\D/g, '')

const withoutCountry = (text: string) => digitsOf(text).replace(/^(00)?86(?=1)/, '')

const isMobile = (figures: string) => /^1[3-9]\d{9}$/.test(figures)

/** The figures of a mobile number, however an address book writes it: "+86 138-0000-0001". */
export const mobileOf = (text: string) => withoutCountry(text).slice(0, 11)

/** A whole number that was pasted into the former text, and now ends at the cursor, takes its place. */
export const newestMobile = (text: string, former: string, cursor: number) => {
  const pasted = text.slice(cursor + former.length - text.length, cursor)
  return isMobile(withoutCountry(pasted)) ? pasted : text
}

/** The country's code or a "0", then the area code, and seven or eight figures. */
const landline = /^(?:(?:\+|00)86[\s-]*[(（]?0?|[(（]?0)(10|2\d|[3-9]\d{2})[)）\s-]*(\d{3,4})[\s-]?(\d{4})(?!\d)/

/**
 * A telephone number of any kind: a mobile one in figures alone, a landline with "-" after its area code. An extension
 * stays as it is written.
 */
export const phoneOf = (text: string) => {
  const plain = plainText(text).trim()
  const mobile = withoutCountry(plain)
  // "+1 650 253 0000" has eleven figures as well.
  if (isMobile(mobile) && !/^\+\D*1/.test(plain)) return mobile
  return plain.replace(landline, '0$1-$2$3')
}

/** The name of an account: an e-mail address or a telephone number. */
export const accountOf = (text: string) => wordOf(text.includes('@') ? text : phoneOf(text))
