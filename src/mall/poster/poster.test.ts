// @vitest-environment jsdom
import { afterEach, expect, it, vi } from 'vitest'
import { api } from '@/api'
import type { GoodsDetailInfo } from '@/api/records/goods'
import type { MerchantRecord } from '@/api/records/merchant'
import type { PictureView } from '@/shell'
import { store } from '@/store'
import { store as creditShop } from '@/store/creditShop'
import { store as groups } from '@/store/groups'
import { store as groupsFission } from '@/store/groupsFission'
import { store as groupsRebate } from '@/store/groupsRebate'
import { posterOfArticle, posterOfShop, store as posterData } from '@/store/posterData'
import { buildPoster, type PosterType } from '.'
import type { PosterElement } from './elements'
import { goodsFillings } from './goodsFillings'
import { painterJSON } from './painterJSON'

vi.mock('@/shell', async (original) => ({ ...(await original<object>()), codePicture: async () => 'code.png' }))

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

const goods = (record: object, activity: object = {}) =>
  ({
    data: { goods: { title: '小白鞋', thumb: 'a.jpg', price: '59.00', ext_field: {}, ...record } },
    activity,
  }) as unknown as GoodsDetailInfo
const range = (min_price: string, max_price = min_price) => ({ min_price, max_price })

it.each<[object, object, string, string]>([
  [{}, {}, '59.00', '59.00'],
  [{}, { member_price: range('50.00') }, '50.00', '59.00'],
  [{}, { seckill: { goods_info: [{ activity_price: '39.00' }] } }, '39.00', '39.00'],
  [{}, { groups: { goods_info: [{ price: '45.00' }] }, member_price: range('50.00') }, '45.00', '59.00'],
  [{}, { groupsRebate: { activity_price: '33.15' } }, '33.15', '59.00'],
  [{}, { groupsFission: { activity_price: '40.50' }, member_price: range('50.00') }, '40.50', '59.00'],
  [{}, { presell: { presell_type: 1, goods_info: { front_money: '47.20' } } }, '47.20', '47.20'],
  [{ has_option: '1', ...range('10.00') }, {}, '10.00', '10.00'],
  [
    { has_option: '1', ...range('10.00', '20.00') },
    { member_price: range('9.00', '18.00') },
    '9.00-18.00',
    '10.00-20.00',
  ],
  [
    { has_option: '1', ...range('10.00', '20.00') },
    { seckill: { price_range: range('8.00', '9.00') } },
    '8.00',
    '8.00',
  ],
])(
  'the poster of a product %j with %j shows the price %s, and as selling price %s',
  (record, activity, price, sellPrice) => {
    const { poster_price, poster_sellprice } = goodsFillings(goods(record, activity))
    expect([poster_price?.content, poster_sellprice?.content]).toEqual([price, sellPrice])
  },
)

const element = (id: string, params: PosterElement['params'], style: PosterElement['style'] = {}) => ({
  id,
  params,
  style: { left: 10, top: '20', width: 300, height: 88, fontsize: '32', ...style },
})
const textsOf = (...elements: PosterElement[]) =>
  painterJSON(elements).views.map((view) => (view.type === 'text' ? view.text : view.type))

it('leaves out amounts of 0 and unknown elements', () => {
  store.state.setting.pluginsPerms = { commission: 1 }
  const badge = element('poster_commission', { commission: '3.20' })
  expect(
    textsOf(
      element('poster_delprice', { content: '0.00' }),
      element('poster_delprice', { content: '12.5' }),
      element('poster_hologram', { content: '新' }),
      element('poster_commission', { commission: undefined }),
      badge,
    ),
  ).toEqual(['￥12.5', 'rectangle', '预计佣金 ￥3.20'])
  store.state.setting.pluginsPerms = {}
  expect(textsOf(badge)).toEqual([])
})

