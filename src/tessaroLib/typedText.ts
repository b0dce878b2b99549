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

/** The figures of a mobile number, however an address book writes it: "+86 138-0000-0001". */
export const mobileOf = (text: string) => withoutCountry(text).slice(0, 11)

/** The country's code or a "0", then the area code, and seven or eight figures. */
const landline = /^(?:(?:\+|00)86[\s-]*[(（]?0?|[(（]?0)(10|2\d|[3-9]\d{2})[)）\s-]*(\d{3,4})[\s-]?(\d{4})(?!\d)/

/**
 * A telephone number of any kind: a mobile one in figures alone, a landline with "-" after its area code. An extension
 * stays as it is written.
 */
export const phoneOf = (text: string) => {
  const mobile = withoutCountry(text)
  if (/^1[3-9]\d{9}$/.test(mobile)) return mobile
  return plainText(text).trim().replace(landline, '0$1-$2$3')
}

/** The name of an account: an e-mail address or a telephone number. */
export const accountOf = (text: string) => wordOf(text.includes('@') ? text : phoneOf(text))
