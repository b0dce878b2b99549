import { fromNow } from './clock'
import { listOf, refuse } from './reply'

// Callers send texts. Each function here returns the value that a text stands for, or refuses the call.

const unreadable = 100_101

/** A whole number from 1 on, of pieces, people or times. */
export const piecesOf = (text: string | undefined, refusal = '请选择购买数量') => {
  if (!/^[1-9]\d{0,5}$/.test(text ?? '')) throw refuse(unreadable, refusal)
  return Number(text)
}

/** An amount of money; returns cents. */
export const amountOf = (text: string | undefined, refusal = '请输入正确的金额') => {
  if (!/^\d{1,8}(\.\d{0,2})?$/.test(text ?? '')) throw refuse(unreadable, refusal)
  return Math.round(Number(text) * 100)
}

/** A date such as "2024-05-01". A time after it is ignored. */
export const dayOf = (text = '', refusal = '请选择日期') => {
  const [written] = text.split(' ')
  const day = new Date(`${written}T00:00:00Z`)
  if (Number.isNaN(day.getTime()) || day.toISOString().slice(0, 10) !== written) throw refuse(unreadable, refusal)
  return written
}

export const today = () => fromNow().slice(0, 10)

export const filled = (text: string | undefined, refusal: string) => {
  if (typeof text !== 'string' || !text.trim()) throw refuse(unreadable, refusal)
  return text.trim()
}

export const mobileOf = (text: string | undefined) => {
  if (!/^1[3-9]\d{9}$/.test(text ?? '')) throw refuse(unreadable, '请输入正确的手机号')
  return text ?? ''
}

/** The text, if it is one of the allowed choices. */
export const oneOf = <Choice extends string>(choices: readonly Choice[], text: string | undefined, refusal: string) => {
  const choice = choices.find((candidate) => candidate === text)
  if (choice === undefined) throw refuse(unreadable, refusal)
  return choice
}

/** The ids of a list, or of a text with commas; each once. */
export const idsOf = (value: string | string[] | undefined) => [...new Set(listOf(value).map(Number))]
