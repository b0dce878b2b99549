/** Breaks the name of a category after its fifth character. */
export const getCategoryName = (name = '') => name.replace(/^(.{5})(?=.)/su, '$1\n')

/** Cuts a text after so many signs, but no emoji in half. */
export const shorten = (text: string, length: number, end = '…') => {
  const signs = [...text]
  return signs.length > length ? signs.slice(0, length).join('') + end : text
}

/** Shortens a price range such as "10.00-10.00" to one price. */
export const formartOptPrice = <Text>(range: Text, separator = '-'): Text | string => {
  const ends = typeof range === 'string' ? range.split(separator) : []
  return ends.length === 2 && ends[0] === ends[1] ? ends[0] : range
}

/** Adds an opacity to a colour such as "#f00" or "#ff0000"; any other colour is returned unchanged. */
export const colorRgb = (color: string, opacity: number | string = 1) => {
  const text = color.toLowerCase()
  const digits = /^#([0-9a-f]{3}|[0-9a-f]{6})$/.exec(text)?.[1]
  if (!digits) return text
  const channels = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g)!
  return `rgba(${[...channels.map((channel) => Number.parseInt(channel, 16)), opacity].join(',')})`
}

/** The CSS value for a background picture. */
export const cssUrl = (address: string) => `url(${JSON.stringify(address)})`

/** "138****0001" */
export const maskMobile = (mobile: string | number = '') => String(mobile).replace(/^(.{3}).{0,4}/, '$1****')