it.each([
  ['https:', 'https://pictures.test/a.jpg'],
  // The host of the uploads may have no HTTPS either.
  ['http:', 'http://pictures.test/a.jpg'],
])('an app opened by %s takes the pictures of posters from %s', (protocol, url) => {
  vi.stubGlobal('location', { protocol })
  const imgurl = 'http://pictures.test/a.jpg'
  expect(painterJSON([element('poster_goodimg', { imgurl })]).views).toMatchObject([{ type: 'picture', url }])
})

it.each([
  [{}, { height: 88, isStretched: undefined }],
  [{ mode: 'scaleToFill' }, { height: 88, isStretched: true }],
  [{ mode: 'widthFix' }, { height: undefined, isStretched: undefined }],
] as const)('fills the box of a picture as the operator wants: %j', (style, view) => {
  const [{ height, isStretched }] = painterJSON([element('poster_img', { imgurl: 'a.jpg' }, style)])
    .views as PictureView[]
  expect({ height, isStretched }).toEqual(view)
})

it('does not change the design', async () => {
  const content = JSON.stringify([element('poster_price', { content: '1999.00' })])
  vi.spyOn(api.decorateApi, 'getGoodPoster').mockResolvedValue({ error: 0, data: { content } } as never)
  const priceOf = async (info: GoodsDetailInfo) => (await buildPoster('goods', info)).palette.views
  const button = { buy_button_status: 1, ext_field: { buy_button_settings: { price_text: '到店询价' } } }
  expect(await priceOf(goods(button))).toMatchObject([{ text: '  到店询价' }])
  expect(await priceOf(goods({}, { seckill: { activity_price: '39.00' } }))).toMatchObject([{ text: '￥39.00' }])
})

it.each([
  [{ error: 0, data: null }, '无可用海报'],
  [{ error: 0, data: { content: '[{' } }, '海报模板出错啦'],
  [{ error: 5, message: '海报功能未开通' }, '海报功能未开通'],
])('rejects with the reason for the shopper: %j', async (reply, reason) => {
  vi.spyOn(api.decorateApi, 'getGoodPoster').mockResolvedValue(reply as never)
  await expect(buildPoster('goods', goods({}))).rejects.toBe(reason)
})

const code = (top: number) => element('poster_qrcode', {}, { left: 490, top, width: 200, height: 150 })
const formerPrice = (content: string, left = 240) => element('poster_delprice', { content }, { left })

it.each<[string, PosterElement, PosterElement['style'], object]>([
  ['the QR code', code(10), {}, { room: 464 }],
  ['a code further down', code(400), {}, { room: 724 }],
  ['the former price', formerPrice('19900.00'), {}, { room: 214 }],
  ['none', formerPrice('0.00'), {}, { room: 724 }],
  ['one that stands below it', formerPrice('19900.00', 14), {}, { room: 724 }],
  ['the code, at the right of its box', code(10), { width: 600, textalign: 'right' }, { room: 464, width: 464 }],
])('keeps a price clear of what stands beside it: %s', (_name, other, style, view) => {
  expect(painterJSON([element('poster_price', { content: '12800.00' }, style), other]).views[0]).toMatchObject(view)
})

const team = (title: string) => ({
  team_id: 5,
  title,
  thumb: 'a.jpg',
  groups_price: '8.00',
  original_price: '0.00',
  invite_url: `https://mall.test/${title}`,
})
const merchant: MerchantRecord = {
  id: 3,
  name: '回声数码',
  logo: '',
  description: '',
  background_image: '',
  wap_url: 'https://mall.test/shop',
  template_style: 1,
  is_self_shop: 0,
  verify_status: 10,
  sub_shop_status: 1,
  goods_num: 0,
  sales_count: 0,
  view_count: 0,
}
const ownTitle = {
  title_type: '2',
  title: '回声旗舰店',
  logo_type: '1',
  logo: '',
  link_type: '2',
  link: 'https://mall.test/own',
  share_description_type: '1',
  share_description: '',
}
const article = (title: string) =>
  posterOfArticle({ id: 1, title, digest: '', cover: 'a.jpg', poster_url: 'https://mall.test/article' } as never)

