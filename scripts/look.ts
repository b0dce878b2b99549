/**
 * Opens a page of the running app at phone size and saves a screenshot beside the console's errors:
 * `npm run look -- /pagesLogin/index [--member] [--popups] [--full] [--wait 500]`
 */
import { mkdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { chromium } from '@playwright/test'
import { installChromium } from './environment.mjs'
import { memberSession } from './member.ts'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    member: { type: 'boolean' },
    full: { type: 'boolean' },
    popups: { type: 'boolean' },
    wait: { type: 'string', default: '800' },
  },
})
const path = positionals[0] ?? '/'
const origin = `http://127.0.0.1:${process.env.PORT ?? 5173}`
const file = `screenshots/${path.replace(/^\//, '').replace(/[^\w-]+/g, '_') || 'home'}.png`

const browser = await chromium.launch({ executablePath: installChromium() })
const page = await browser.newPage({
  viewport: { width: 375, height: 812 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
})
const problems: string[] = []
page.on('console', (message) => {
  if (['error', 'warning'].includes(message.type())) problems.push(`${message.type()}: ${message.text()}`)
})
page.on('pageerror', (error) => problems.push(`error: ${error.stack ?? error.message}`))
page.on('requestfailed', (request) => {
  const reason = request.failure()?.errorText ?? ''
  // The page went on to another address, or the development server reloaded it.
  if (reason !== 'net::ERR_ABORTED') problems.push(`no answer: ${request.url()} ${reason}`)
})
page.on('response', (answer) => {
  if (answer.status() >= 400) problems.push(`${answer.status()}: ${answer.url()}`)
})

if (!values.popups) {
  // They would cover the page: the advert, and once a run the new member's gifts and the unpaid order.
  await page.addInitScript(() => {
    // A site in a frame may have no storage.
    if (self !== top) return
    localStorage.setItem('advsCloseTime', String(Date.now()))
    sessionStorage.setItem('store_', JSON.stringify({ showNewGiftsFlag: true, showUnPaidOrderFlag: true }))
  })
}
if (values.member) {
  const session = await memberSession(origin)
  await page.addInitScript((id) => self === top && localStorage.setItem('session-id', id), session)
}
await page.goto(origin + path, { waitUntil: 'networkidle' }).catch((error: Error) => problems.push(error.message))
await page.waitForTimeout(Number(values.wait))
if (values.full) {
  // The page scrolls inside the phone: a phone as high as the page shows it whole.
  const height = await page.evaluate(() => {
    const scroller = [...document.querySelectorAll('.page-scroller')].at(-1)
    return scroller ? scroller.scrollHeight + 60 : innerHeight
  })
  await page.setViewportSize({ width: 375, height: Math.max(812, height) })
  await page.waitForTimeout(Number(values.wait))
}
mkdirSync('screenshots', { recursive: true })
await page.screenshot({ path: file })
await browser.close()
console.log([file, ...new Set(problems)].join('\n'))
