import { expect, test } from 'vitest'
import { routes } from '.'

const paths = (wanted: (route: (typeof routes)[number]) => unknown) => routes.filter(wanted).map(({ path }) => path)

test('every page has one route', () => {
  const addresses = paths(() => true)
  expect(new Set(addresses).size).toBe(addresses.length)
  expect(addresses.filter((path) => !path.startsWith('/'))).toEqual([])
})

test('guests of a shop that audits its members can log in, recover a password and read the agreements', () => {
  expect(paths(({ meta }) => meta.noAudit).sort()).toEqual([
    '/pagesAgreement/agreement/privacyPolicy',
    '/pagesAgreement/agreement/serviceAgreement',
    '/pagesLogin/forget',
    '/pagesLogin/index',
    '/pagesLogin/privacy',
    '/pagesLogin/register',
    '/pagesLogin/resetPass',
    '/pagesLogin/setPass',
    '/pagesMember/bindTel/change',
  ])
})

test('pages with the data of one member need a login', () => {
  const ownAreas = /^\/pages(Cart|Commission|DropShip|Order|PerformanceAward|VerifyCounting|WriteOff)\//
  expect(paths(({ path, meta }) => ownAreas.test(path) && !meta.needLogin)).toEqual([
    '/pagesOrder/alipay',
    '/pagesOrder/deliveryArea',
  ])
  expect(paths(({ meta }) => meta.bindSence === 'buy')).toEqual(['/pagesOrder/create'])
})
