/**
 * Measures speed and memory of the built app, compared with a bare page that is served in the same way: `npm run
 * bench`.
 */
import { spawn } from 'node:child_process'
import { chromium, type Browser, type Page } from '@playwright/test'
import { build } from 'vite'
import type { Store } from 'vuex'
import { compressedFiles } from '../../build/compressed.ts'
import { installChromium } from '../../scripts/environment.mjs'
import { memberSession } from '../../scripts/member.ts'
import { countTimers, memory, middleOf, openPhone, scriptWeight, timeUntil, type Measured } from './measure.ts'

const port = 5190
const app = `http://127.0.0.1:${port}`
const bare = `http://127.0.0.1:${port + 1}`

const longPage = '/pagesCustom/index/index?pageId=60'
const firstData = '[data-page="/pages/index/index"] .page-box-body img'

const serve = (folder: string, at: number) =>
  spawn('npx', ['tsx', 'demo/serve.ts'], {
    env: { ...process.env, PORT: String(at), BUILD: folder },
    stdio: 'ignore',
    detached: true,
  })

const answers = async (address: string) => {
  for (let attempt = 0; attempt < 100; attempt++) {
    if (await fetch(address).catch(() => undefined)) return
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  throw new Error(`${address} does not answer`)
}

/** The app's store and router, as its components reach them. */
interface AppRoot extends Element {
  _vnode: { appContext: { config: { globalProperties: { $store: Store<unknown>; $Router: Router } } } }
}
interface Router {
  push(path: string): Promise<void>
  back(): Promise<void>
}

const commitTime = (page: Page) =>
  page.evaluate(() => {
    const { $store } = (document.querySelector('#app') as AppRoot)._vnode.appContext.config.globalProperties
    const megabyte = Array.from({ length: 5000 }, (_, id) => ({ id, text: 'x'.repeat(190) }))
    $store.commit('decorate/indexPage/updateState', { megabyte })
    const commits = 2000
    const start = performance.now()
    for (let index = 0; index < commits; index++) $store.commit('network/setNetworkStatus', false)
    const time = (performance.now() - start) / commits
    $store.commit('decorate/indexPage/updateState', { megabyte: undefined })
    return time
  })

const openAndClose = (page: Page, address: string, times: number) =>
  page.evaluate(
    async ({ path, count }) => {
      const { $Router } = (document.querySelector('#app') as AppRoot)._vnode.appContext.config.globalProperties
      const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
      for (let index = 0; index < count; index++) {
        await $Router.push(`${path}visit=${index}`)
        await pause(100)
        await $Router.back()
        await pause(100)
      }
      // What a page has started may end a moment after it was closed.
      await pause(5000)
    },
    { path: address, count: times },
  )

const visits = async (browser: Browser, name: string, address: string): Promise<Measured[]> => {
  const { page, session, close } = await openPhone(browser, { slowProcessor: false })
  await countTimers(page)
  await page.goto(app)
  await page.waitForSelector(firstData)
  const timers = () => page.evaluate(() => (window as unknown as { runningTimers(): number }).runningTimers())
  await openAndClose(page, address, 5)
  const before = { ...(await memory(session)), timers: await timers() }
  await openAndClose(page, address, 50)
  const after = { ...(await memory(session)), timers: await timers() }
  await close()
  return [
    { name: `heap grown by 50 visits of ${name}`, value: after.megabytes - before.megabytes, unit: 'MB', limit: 3 },
    {
      name: `listeners left by 50 visits of ${name}`,
      value: Math.max(0, after.listeners - before.listeners),
      unit: '',
      limit: 0,
    },
    {
      name: `timers left by 50 visits of ${name}`,
      value: Math.max(0, after.timers - before.timers),
      unit: '',
      limit: 0,
    },
  ]
}

const commits = async (browser: Browser): Promise<Measured> => {
  const { page, close } = await openPhone(browser, { slowProcessor: false })
  await page.goto(app)
  await page.waitForSelector(firstData)
  const value = await commitTime(page)
  await close()
  return { name: 'store commit with 1 MB of state', value, unit: 'ms', limit: 0.1 }
}

/** What a shopper waits for after a tap, and how many calls have to be answered one after another until then. */
const taps = [
  {
    name: 'from the tap on goods to picture and price',
    address: longPage,
    tapped: '.page-box-body .goods-picture',
    awaited: ['.goods-detail .page-box-body img', '.goods-detail .detail-info'],
    calls: 1,
  },
  {
    name: 'from 去结算 to the price',
    address: '/pagesCart/index',
    tapped: '.cart-footer .tessaro-btn',
    awaited: ['.create-submit-sum b'],
    calls: 2,
  },
  {
    name: 'from 立即支付 to the ways to pay',
    address: '/pagesOrder/create?goods_id=1021&option_id=0&total=1&type=0',
    tapped: '.create-submit .tessaro-btn',
    awaited: ['.pay-picker-row'],
    calls: 3,
  },
]

/** In milliseconds. The mall answers each call after `delay`. */
const afterTap = async (
  browser: Browser,
  { name, address, tapped, awaited, calls }: (typeof taps)[number],
): Promise<Measured> => {
  const delay = 300
  const session = await memberSession(app)
  const value = await middleOf(async () => {
    const { page, close } = await openPhone(browser)
    await page.addInitScript((id) => localStorage.setItem('session-id', id), session)
    await page.goto(app + address)
    const target = page.locator(tapped).first()
    await target.waitFor()
    // The app loads the code of the next page in advance while the shopper looks around.
    await page.waitForTimeout(6000)
    await page.route('**/mall/**', async (route) => {
      if (!route.request().url().includes('/attachment/')) await new Promise((resolve) => setTimeout(resolve, delay))
      await route.continue()
    })
    const time = await target.evaluate(async (element: HTMLElement, parts) => {
      const start = performance.now()
      element.click()
      while (!parts.every((part) => document.querySelector(part))) await new Promise(requestAnimationFrame)
      return performance.now() - start
    }, awaited)
    await close()
    return time
  })
  return { name, value, unit: 'ms', limit: calls * delay + 300 }
}

/** Frames per second while the page is scrolled at the pace of a finger. */
const frameRate = (page: Page) =>
  page.evaluate(async () => {
    const scrollers = document.querySelectorAll('.page-scroller')
    const scroller = scrollers[scrollers.length - 1]
    const start = performance.now()
    let frames = 0
    while (performance.now() - start < 6000) {
      await new Promise(requestAnimationFrame)
      scroller.scrollTop += 24
      frames++
    }
    return (frames * 1000) / (performance.now() - start)
  })

const scrolling = async (browser: Browser): Promise<Measured> => {
  const value = await middleOf(async () => {
    const { page, close } = await openPhone(browser)
    await page.goto(app + longPage)
    await page.waitForSelector('.page-box-body img')
    await page.waitForTimeout(3000)
    const frames = await frameRate(page)
    await close()
    return frames
  })
  return { name: 'scrolling 60 blocks with 200 goods', value, unit: 'frames/s', limit: 50, least: true }
}

/** Makes a list as long as a test needs: the mall's pages are repeated with other ids. */
const lengthen = (page: Page, list: string, pages: number, total: number) =>
  page.route(`**${list}*`, async (route) => {
    const url = new URL(route.request().url())
    const at = Number(url.searchParams.get('page'))
    url.searchParams.set('page', String((at % pages) + 1))
    const response = await route.fetch({ url: url.href })
    const reply = (await response.json()) as { list: { id: number }[] }
    const rows = reply.list.map((row) => ({ ...row, id: row.id + at * 10_000 }))
    await route.fulfill({ response, json: { ...reply, total, list: rows } })
  })

const scrollTo = (page: Page, end: 'top' | 'bottom') =>
  page
    .locator('.page-scroller:visible')
    .evaluate((element, isTop) => element.scrollTo(0, isTop ? 0 : element.scrollHeight), end === 'top')

const scrollThrough = async (page: Page, card: string, total: number) => {
  while ((await page.locator(card).count()) < total) {
    await scrollTo(page, 'bottom')
    await page.waitForTimeout(100)
  }
}

const scrollingGoods = async (browser: Browser): Promise<Measured> => {
  const total = 400
  const { page, close } = await openPhone(browser)
  await lengthen(page, '/goods/list/get-list', 5, total)
  await page.goto(`${app}/pagesGoods/goodList/index`)
  await scrollThrough(page, '.found-goods > .goods-card:not(.waiting)', total)
  const value = await middleOf(async () => {
    await scrollTo(page, 'top')
    await page.waitForTimeout(1000)
    return frameRate(page)
  })
  await close()
  return { name: `scrolling a list of ${total} goods`, value, unit: 'frames/s', limit: 50, least: true }
}

/** How long it takes from leaving an order until the long list shows again, in milliseconds. */
const backToOrders = async (browser: Browser): Promise<Measured> => {
  const total = 500
  const { page, close } = await openPhone(browser)
  const session = await memberSession(app)
  await page.addInitScript((id) => localStorage.setItem('session-id', id), session)
  await lengthen(page, '/order/list/all', 3, total)
  await page.goto(`${app}/pagesOrder/list?status=all`)
  await scrollThrough(page, '.order-card', total)
  await page.evaluate(() => {
    const { $Router } = (document.querySelector('#app') as AppRoot)._vnode.appContext.config.globalProperties
    return $Router.push('/pagesOrder/detail?order_id=1024')
  })
  await page.waitForTimeout(2000)
  const value = await page.evaluate(async () => {
    const { $Router } = (document.querySelector('#app') as AppRoot)._vnode.appContext.config.globalProperties
    const start = performance.now()
    void $Router.back()
    const isShown = () => document.querySelector('.order-card')?.checkVisibility()
    while (!isShown()) await new Promise(requestAnimationFrame)
    await new Promise(requestAnimationFrame)
    return performance.now() - start
  })
  await close()
  return { name: `back to a list of ${total} orders`, value, unit: 'ms', limit: 400 }
}

/** How many of the 20 groups of products a long page requests before its first screen shows. */
const earlyGoods = async (browser: Browser): Promise<Measured> => {
  const { page, close } = await openPhone(browser, { slowLine: true })
  let asked = 0
  page.on('request', (request) => {
    if (request.url().includes('/goods/list/get-list')) asked++
  })
  await page.goto(app + longPage)
  await page.waitForSelector('.page-box-body img')
  const value = asked
  await close()
  return { name: 'goods groups of 20 asked for before the first screen', value, unit: '', limit: 2 }
}

/** How often a start requests the same design. */
const designCalls = async (browser: Browser): Promise<Measured> => {
  await fetch(`${app}/mall/demo/reset`, { method: 'POST' })
  const { page, close } = await openPhone(browser, { slowProcessor: false })
  await page.goto(app)
  await page.waitForSelector(firstData)
  await page.waitForTimeout(3000)
  const calls = (await (await fetch(`${app}/mall/demo/calls`)).json()) as { path: string; data: { type?: string } }[]
  await close()
  const home = calls.filter(({ path, data }) => path === '/apps/diypage/page/get' && data.type === '10')
  return { name: 'calls for the home design at a start', value: home.length, unit: '', limit: 1 }
}

await build({ mode: 'demo', logLevel: 'error' })
await build({
  root: 'tests/bench/bare',
  logLevel: 'error',
  plugins: [compressedFiles()],
  build: { outDir: '../../../dist-bare', emptyOutDir: true },
})
const servers = [serve('dist-demo', port), serve('dist-bare', port + 1)]
try {
  await Promise.all([answers(app), answers(bare)])
  // The full browser, as shoppers have it.
  const browser = await chromium.launch({ executablePath: installChromium('chromium') })
  const bareTime = await timeUntil(browser, bare, 'h1')
  const appTime = await timeUntil(browser, app, firstData)
  const againTime = await timeUntil(browser, app, firstData, true)
  const results: Measured[] = [
    {
      name: `first data (${appTime} ms) over a bare page (${bareTime} ms)`,
      value: appTime / bareTime,
      unit: 'times',
      limit: 2.5,
    },
    {
      name: `opening the app again (${againTime} ms) over a bare page`,
      value: againTime / bareTime,
      unit: 'times',
      limit: 1.5,
    },
    {
      name: 'gzipped JavaScript until the first data',
      value: await scriptWeight(browser, app, firstData),
      unit: 'kB',
      limit: 150,
    },
    await commits(browser),
    ...(await visits(browser, 'a page', '/pagesLogin/index?')),
    ...(await visits(browser, 'goods', '/pagesGoods/detail/index?goods_id=1001&')),
    await afterTap(browser, taps[0]),
    await afterTap(browser, taps[1]),
    await afterTap(browser, taps[2]),
    await scrolling(browser),
    await scrollingGoods(browser),
    await backToOrders(browser),
    await earlyGoods(browser),
    await designCalls(browser),
  ]
  await browser.close()
  console.table(
    results.map(({ name, value, unit, limit, least }) => ({
      measured: name,
      value: `${Math.round(value * 1000) / 1000} ${unit}`.trim(),
      limit: `${least ? 'at least' : 'at most'} ${limit}`,
      ratio: limit ? Math.round((value / limit) * 100) / 100 : '',
      reached: (least ? value >= limit : value <= limit) ? 'yes' : 'NOT REACHED',
    })),
  )
} finally {
  for (const { pid } of servers) if (pid) process.kill(-pid)
}
