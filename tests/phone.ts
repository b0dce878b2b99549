import { expect, test as base, type Locator, type Page, type Route } from '@playwright/test'
import { mallOf } from '../playwright.config'

export interface Call {
  method: string
  path: string
  headers: Record<string, string>
  data: Record<string, string>
}

/** A planned reply to the next call of a path, or of any path with "*". */
interface OrderedReply {
  path: string
  error?: number
  message?: string
  data?: unknown
  /** 0: the connection breaks before the call reaches the mall. */
  status?: number
  /** The mall carries the call out, but its reply is lost. */
  lost?: boolean
  /** A range in milliseconds makes the line uneven until the reset. */
  delay?: number | [least: number, most: number]
  seed?: number
  times?: number
}

/** The phone on which a test uses the app, and the tools of the demo mall. */
export class Phone {
  private clock?: Promise<void>

  constructor(readonly page: Page) {}

  /** The page that is shown. The pages below it stay in the document. */
  get screen() {
    return this.page.locator('.page:visible')
  }

  get title() {
    return this.screen.locator('.navigation-title')
  }

  open(path: string) {
    return this.page.goto(path)
  }

  async isAt(path: string) {
    await expect(this.page).toHaveURL((url) => url.pathname === path)
  }

  async fill(fields: Record<string, string>) {
    for (const [name, value] of Object.entries(fields)) {
      await this.screen
        .getByLabel(name)
        .or(this.screen.getByPlaceholder(name, { exact: true }))
        .fill(value)
    }
  }

  submit() {
    return this.screen.locator('.long-btn').click()
  }

  /** Two taps as quick as a finger's. `dblclick` waits for the page between them, which takes long on a busy machine. */
  async tapTwice(target: Locator) {
    await target.scrollIntoViewIfNeeded()
    const { x, y, width, height } = (await target.boundingBox())!
    const finger = await this.page.context().newCDPSession(this.page)
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }]
    const tap = () => [
      finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints }),
      finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
    ]
    const first = tap()
    await new Promise((resolve) => setTimeout(resolve, 150))
    await Promise.all([...first, ...tap()])
    await finger.detach()
  }

  async logIn(mobile = '13800000001', password = 'mall2026') {
    await this.fill({ 请输入手机号: mobile, 请输入密码: password })
    await this.screen.getByText('已阅读并同意').click()
    await this.submit()
  }

  /** Logs a member in, and opens a page. */
  async openAs(mobile: string, path: string) {
    await this.open('/pagesLogin/index')
    await this.logIn(mobile)
    await expect(this.page).not.toHaveURL(/pagesLogin/)
    await this.open(path)
  }

  /** Opens a page in another tab of the same browser. */
  async openTab(path: string) {
    const tab = new Phone(await this.page.context().newPage())
    await tab.open(path)
    return tab
  }

  /** Opens a link on another phone, as a guest. */
  async friend(link: string) {
    const context = await this.page.context().browser()!.newContext()
    await context.addInitScript(keepPopupsAway)
    const friend = new Phone(await context.newPage())
    await friend.open(link)
    return friend
  }

  /** Puts the app away, and comes back to it after so many minutes. */
  async rest(minutes: number) {
    // A second one would set the clock back.
    await (this.clock ??= this.page.clock.install())
    const hide = (isHidden: boolean) =>
      this.page.evaluate((hidden) => {
        Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
        document.dispatchEvent(new Event('visibilitychange'))
      }, isHidden)
    await hide(true)
    await this.page.clock.fastForward(minutes * 60_000)
    await hide(false)
  }

  /** Lets the shop's staff do something, as `npm run shop` does: `shop('ship', 1010)`. */
  async shop(act: string, ...words: (string | number)[]) {
    const reply = await this.page.request.post(`/mall/demo/shop/${act}`, { data: words.map(String) })
    expect(await reply.json()).toMatchObject({ error: 0 })
  }

  async order(reply: OrderedReply) {
    await this.page.request.post('/mall/demo/reply', { data: reply })
  }

  /** Holds back the next call of a path until the returned function is called. */
  async hold(path: string) {
    let release = () => {}
    const released = new Promise<void>((resolve) => {
      release = resolve
    })
    const pass = async (route: Route) => {
      await released
      await route.continue()
    }
    await this.page.route(`**/mall${path}`, pass, { times: 1 })
    return release
  }

  /** Waits until the next call of a path is answered, however late, and the page has been drawn after it. */
  async answered(path: string) {
    const request = await this.page.waitForRequest((asked) => new URL(asked.url()).pathname === `/mall${path}`)
    await (await request.response())?.finished()
    await this.page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn, 100))))
  }

  async calls(path: string): Promise<Call[]> {
    const all = (await (await this.page.request.get('/mall/demo/calls')).json()) as Call[]
    return all.filter((call) => call.path === path)
  }
}

/** Marks the pop-ups of a start as seen: the consent, the advert, the gifts and the reminder of an unpaid order. */
const keepPopupsAway = () => {
  // A page in a frame may have no access to the storage.
  if (self !== top) return
  localStorage.setItem('advsCloseTime', String(Date.now()))
  localStorage.setItem('show_privacy', '1')
  const kept = JSON.parse(sessionStorage.getItem('store_') ?? '{}') as object
  sessionStorage.setItem('store_', JSON.stringify({ ...kept, showNewGiftsFlag: true, showUnPaidOrderFlag: true }))
}

/** Each test starts with a reset mall, and fails if the page logs an uncaught error. */
export const test = base.extend<{ phone: Phone; popups: boolean }>({
  popups: [false, { option: true }],
  // eslint-disable-next-line no-empty-pattern
  baseURL: ({}, use, { parallelIndex }) => use(mallOf(parallelIndex)),
  phone: async ({ page, request, popups }, use) => {
    await request.post('/mall/demo/reset')
    // Replies are written as most back ends do it: a field that the app reads wrongly is then missing on the page.
    await request.post('/mall/demo/speech', { data: '"text"' })
    if (!popups) await page.addInitScript(keepPopupsAway)
    const errors: string[] = []
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message))
    await use(new Phone(page))
    expect(errors).toEqual([])
  },
})

export { expect }
