import { existsSync } from 'node:fs'
import type { BrowserContext } from '@playwright/test'
import { routes } from '../src/routes'
import { expect, test } from './phone'

/** The queries of pages that show a single thing. */
const queries: Partial<Record<string, string>> = {
  '/pagesAppointment/date/index': 'id=1009&type=add',
  '/pagesArticle/detail/index': 'id=1',
  '/pagesChainShop/detail/index': 'id=1',
  '/pagesConsumeDraw/index/index': 'id=1',
  '/pagesCreditShop/detail': 'id=1021',
  '/pagesCustom/index/index': 'pageId=2',
  '/pagesGiftCard/center/detail': 'id=1',
  '/pagesGiftCard/convert/detail': 'status=deactivate&card_no=GC68031628&account_secret=203908',
  '/pagesGiftCard/goods/list': 'goodsIds=1015,1016&type=1&card_title=礼品卡',
  '/pagesGiftCard/my/detail': 'id=2',
  '/pagesGiftCard/my/log': 'id=1',
  '/pagesGoods/activity/fullReduce': 'id=1',
  '/pagesGoods/activity/groupsFissionList': 'id=41',
  '/pagesGoods/activity/groupsList': 'type=activity&id=21',
  '/pagesGoods/activity/groupsRebateList': 'id=31',
  '/pagesGoods/activity/presellList': 'activityId=51',
  '/pagesGoods/activity/seckillList': 'type=activity&id=11',
  '/pagesGoods/detail/allComments': 'goods_id=1015',
  '/pagesGoods/detail/index': 'goods_id=1015',
  '/pagesGoods/fullReduce/rules': 'id=1',
  '/pagesGoods/groups/detail': 'team_id=901',
  '/pagesGoods/groupsFission/detail': 'team_id=922',
  '/pagesGoods/groupsFission/rules': 'id=1007',
  '/pagesGoods/groupsRebate/detail': 'team_id=931',
  '/pagesGoods/groupsRebate/reward': 'id=1007',
  '/pagesMember/coupon/detail/index': 'id=5',
  '/pagesMember/coupon/paySuccess/index': 'id=5',
  '/pagesMember/rules/index': 'type=1',
  '/pagesMerchant/join/step2/index': 'merchant_id=1',
  '/pagesMerchant/join/step3/index': 'merchant_id=1&plan_id=1&power_id=1',
  '/pagesMerchant/index/category': 'shop=1',
  '/pagesMerchant/index/goods': 'shop=1',
  '/pagesMerchant/index/index': 'shop=1',
  '/pagesMerchant/index/service': 'shop=1',
  '/pagesOthers/middle/wxapp': 'id=1',
  '/pagesOthers/notice/detail': 'id=1',
  '/pagesOthers/webview': 'link=https://127.0.0.1:1/',
  '/pagesOrder/comment/index': 'id=10160',
  '/pagesOrder/comment/list': 'order_id=1016',
  '/pagesOrder/deliveryInfo': 'order_id=1011&status=20&dispatch_type=2',
  '/pagesOrder/detail': 'order_id=1010',
  '/pagesOrder/invoice': 'invoice_type=3',
  '/pagesOrder/package/detail': 'package_id=1&order_id=1010',
  '/pagesOrder/package/list': 'id=1009',
  '/pagesOrder/paySuccess': 'id=1012&dispatch_type=20&type=0',
  '/pagesOrder/refund/action': 'order_id=1016&refund_type=2',
  '/pagesOrder/refund/detail': 'order_id=1035',
  '/pagesOrder/refund/express': 'order_id=1033',
  '/pagesOrder/refund/expressInfo': 'order_id=1035&type=2&express_name=云途快递&express_sn=YT2026000000035',
  '/pagesOrder/refund/start': 'order_id=1016',
  '/pagesPerformanceAward/detail': 'id=1',
  '/pagesVerify/apply/index': `uid=1&flag=link&time=${Date.now()}`,
  '/pagesWriteOff/goods/recordDetail': 'id=1012&log_id=0&code_id=1012',
  '/pagesWriteOff/order/status': 'qrcode=88014028',
}

/** How long a page may take on a busy machine, in milliseconds. */
const patience = { timeout: 30_000 }

/** How many pages are opened at the same time. More of them would only slow each other down. */
const openAtOnce = 6

/** The elements that cover a page until it has its data. */
const covers = '#splash, .custom-loading, .shell-loading, .skeleten'

/** Opens the pages one after another, and returns the faults that a shopper would see. */
const walk = async (context: BrowserContext, paths: string[]) => {
  const faults = new Set<string>()
  const page = await context.newPage()
  await page.addInitScript(() => {
    // Each page is opened as the first one after a start.
    if (self === top) sessionStorage.clear()
    // Without a tap, browsers open no window, and a page that leads to another site would leave the app in its place.
    self.open = () => self
  })
  let path: string | undefined
  const add = (fault: string) => faults.add(`${path}: ${fault}`)
  page.on('pageerror', (error) => add(error.stack ?? error.message))
  page.on('console', (line) => {
    if (line.type() === 'error' && !line.text().startsWith('Failed to load resource')) add(line.text())
  })
  page.on('response', (answer) => answer.status() >= 400 && add(`${answer.status()} ${answer.url()}`))
  while ((path = paths.pop())) {
    await page.goto(`${path}?${queries[path] ?? ''}`, { waitUntil: 'commit' })
    const screen = page.locator('.page:visible')
    await expect(screen.locator('button, a').first())
      .toBeVisible(patience)
      .catch(() => add('leads nowhere'))
    await expect(page.locator(covers))
      .toHaveCount(0, patience)
      .catch(() => add('stays covered'))
    const nonsense = /.*(\b(null|NaN|undefined)\b|\[object |加载失败).*/.exec(await page.locator('body').innerText())
    if (nonsense) add(`says ${nonsense[0]}`)
    for (const picture of await page.locator('img[data-broken]').all()) {
      add(`no picture at ${await picture.getAttribute('src')}`)
    }
  }
  await page.close()
  return [...faults]
}

const walkAll = async (context: BrowserContext) => {
  const paths = routes.map(({ path }) => path)
  return (await Promise.all(Array.from({ length: openAtOnce }, () => walk(context, paths)))).flat()
}

// Tracing so many pages would take longer than opening them.
test.use({ trace: 'off' })

test('every route has its page', () => {
  expect(routes.filter(({ path }) => !existsSync(`src${path}.vue`))).toEqual([])
})

test.describe('every page opens by its address', () => {
  // A calm machine needs less than a minute for all of them.
  test.describe.configure({ mode: 'parallel', timeout: 400_000 })

  test('to a guest of a mall that leaves out what is empty', async ({ phone, context }) => {
    await phone.page.request.post('/mall/demo/speech', { data: '"number"' })
    await phone.open('/')
    expect(await walkAll(context)).toEqual([])
  })

  /**
   * Behind a spinner, a page's content is only built once the page uncovers itself. This test therefore also finds all
   * faults that would show without one.
   */
  test('to a member of a mall that covers its pages with a spinner', async ({ phone, context }) => {
    const core_settings = { mobile_loading: { type: 1, style: 0, color: '#ff3c29' } }
    await context.addInitScript(
      (look) => self === top && localStorage.setItem('loadingCache', JSON.stringify(look)),
      core_settings,
    )
    await phone.openAs('13800000001', '/')
    expect(await walkAll(context)).toEqual([])
  })
})
