import { plainText } from '@/tessaroLib/typedText'

type Amount = string | number | undefined

const tenThousand = 10000

const twoDecimals = (amount: number) => amount.toFixed(2)

/**
 * Amounts have two decimals, so the quotient has at most six; rounding removes the errors of floating-point numbers.
 */
const inTenThousands = (amount: number) => String(Number((amount / tenThousand).toFixed(6)))
const cutInTenThousands = (amount: number) => String(Math.trunc(amount / 100) / 100)

const read = (amount: Amount) =>
  typeof amount === 'string' && !amount.trim() ? Number.NaN : Number(amount ?? Number.NaN)

/** Formats amounts from 10000 on in 万, and smaller ones by `small`; anything but a number becomes "0". */
const format = (large: (amount: number) => string, small: (amount: number) => string) => (amount: Amount) => {
  const value = read(amount)
  if (Number.isNaN(value)) return '0'
  return value < tenThousand ? small(value) : `${large(value)}万`
}

/** 12.5, 1.99万 (cut, never rounded up): group-buying blocks and lists, products of a full reduction. */
export const groupMoney = format(cutInTenThousands, String)

/** 12.50, 1.99万; amounts below 10000 stay as the back end has written them: blocks of products. */
export const goodsMoney = (amount: Amount) => (read(amount) >= tenThousand ? groupMoney(amount) : String(amount ?? ''))

/** 12.5, 1.99999万 (every decimal): product cards, flash sales, pre-sales, buy buttons. */
export const fullMoney = format(inTenThousands, String)

/** 12.50, 1.99999万: the buy button of free-order groups. */
export const freeOrderMoney = format(inTenThousands, twoDecimals)

/** 12.50, 2.00万: the band of an activity on a product's page. */
export const bandMoney = format((amount) => twoDecimals(amount / tenThousand), twoDecimals)

/** 12, 12.50: the final payment in the option picker. */
export const finalMoney = (amount: Amount) => {
  const value = Number(amount) || 0
  return Number.isInteger(value) ? String(value) : twoDecimals(value)
}

/** 12.50: orders, payments, refunds, rewards. */
export const fixedMoney = (amount: Amount) => twoDecimals(Number(amount) || 0)

/** 10.00-12.50, or 10.00 if all amounts are the same. */
export const rangeMoney = (amounts: Amount[]) => {
  const values = amounts.length ? amounts.map(Number) : [0]
  return [...new Set([Math.min(...values), Math.max(...values)].map(fixedMoney))].join('-')
}

/** 12, 5.5: freight, and the sum of the cart, whose floating-point errors this rounds off. */
export const shortMoney = (amount: Amount) => String(Number(fixedMoney(amount)))

/** Splits a formatted amount that is shown in two sizes: "1.23万" becomes "1" and ".23万". */
export const splitWritten = (amount: string | number) => {
  const text = String(amount)
  const point = text.includes('.') ? text.indexOf('.') : text.length
  return { integer: text.slice(0, point), decimal: text.slice(point) }
}

/**
 * Keeps the part of a typed text that is an amount: digits, one point and two decimals. ".5" becomes "0.5". Chinese
 * input methods write "。" for the point, and the keyboards of some countries only have a comma.
 */
export const typedMoney = (text: string) => {
  const figures = plainText(text)
    .replace(/。|[,，](?=\d{0,2}$)/, '.')
    .replace(/[^\d.]/g, '')
    .replace(/^\./, '0.')
  return /^\d*\.?\d{0,2}/.exec(figures)?.[0] ?? ''
}
