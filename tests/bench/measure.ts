import { gzipSync } from 'node:zlib'
import type { Browser, CDPSession, Page, Request } from '@playwright/test'

/** A cheap phone on a poor line. */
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
  /** The most that it may be, or the least where `least` says so. */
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
  // tsx names functions by a helper that the page lacks.
  await context.addInitScript('globalThis.__name = (named) => named')
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Network.enable')
  await slowDown(session, { slowLine, slowProcessor })
  return { page, session, close: () => context.close() }
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]

/**
 * Milliseconds from the request of a page until a frame shows text or a picture where the selector says; `isKnown`: the
 * browser has opened the page before, and has its files.
 */
export const timeUntil = async (browser: Browser, address: string, selector: string, isKnown = false, runs = 5) => {
  const times: number[] = []
  for (let run = 0; run < runs; run++) {
    const { page, session, close } = await openPhone(browser, { slowLine: !isKnown, slowProcessor: !isKnown })
    if (isKnown) {
      await page.goto(address, { waitUntil: 'networkidle' })
      await page.goto('about:blank')
      // Like the phone that was put away in between. The app writes there once more as it closes.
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
    times.push(await page.evaluate(() => Math.round(performance.getEntriesByName('shown')[0].startTime)))
    await close()
  }
  return median(times)
}

/** Kilobytes of gzipped JavaScript that have travelled when a selector shows. */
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

/** Heap and listeners after a collection. */
export const memory = async (session: CDPSession) => {
  for (let round = 0; round < 3; round++) await session.send('HeapProfiler.collectGarbage')
  await session.send('Performance.enable')
  const { metrics } = await session.send('Performance.getMetrics')
  const read = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0
  return { megabytes: read('JSHeapUsedSize') / 1024 / 1024, listeners: read('JSEventListeners') }
}

/** Keeps count of the page's running timers. */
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
