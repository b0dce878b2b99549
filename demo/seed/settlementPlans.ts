import type { SettledPlan } from '@/api/records/settlement'

const plan = (
  id: number,
  name: string,
  description: string,
  price: string,
  type: SettledPlan['type'],
  more: Partial<SettledPlan['extend_field']> = {},
): SettledPlan => ({
  id,
  name,
  description,
  price,
  type,
  group_id: id,
  can_invite: '1',
  power: '',
  extend_field: {
    background_type: 0,
    background_content: String(id),
    show_corner_mark: 0,
    corner_mark_text: '',
    show_unit_text: '/年',
    line_price: '',
    content: '含店铺装修、商品管理与营销工具。',
    ...more,
  },
})

export const plans = [
  plan(1, '体验版', '邀请3位好友助力即可开通', '99.00', '0'),
  plan(2, '标准版', '适合稳定经营的商家', '998.00', '1', {
    show_corner_mark: 1,
    corner_mark_text: '推荐',
    line_price: '1998.00',
  }),
  plan(3, '旗舰版', '全部功能与专属顾问', '2998.00', '1'),
  {
    ...plan(4, '品牌馆', '独立品牌页与首页展位，名额有限', '9800.00', '1', {
      background_type: 1,
      background_content: 'articles/03.jpg',
      show_corner_mark: 1,
      corner_mark_text: '限量',
      line_price: '12800.00',
      content: '含旗舰版全部功能，另享首页展位、专属客服与线下活动。',
    }),
    can_invite: '0' as const,
  },
]

export const introduction = `
  <img src="banners/shopping-season.jpg" style="width:100%;border-radius:8px">
  <h3>开一家自己的店</h3>
  <p>商品、订单、收款，一个后台全管好。提交申请后最快当天上线，专属顾问全程陪跑。</p>
  <h3>三步完成入驻</h3>
  <ol><li>填写店铺名称、logo和主营类目</li><li>选择适合您的套餐</li><li>支付套餐费，或邀请3位好友助力免费开通</li></ol>
  <h3>为什么选择我们</h3>
  <ul><li>零保证金，零门槛</li><li>货款次日到账</li><li>秒杀、拼团、优惠券随时开启</li></ul>`

export const agreement = `
  <p>欢迎入驻。为保障消费者与商家双方的权益，请您在提交申请前仔细阅读以下条款。</p>
  <h3>一、商品</h3><p>商家应保证所售商品为正品，描述与实物一致，并具备合法的经营资质。</p>
  <h3>二、发货与售后</h3><p>商家应按承诺的时效发货，并依照平台规则处理退换货申请。</p>
  <h3>三、费用与结算</h3><p>套餐费在开通后不予退还；货款在消费者确认收货后次日结算。</p>
  <h3>四、终止</h3><p>商家可随时申请关闭店铺，未完成的订单应继续履行。</p>`

/** The trades within an industry. */
export const trades: Partial<Record<number, string[]>> = {
  1: ['女装', '男装', '鞋靴', '箱包'],
  2: ['手机数码', '影音', '家具', '家纺'],
  3: ['护肤', '彩妆', '个人护理'],
  4: ['水果蔬菜', '休闲零食', '茶饮'],
  5: ['运动户外', '玩具文具', '母婴宠物'],
}

/** The services of the plans. Each plan has those of the plans before it, and more. */
export const services = {
  rights: ['manual_pay', 'manual_refund', 'good_not_audit', 'delivery_pay'],
  sales: ['coupon', 'full_deduct', 'full_free_dispatch', 'credit', 'seckill', 'groups'],
  apps: ['printer', 'verify', 'expressHelper', 'poster', 'goodsHelper', 'appointment'],
}
