import { nextTick } from 'vue'
import { platformName, sessionStorage, topPage } from '@/shell'
import { config } from '@/static/settings'
import { createQueryParams } from './link'
import { splitWritten } from './money'

/*
 * Helpers that belong to the mall's interface but that the app doesn't call. This file isn't part of the build: to use
 * a helper, move it into the file with similar ones.
 */

type Amount = string | number | undefined

/** Cuts an amount to two decimals, without rounding. */
export const esToFixed2 = (value: Amount) => {
  if (Number.isNaN(Number(value))) return ''
  const [integer, decimals = ''] = String(value ?? '').split('.')
  return `${integer || 0}.${decimals.slice(0, 2).padEnd(2, '0')}`
}

/** 12.50, or 1.50万 above (not from) 10000; "0.00" for anything but a number. */
export const formatMoney = (value: Amount) => {
  const amount = Number(value)
  if (Number.isNaN(amount)) return '0.00'
  return amount > 10000 ? `${(amount / 10000).toFixed(2)}万` : amount.toFixed(2)
}

/** Splits 12.5 into "12" and ".50". */
export const splitMoney = (value: unknown) =>
  splitWritten(((typeof value !== 'object' && Number(value)) || 0).toFixed(2))

const readNumber = (value: Amount) => (Number.isNaN(Number(value)) ? '' : Number(value))
const writeNumber = (value: Amount) => (Number.isNaN(Number(value)) ? '' : String(value ?? ''))
export { readNumber as parseFloat, writeNumber as toString }

export const priceInt = (value: Amount) => {
  const integer = Number.parseInt(String(value), 10)
  return Number.isNaN(integer) ? '' : integer
}

/** The digits after the point. */
export const priceFloat = (value: Amount) => String(readNumber(value)).split('.')[1] ?? ''

/** The fee of a withdrawal; 0 if it is between `low` and `high`. */
export const withdraw_charge = (charge: Amount, low: Amount, high: Amount) => {
  if (Number.isNaN(Number(charge))) return ''
  const fee = Number(esToFixed2(Number(charge).toFixed(3)))
  const isFree = (Number(low) !== 0 || Number(high) !== 0) && fee >= Number(low) && fee <= Number(high)
  return isFree ? 0 : fee
}

export const sliceString = (text: string, length: number) => (text || '').slice(0, length)

export const firstUpperCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/** Splits a list into parts of the given size; the last one may be shorter. */
export const arrGroup = <T>(list: T[], size: number): T[][] | T[] => {
  if (!Array.isArray(list) || !list.length || size <= 0) return list
  return Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  )
}

/** Converts { fontSize: '10px' } to "font-size:10px". */
export const obj2StrStyle = (style: Record<string, string | number>) =>
  Object.entries(style)
    .map(([property, value]) => `${property.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}:${value}`)
    .join(';')

/**
 * Adds fields to the query before the "#", or replaces them there. With any `mode` but 0, appends them at the very end.
 */
export const addQueryParams = (address: string, fields: object, mode = 0) => {
  const [, path = '', hash = ''] = /^([^#]*)(.*)$/.exec(address) ?? []
  const [page, search = ''] = path.split('?')
  const held = Object.fromEntries(
    search
      .split('&')
      .filter(Boolean)
      .map((pair) => pair.split('=')),
  )
  const added = createQueryParams(mode === 0 ? { ...held, ...fields } : fields)
  const joined = mode === 0 ? `${page}?${added}${hash}` : address + (hash.includes('?') ? '&' : '?') + added
  return joined.replace(/[?&]$/, '')
}

/** The address of the shop's web build, without the path of a page. */
export const getWapUrl = () => String(config.wap_url)

/**
 * The position and size of an element on the open page, after its next update; with `all`, of every element that
 * matches.
 */
export function getRect(selector: string): Promise<DOMRect | undefined>
export function getRect(selector: string, all: true): Promise<DOMRect[]>
export async function getRect(selector: string, all = false): Promise<DOMRect | DOMRect[] | undefined> {
  await nextTick()
  // The pages below the open one are still in the document.
  const page: ParentNode = topPage()?.scroller ?? document
  const found = [...page.querySelectorAll(selector)].map((element) => element.getBoundingClientRect())
  return all ? found : found[0]
}

export const querySize = async (selector: string) => {
  if (!selector) throw '请选择元素id'
  return getRect(selector)
}

export const operationSystem = async () => platformName()

const deviceModel = (): string => {
  const [apple, android] = /iPhone|iPad|Android[^;]*; ([^;)]+?)(?: Build|[;)])/.exec(navigator.userAgent) ?? []
  return android ?? apple ?? ''
}

export const is_iphoneX = () => deviceModel() === 'iPhone X'

/** The app never runs in WeChat's own browser. */
export const is_weixin = () => false

const readSystem = () => ({
  platform: platformName(),
  model: deviceModel(),
  windowWidth: window.innerWidth,
  windowHeight: window.innerHeight,
  pixelRatio: window.devicePixelRatio,
})

/** Read once in each run of the app. */
export const getSystemInfoSync = (): ReturnType<typeof readSystem> => {
  const stored = sessionStorage.getItem('getSystemInfo')
  if (stored) return JSON.parse(stored)
  const information = readSystem()
  sessionStorage.setItem('getSystemInfo', JSON.stringify(information))
  return information
}
