import { catalogue } from '../pictures/catalogue'
import { unlimitedCard } from '../services'
import type { ShopId } from '../shopId'
import { money } from '../vary'
import { field } from './forms'
import { newGoods, type Goods } from './goods'
import { form, onlyBy, option, shown, spec, wideDescription } from './goodsParts'

/** A product that shows one case: its id, and the picture that it borrows from the catalogue, come first. */
type Line = [
  id: number,
  picture: string,
  title: string,
  subtitle: string,
  price: number,
  originalPrice: number,
  more?: Partial<Goods>,
]

const automatic = [{ name: '自动发货' }, { name: '正品保证' }]

const lines = (): Line[] => [
  [
    1001,
    'clothes-t-shirt',
    '日落印花短袖 双色限定',
    '蓝色与红色，红色M码已售罄',
    59,
    82.6,
    {
      specs: [spec('颜色', { 红: 31, 蓝: 32 }), spec('尺码', { M: 12, L: 13 })],
      options: {
        '12,31': option(1_001_001, 59, 0),
        '13,31': option(1_001_002, 59, 5),
        '12,32': option(1_001_003, 59, 8),
        '13,32': option(1_001_004, 59, 3),
      },
      stock: 16,
    },
  ],
  [
    1002,
    'bags-bucket-bag',
    '手工水桶包 每人限购5件',
    '单次最多4件，两色可选',
    88,
    128,
    {
      specs: [spec('颜色', { 蜜棕: 41, 奶油白: 42 })],
      options: { 41: option(1_002_001, 88, 100), 42: option(1_002_002, 88, 100) },
      stock: 200,
      ext_field: { ...shown, buy_limit: 1, max_buy: 5, single_max_buy: 4, single_min_buy: 1 },
    },
  ],
  [
    1003,
    'electronics-earbuds',
    '半入耳蓝牙耳机 秒杀限购2件',
    '整点开抢，抢完即止',
    199,
    329,
    {
      specs: [spec('颜色', { 白: 43, 黑: 44 })],
      options: { 43: option(1_003_001, 199, 30), 44: option(1_003_002, 199, 30) },
      stock: 60,
    },
  ],
  [1004, 'electronics-speaker', '便携蓝牙音箱 秒杀不限购', '多买多省', 129, 199],
  [1005, 'snacks-cookies', '手工黄油曲奇 人越多越便宜', '2人、3人、5人成团，价格递减', 20, 32],
  [1006, 'drinks-coffee', '挂耳咖啡 拼团返利', '3人成团2人发货，未中返现', 39, 59, { label: [{ name: '正品保证' }] }],
  [1007, 'snacks-honey', '百花蜂蜜 拼团免单', '2人成团即享免单', 45, 68],
  [
    1008,
    'bags-sneakers',
    '新款小白鞋 定金预售',
    '定金10元抵30元',
    100,
    159,
    {
      specs: [spec('尺码', { 38: 45, 40: 46 })],
      options: { 45: option(1_008_001, 100, 50), 46: option(1_008_002, 100, 50) },
    },
  ],
  [
    1009,
    'beauty-mask',
    '面部深层护理 预约到店',
    '可选多个时段，三天内可约',
    168,
    268,
    {
      type: '3',
      appointment: { multiple_type: 1, interval_time_type: 1, interval_time_detail: 60, interval_time_company: 1 },
      extras: { bookableDays: 3 },
      ...onlyBy('verify'),
    },
  ],
  [
    1010,
    'electronics-phone',
    '手机流量月卡 暂停销售',
    '虚拟商品，未开通销售',
    30,
    30,
    { type: '2', ...onlyBy(), extras: { isPluginOff: true } },
  ],
  [
    1011,
    'electronics-keyboard',
    '办公软件年度会员 卡密',
    '付款后在订单中查看卡密',
    98,
    148,
    { type: '2', ...onlyBy(), label: automatic },
  ],
  [
    1012,
    'toys-notebooks',
    '手账模板电子版',
    '付款后自动发货，下载即用',
    9.9,
    19.9,
    { type: '1', ...onlyBy(), label: automatic },
  ],
  [
    1013,
    'sports-yoga-mat',
    '瑜伽团课10次卡',
    '三家门店通用，每次核销一节',
    399,
    590,
    { type: '5', ...onlyBy('verify') },
  ],
  [
    1014,
    'home-armchair',
    '设计师单椅 按需定制',
    '面料与尺寸可选，价格面议',
    2680,
    3280,
    {
      buy_button_status: 1,
      ext_field: {
        ...shown,
        buy_button_type: 1,
        buy_button_settings: {
          name: '咨询定制',
          price_text: '面议',
          click_style: 1,
          click_pop_content: '加设计师微信，告诉他您家的尺寸',
          click_pop_image: 'logos/01.png',
          click_pop_button_text: '知道了',
        },
      },
    },
  ],
  [
    1015,
    'home-teapot',
    '手作紫砂壶 全部优惠都在这里',
    '满减、包邮、优惠券、购物奖励',
    168,
    299,
    {
      thumb_all: ['goods/home-teapot.jpg', 'goods/home-mugs.jpg', 'goods/drinks-tea.jpg'],
      video: 'videos/teapot.mp4',
      video_thumb: 'goods/home-teapot.jpg',
      label: ['7天无理由退货', '48小时内发货', '正品保证', '运费险', '破损包赔'].map((name) => ({ name })),
      deduction_credit_type: '1',
      extras: {
        coupons: [1, 3],
        comments: 37,
        offers: {
          free_dispatch: { full_free_dispatch: '99.00', single_full_unit_num: 2, single_full_quota_price: '150.00' },
          shoppingReward: {
            reward: { credit: 50, balance: '5.00', red_package: { money: '2.00' } },
          },
        },
      },
    },
  ],
  [
    1016,
    'beauty-perfume',
    '古法沉香香水 收藏版',
    '原价过万，限时体验',
    99.9,
    12_000,
    { is_recommand: 1, is_hot: 1, extras: { commission: '0.00' }, content: wideDescription },
  ],
  [
    1017,
    'bags-wallet',
    '短款卡包 定制刻字',
    '下单时填写刻字内容',
    129,
    199,
    form(
      17,
      field('singlelinetext', '刻字内容', true, { tip: '最多8个字' }),
      field('radios', '字体', true, {}, ['宋体', '楷体', '手写体']),
      field('pictures', '参考图片', false, { maxNumber: '2' }),
    ),
  ],
  [
    1018,
    'fresh-oranges',
    '赣南脐橙5斤 5人团',
    '新鲜采摘，满5人发货',
    39.9,
    59,
    {
      specs: [spec('果径', { 中果: 47, 大果: 48 })],
      options: { 47: option(1_018_001, 39.9, 80), 48: option(1_018_002, 49.9, 80) },
      stock: 160,
    },
  ],
  [1019, 'snacks-mooncakes', '流心月饼礼盒 全款预售', '付款后按顺序发货', 128, 188],
  [1020, 'clothes-scarf', '羊毛围巾 定金已截止', '预付定金的买家正在付尾款', 139, 219],
  [
    1021,
    'home-mugs',
    '手绘马克杯 仅快递',
    '只能快递配送',
    45,
    69,
    { ...onlyBy('express'), extras: { offers: { free_dispatch: { all_dispatch: 1 } } } },
  ],
  [1022, 'fresh-eggs', '散养土鸡蛋 仅自提', '易碎品，请到门店自提', 26.8, 36, onlyBy('verify')],
  [
    1023,
    'snacks-cake',
    '现烤芝士蛋糕 仅同城配送',
    '3小时内送达',
    98,
    128,
    { ...onlyBy('intracity'), dispatch_price: '6.00' },
  ],
  [1024, 'fresh-blueberries', '云南蓝莓4盒 已售罄', '明早补货', 49.9, 79, { stock: 0 }],
  [
    1025,
    'care-hair-dryer',
    '造型沙龙 选择发型师预约',
    '每次一个时段',
    128,
    198,
    {
      type: '3',
      specs: [spec('发型师', { 首席阿杰: 49, 店长小北: 50 })],
      options: { 49: option(1_025_001, 198, 20), 50: option(1_025_002, 128, 20) },
      appointment: { multiple_type: 0 },
      ...onlyBy('verify'),
    },
  ],
  [
    1026,
    'bags-handbag',
    '牛皮手提包 余额可抵30元',
    '积分抵扣一半，余额再抵30元',
    268,
    399,
    { deduction_credit_type: '1', deduction_balance_type: '2', deduction_balance: '30.00' },
  ],
  [
    unlimitedCard,
    'sports-dumbbells',
    '健身房月卡 不限次',
    '30天内随到随练',
    199,
    299,
    { type: '5', ...onlyBy('verify') },
  ],
]

/** Products that show one case each. Their ids stay the same when others are added. */
export const specialGoods = (shop: ShopId): Goods[] =>
  lines().map(([id, picture, title, subtitle, price, originalPrice, more = {}]) => {
    const shot = catalogue.find((idea) => idea.picture === `goods/${picture}.jpg`)
    if (!shot) throw new Error(`No picture is called ${picture}`)
    const goods = newGoods(shop, { ...shot, title, subtitle, price, originalPrice, options: [] }, id)
    const prices = Object.values(more.options ?? {}).map((choice) => Number(choice.price))
    return {
      ...goods,
      has_option: prices.length ? '1' : '0',
      min_price: money(Math.min(...prices, price)),
      max_price: money(Math.max(...prices, price)),
      stock: 100,
      is_recommand: 0,
      is_new: 0,
      is_hot: 0,
      dispatch_express: '1',
      dispatch_intracity: '1',
      dispatch_verify: '1',
      dispatch_verify_point_count: 3,
      dispatch_type: '0',
      dispatch_price: '0.00',
      ext_field: shown,
      ...more,
    }
  })
