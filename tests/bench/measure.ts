import { gzipSync } from 'node:zlib'
import type { Browser, CDPSession, Page, Request } from '@playwright/test'

/** The network and processor of a cheap phone with a poor connection. */
const line = {
  offline: false,
  latency: 150,
  downloadThroughput: (1.6 * 1024 * 1024) / 8,
  uploadThroughput: (1.6 * 1024 * 1024) / 8,
}
const slowdown = 4

export interface Measured {
  name: string
  value: number
  unit: string
  /** The highest allowed value, or the lowest one if `least` is set. */
  limit: number
  least?: boolean
}

interface PhoneOptions {
  slowLine?: boolean
  slowProcessor?: boolean
}

const slowDown = async (session: CDPSession, { slowLine = true, slowProcessor = true }: PhoneOptions = {}) => {
  if (slowLine) await session.send('Network.emulateNetworkConditions', line)
  if (slowProcessor) await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
}

export const openPhone = async (browser: Browser, { slowLine = false, slowProcessor = true }: PhoneOptions = {}) => {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  })
  // tsx adds calls of this helper to functions, and the page lacks it.
  await context.addInitScript('globalThis.__name = (named) => named')
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Network.enable')
  await slowDown(session, { slowLine, slowProcessor })
  const close = async () => {
    // A handler that still waits for a reply would fail, and end the bench.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
    await context.close()
  }
  return { page, session, close }
}

/** The middle of five runs, as a single one depends on what else the machine does. */
export const middleOf = async (run: () => Promise<number>): Promise<number> => {
  const values: number[] = []
  while (values.length < 5) values.push(await run())
  return values.sort((a, b) => a - b)[2]
}

/**
 * How long it takes from the request of a page until a frame shows the selected element, in milliseconds. `isKnown`:
 * the browser has opened the page before, and has its files in the cache.
 */
export const timeUntil = (browser: Browser, address: string, selector: string, isKnown = false) =>
  middleOf(async () => {
    const { page, session, close } = await openPhone(browser, { slowLine: !isKnown, slowProcessor: !isKnown })
    if (isKnown) {
      await page.goto(address, { waitUntil: 'networkidle' })
      await page.goto('about:blank')
      // A phone that was put away in between has lost it, too. The app writes to it once more as it closes.
      await page.addInitScript(() => sessionStorage.clear())
      await slowDown(session)
    }
    await page.addInitScript((wanted) => {
      const look = () => {
        if (document.querySelector(wanted)?.getClientRects().length) performance.mark('shown')
        else requestAnimationFrame(look)
      }
      look()
    }, selector)
    await page.goto(address, { waitUntil: 'commit' })
    await page.waitForFunction(() => performance.getEntriesByName('shown').length > 0)
    const time = await page.evaluate(() => Math.round(performance.getEntriesByName('shown')[0].startTime))
    await close()
    return time
  })

/** Kilobytes of gzipped JavaScript that were loaded when the selected element shows. */
export const scriptWeight = async (browser: Browser, address: string, selector: string) => {
  const { page, close } = await openPhone(browser, { slowProcessor: false, slowLine: true })
  const scripts: Request[] = []
  page.on('requestfinished', (request) => request.resourceType() === 'script' && scripts.push(request))
  await page.goto(address, { waitUntil: 'commit' })
  await page.waitForSelector(selector)
  const answers = await Promise.all(scripts.map((request) => request.response()))
  const bodies = await Promise.all(answers.map((answer) => answer?.body()))
  await close()
  return bodies.reduce((sum, body) => sum + (body ? gzipSync(body).length : 0), 0) / 1024
}

/** Heap size and number of listeners after a garbage collection. */
export const memory = async (session: CDPSession) => {
  for (let round = 0; round < 3; round++) await session.send('HeapProfiler.collectGarbage')
  await session.send('Performance.enable')
  const { metrics } = await session.send('Performance.getMetrics')
  const read = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0
  return { megabytes: read('JSHeapUsedSize') / 1024 / 1024, listeners: read('JSEventListeners') }
}

/** Lets the page count its running timers. */
export const countTimers = (page: Page) =>
  page.addInitScript(() => {
    const running = new Set<unknown>()
    Object.assign(window, { runningTimers: () => running.size })
    const { setTimeout, setInterval, clearTimeout, clearInterval } = window
    const start = (begin: typeof setTimeout, once: boolean) =>
      ((handler: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) => {
        const id = begin(() => {
          if (once) running.delete(id)
          handler(...values)
        }, delay)
        running.add(id)
        return id
      }) as typeof setTimeout
    const stop = (end: typeof clearTimeout) => (id?: number) => {
      running.delete(id)
      end(id)
    }
    Object.assign(window, {
      setTimeout: start(setTimeout, true),
      setInterval: start(setInterval as typeof setTimeout, false),
      clearTimeout: stop(clearTimeout),
      clearInterval: stop(clearInterval),
    })
  })
