import { expect, test } from 'vitest'
import type { EndpointOptions, Method } from './endpoint'
import { tables } from './tables'

interface Endpoint extends EndpointOptions {
  name: string
  method: Method
  api: string
}

const endpoints: Endpoint[] = Object.entries(tables).flatMap(([table, entries]) =>
  Object.entries(entries).map(([name, endpoint]) => ({ ...endpoint, name: `${table}.${name}` })),
)
const names = (wanted: (endpoint: Endpoint) => unknown) => endpoints.filter(wanted).map(({ name }) => name)

test('every endpoint has a plain path, and one uploads a file', () => {
  expect(names(({ api }) => !/^(\/[\w-]+)+$/.test(api))).toEqual([])
  expect(names(({ method }) => method === 'upload')).toEqual(['orderApi.uploadFile'])
})

test('only these endpoints share a path', () => {
  const calls = endpoints.map(({ method, api }) => `${method} ${api}`)
  expect(calls.filter((call, index) => calls.indexOf(call) !== index).sort()).toEqual([
    'post /apps/form/page/submit',
    'post /apps/giftCard/active/account-active-detail',
  ])
})

test.each<[keyof EndpointOptions, unknown, string[]]>([
  ['needSession', false, ['settingApi.getChannelStatus', 'settingApi.getSysSetting']],
  [
    'cache',
    100,
    [
      'commissionApi.allCommissionOrder',
      'commissionApi.commissionSet',
      'commissionApi.getCommissionData',
      'goodApi.cartList',
      'goodApi.getCartNum',
      'memberApi.getCoupon',
      'orderApi.cancelRefund',
      'orderApi.confirmOrder',
      'orderApi.confirmVerify',
      'orderApi.orderDetail',
      'orderApi.preOrderCreate',
      'orderApi.refundDetail',
      'orderApi.refundInfo',
      'orderApi.refundList',
      'writeOffApi.commitVerify',
    ],
  ],
  ['bindSence', 'add_cart', ['goodApi.changeCartNum']],
  ['bindSence', 'buy', ['orderApi.createOrder']],
  ['bindSence', 'get_coupon', ['memberApi.getCoupon', 'memberApi.getCouponPayType']],
  ['bindSence', 'submit_form', ['decorateApi.saveDiyForm']],
])('%s is %s for exactly these endpoints', (option, value, expected) => {
  expect(names((endpoint) => endpoint[option] === value).sort()).toEqual(expected)
})