it.each<[PosterType, () => void, string, string]>([
  ['group', () => groups.commit('groups/setGroupsPoster', team('team')), '单买价', 'https://mall.test/team'],
  ['groupsRebate', () => groupsRebate.commit('groupsRebate/setGroupsPoster', team('rebate')), `${' '.repeat(9)}rebate`, 'https://mall.test/rebate'], // prettier-ignore
  ['groupsFission', () => groupsFission.commit('groupsFission/setGroupsPoster', team('free')), '￥8.00', 'https://mall.test/free'], // prettier-ignore
  ['merchant', () => posterData.commit('posterData/setPosterData', posterOfShop(merchant)), '回声数码', 'https://mall.test/shop'], // prettier-ignore
  ['merchant', () => posterData.commit('posterData/setPosterData', posterOfShop({ ...merchant, share: ownTitle })), '回声旗舰店', 'https://mall.test/own'], // prettier-ignore
  ['article', () => posterData.commit('posterData/setPosterData', article('文'.repeat(40))), '文'.repeat(40), 'https://mall.test/article'], // prettier-ignore
  ['article', () => posterData.commit('posterData/setPosterData', article('文'.repeat(41))), `${'文'.repeat(40)}...`, 'https://mall.test/article'], // prettier-ignore
])('draws a %s poster from the store', async (type, show, text, link) => {
  show()
  const poster = await buildPoster(type)
  expect(poster.link).toBe(link)
  expect(poster.palette.views).toContainEqual(expect.objectContaining({ type: 'text', text }))
})

it('writes the price of an item of the points mall in points and money', async () => {
  const content = JSON.stringify([element('poster_price', {}), element('poster_delprice', {})])
  vi.spyOn(api.decorateApi, 'getGoodPoster').mockResolvedValue({ error: 0, data: { content } } as never)
  const item = { id: 1, thumb: 'a.jpg', title: '咖啡', price: '100积分+5.00元', original_price: '20.00' }
  creditShop.commit('creditShop/setPosterData', { ...item, poster_url: 'https://mall.test/credit' })
  const { palette, link } = await buildPoster('creditGoods')
  expect(palette.views).toMatchObject([{ text: '100积分+5.00元' }, { text: '￥20.00' }])
  expect(link).toBe('https://mall.test/credit')
})

it('loads the member first if the page has not', async () => {
  const content = JSON.stringify([element('poster_nickname', {})])
  vi.spyOn(api.decorateApi, 'getFollowPoster').mockResolvedValue({ error: 0, data: { content } } as never)
  vi.spyOn(api.memberApi, 'getUserInfo').mockResolvedValue({ error: 0, data: { id: 1, nickname: '林小满' } } as never)
  store.commit('login/setLogin', true)
  expect((await buildPoster('follow')).palette.views).toMatchObject([{ text: '林小满' }])
})

it("puts a distributor's picture on his other posters too", async () => {
  const design = { error: 0, data: { content: JSON.stringify([element('poster_avatar', {})]) } } as never
  const qrcode = { error: 0, url: 'https://mall.test/?inviter_id=1', avatar: 'https://mall.test/distributor.png' }
  vi.spyOn(api.decorateApi, 'getCommissionPoster').mockResolvedValue(design)
  vi.spyOn(api.decorateApi, 'getGoodPoster').mockResolvedValue(design)
  vi.spyOn(api.commissionApi, 'getQrcode').mockResolvedValue(qrcode as never)
  const own = await buildPoster('commission')
  expect(own.link).toBe(qrcode.url)
  expect(own.palette.views).toMatchObject([{ url: qrcode.avatar }])
  expect((await buildPoster('goods', goods({}))).palette.views).toEqual(own.palette.views)
})
