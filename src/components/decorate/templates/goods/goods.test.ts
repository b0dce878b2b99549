// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import Goods from '../Goods.vue'

const showToast = vi.hoisted(() => vi.fn())
vi.mock('@/shell', async (original) => ({ ...(await original<object>()), showToast }))

const reported = (block: { emitted(): Record<string, unknown[][]> }) =>
  (block.emitted()['custom-event'] ?? []).map(([event]) => event as BlockEvent<{ key: number }>)

const group = (data: DecorateGoodsItem[], params = {}): DecorateComponent<'goods'> => ({
  id: 'goods',
  _comIndex_: 'goods',
  params: { goodstype: '0', goodsdata: '0', ...params },
  style: { liststyle: 'block', buystyle: 'buybtn-1' },
  data,
})

it.each<[Partial<DecorateGoodsItem>, string | undefined]>([
  [{ type: '0' }, 'goods/clickBuyBtn'],
  [{ type: '2' }, undefined],
  [{ type: '2', plugin_account: { virtualAccount: 1 } }, 'goods/clickBuyBtn'],
  [{ type: '5' }, undefined],
  [{ type: '5', plugin_account: { verifyCounting: 1 } }, 'goods/clickGood'],
  [{ type: '0', credit_good: true }, 'goods/clickGood'],
])('a tap on the buy icon of %o reports %s', async (item, target) => {
  showToast.mockClear()
  const block = mount(Goods, { props: { componentData: group([{ gid: 7, ...item }]) } })
  await block.get('.goods-card-buy').trigger('click')
  expect(reported(block).map((event) => event.target)).toEqual(target ? [target] : [])
  expect(showToast).toHaveBeenCalledTimes(target ? 0 : 1)
})

it('shows the label of a running activity instead of the one that the operator chose', () => {
  const sale = { id: 1, start_time: '', end_time: '' }
  const goods = [{ gid: 1, activities: { seckill: sale } }, { gid: 2 }]
  const block = mount(Goods, { props: { componentData: group(goods, { showicon: '1', customicontext: '热卖' }) } })
  expect(block.findAll('.goods-card').map((card) => card.text().slice(0, 4))).toEqual(['限时秒杀', '热卖'])
})

it('limits the products of a category, but not those chosen one by one, and opens products without a `gid` by their `id`', async () => {
  const record = { id: 3, title: '茶杯' } as DecorateGoodsItem
  const goods = Array.from({ length: 4 }, () => record)
  const cards = (params: object) => mount(Goods, { props: { componentData: group(goods, params) } })
  expect(cards({ goodsdata: '1', goodsnum: '2' }).findAll('.goods-card')).toHaveLength(2)
  const chosen = cards({ goodsnum: '2' })
  expect(chosen.findAll('.goods-card')).toHaveLength(4)
  await chosen.get('.goods-card-price, .goods-card-foot').trigger('click')
  await chosen.get('.goods-card').trigger('click')
  expect(reported(chosen)).toMatchObject([{ target: 'goods/clickGood', data: { value: { gid: 3 }, key: 0 } }])
})
