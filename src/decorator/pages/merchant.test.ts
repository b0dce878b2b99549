// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import type { MerchantRecord } from '@/api/records/merchant'
import { decorator } from '@/decorator'

const goodApi = vi.hoisted(() => ({ getActivity: vi.fn(), goodList: vi.fn() }))
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { goodApi } }))

it("keeps the space of a merchant's activities while they load, and gives it up if one fails", async () => {
  const merchant = decorator.getPage('merchant')
  decorator.setCurPagePath({ path: '/pagesMerchant/index/index', query: { shop: '3' } })
  const dataOf = (type: string) => merchant.data.pageInfo[`${type}_merchant`]
  const sales = { groups_show_activity: 1, groups_activity_id: 21, seckill_show_activity: 1, seckill_activity_id: 11 }
  goodApi.getActivity.mockImplementation(async ({ activity_id }) => ({ error: activity_id === 21 ? 0 : 200600 }))
  goodApi.goodList.mockResolvedValue({ error: 0, list: [{ id: 7, title: '茶杯' }] })
  const loading = merchant.loadActivities({ id: 3, ...sales } as unknown as MerchantRecord)
  expect([dataOf('groups'), dataOf('seckill')]).toMatchObject([{ isLoading: true }, { isLoading: true }])
  await loading
  expect(dataOf('groups')).toMatchObject({ isLoading: false, data: [{ gid: 7 }] })
  expect(dataOf('seckill')).toBeUndefined()

  const late = merchant.loadActivities({ id: 3, ...sales } as unknown as MerchantRecord)
  decorator.setCurPagePath({ path: '/pagesMerchant/index/index', query: { shop: '4' } })
  merchant.clearPageInfo()
  await late
  expect(dataOf('groups')).toBeUndefined()
})
