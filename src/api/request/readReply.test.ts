import { beforeAll, expect, test } from 'vitest'
import { learnShapes, readReply } from './readReply'
import type { Reply } from './types'

beforeAll(() => learnShapes('articleApi'))

/** What the app gets when an endpoint answers with `sent`. */
const read = (endpoint: string, sent: object) => {
  const [moduleName, apiName] = endpoint.split('.')
  return readReply({ error: 0, message: '', ...sent } as Reply, { moduleName, apiName })
}

test.each<[what: string, endpoint: string, sent: object, read: object]>([
  [
    'missing lists are added',
    'articleApi.getArticleDetail',
    { data: { id: 7, author: null } },
    { data: { id: 7, coupons: [], goods: [] } },
  ],
  [
    'lists that came as records',
    'goodApi.categoryList',
    { list: { 1: { id: 5, children: { 2: { id: 6 } } }, 3: null } },
    { list: [{ id: 5, children: [{ id: 6 }] }] },
  ],
  [
    'a record by ids',
    'goodApi.getGoodOptions',
    { spec: '', options: { 12: { id: '12', price: 9.9, original_price: null, stock: '0' } } },
    { spec: [], options: { 12: { id: 12, price: '9.90', stock: 0 } } },
  ],
  [
    'a record that has fields of its own or others by id',
    'goodApi.goodDetail',
    { activity: { presell: { goods_info: { front_money: 5, presell_stock: '7', 12: { front_money: 6 } } } } },
    { activity: { presell: { goods_info: { front_money: '5.00', presell_stock: 7, 12: { front_money: '6.00' } } } } },
  ],
  [
    'lists of ids that came as texts',
    'commissionApi.getLevelData',
    { condition: { goods_ids: '1001,1015' }, goods_info: { goods_ids: '1001,1015', member_goods_ids: 1015 } },
    { condition: { goods_ids: [1001, 1015] }, goods_info: { goods_ids: [1001, 1015], member_goods_ids: [1015] } },
  ],
  [
    'no ids, in whatever form they came',
    'commissionApi.getLevelData',
    { condition: { goods_ids: '0' }, goods_info: { goods_ids: 0, member_goods_ids: '' } },
    { condition: {}, goods_info: { goods_ids: [], member_goods_ids: [] } },
  ],
  [
    'numbers, codes and texts',
    'goodApi.goodList',
    { list: [null, { title: 360, price: 59, has_option: true, type: 3, sales: '0' }], total: '12' },
    { list: [{ title: '360', price: '59.00', has_option: '1', type: '3', sales: 0 }], total: 12 },
  ],
  [
    'a number stays a number if the type allows both a code and that number',
    'commissionApi.getApplyData',
    { status: 0 },
    { status: 0 },
  ],
])('%s', (_what, endpoint, sent, expected) => {
  expect(read(endpoint, sent)).toMatchObject(expected)
})

test.each([
  [true, [true, 1, '1']],
  [false, [false, 0, '0', '', []]],
])('%s is read from every form in which malls write it', (answer, written) => {
  for (const buy of written) expect(read('goodApi.goodDetail', { perm: { buy } }).perm).toEqual({ buy: answer })
})

test('empty values are removed, in whatever form they came', () => {
  const activity = { seckill: null, groups: '', presell: [], commission: false, balance: [] }
  expect(read('goodApi.goodDetail', { activity }).activity).toEqual({ balance: [] })
  const list = [{ id: 1, title: [], price: [], sales: [], type: [] }]
  expect(read('goodApi.goodList', { list }).list).toEqual([{ id: 1 }])
  expect(read('articleApi.getArticleDetail', { data: [] }).data).toEqual({ coupons: [], goods: [] })
})

test('no missing fields are added to a refusal', () => {
  expect(read('articleApi.getArticleDetail', { error: '404', message: '文章不存在' })).toEqual({
    error: 404,
    message: '文章不存在',
  })
})
