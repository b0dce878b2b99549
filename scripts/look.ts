/**
 * Opens a page of the running app at phone size, saves a screenshot, and prints the errors of the console: `npm run
 * look -- /pagesLogin/index [--member] [--popups] [--full] [--wait 500]`
 */
import { mkdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { chromium } from '@playwright/test'
import { installChromium } from './environment.mjs'
import { memberSession } from './member.ts'
import { runningApp } from './runningApp.ts'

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
const origin = await runningApp()
const file = `screenshots/${path.replace(/^\//, '').replace(/[^\w-]+/g, '_') || 'home'}.png`

const browser = await chromium.launch({ executablePath: installChromium() })
const page = await browser.newPage({
  viewport: { width: 375, height: 812 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
})
/** The highest screenshot: some lists have hundreds of rows. */
const highest = 8000
const problems: string[] = []
page.on('console', (message) => {
  if (['error', 'warning'].includes(message.type())) problems.push(`${message.type()}: ${message.text()}`)
})
page.on('pageerror', (error) => problems.push(`error: ${error.stack ?? error.message}`))
page.on('requestfailed', (request) => {
  const reason = request.failure()?.errorText ?? ''
  // The page was left, or the development server reloaded it.
  if (reason !== 'net::ERR_ABORTED') problems.push(`no answer: ${request.url()} ${reason}`)
})
page.on('response', (answer) => {
  if (answer.status() >= 400) problems.push(`${answer.status()}: ${answer.url()}`)
})

if (!values.popups) {
  // Marks the advert, the gifts for new members and the reminder of an unpaid order as seen: they would cover the page.
  await page.addInitScript(() => {
    // A page in a frame may have no access to the storage.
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
// The development server needs a while for the first page that it sends.
await page.waitForSelector('#splash', { state: 'detached' }).catch((error: Error) => problems.push(error.message))
await page.waitForTimeout(Number(values.wait))
if (values.full) {
  // Scrolling loads more of a long page.
  const scrollTo = (place: 'start' | 'end') =>
    page.evaluate((end) => {
      const scroller = [...document.querySelectorAll('.page-scroller')].at(-1)
      scroller?.scrollTo(0, end ? scroller.scrollHeight : 0)
      return scroller ? scroller.scrollHeight + 60 : innerHeight
    }, place === 'end')
  let height = 0
  for (let next = await scrollTo('end'); next > height && height < highest; next = await scrollTo('end')) {
    height = next
    await page.waitForTimeout(Number(values.wait))
  }
  await scrollTo('start')
  // The page scrolls inside the phone, so the phone is made as high as the page.
  await page.setViewportSize({ width: 375, height: Math.max(812, Math.min(height, highest)) })
  await page.waitForTimeout(Number(values.wait))
}
mkdirSync('screenshots', { recursive: true })
await page.screenshot({ path: file })
await browser.close()
console.log([file, ...new Set(problems)].join('\n'))
