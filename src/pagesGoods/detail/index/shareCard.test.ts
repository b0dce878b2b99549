// @vitest-environment jsdom
import { expect, it } from 'vitest'
import type { GoodsDetailInfo } from '@/api/records/goods'
import type { ShareSetting } from '@/api/records/share'
import '@/store'
import { shareCard } from './shareCard'

const setting = { share_image_type: 1, is_activity_goods: 1, marketing_information: '好物推荐' } as ShareSetting
const sale = { activity_price: '39.50' }
const button = { buy_button_type: 1, buy_button_settings: { price_text: '到店询价' } }

it.each<[object, object, string, string]>([
  [{}, {}, '好物推荐', '￥59'],
  [{}, { seckill: sale }, '限时秒杀', '￥39.50'],
  [{}, { groups: { price_range: { min_price: '45.00' } } }, '多人拼团', '￥45'],
  [{}, { groupsRebate: sale }, '拼团返利', '￥39.50'],
  [{}, { groupsFission: sale }, '好物推荐', '￥39.50'],
  [{}, { presell: { goods_info: { front_money: '9.90' } } }, '好物推荐', '￥9.90'],
  [button, {}, '好物推荐', '到店询价'],
])('the card of a product %j with %j is titled %s and says %s', (ext_field, activity, title, price) => {
  const goods = { title: '小白鞋', thumb: 'a.jpg', price: '59.00', ext_field }
  const { views } = shareCard(setting, { data: { goods }, activity } as unknown as GoodsDetailInfo)
  expect(views.flatMap((view) => (view.type === 'text' ? view.text : []))).toEqual([title, price])
})
