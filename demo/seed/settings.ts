import type { CopyrightStyle, PluginsPerms, SystemSetting } from '@/api/records/setting'
import type { ShopId } from '../shopId'

/** All features of the app are on, so that all pages can be tried. The single shops switch some off. */
const features: (keyof PluginsPerms)[] = [
  'article',
  'broadcast',
  'commission',
  'commissionAssessment',
  'competeCommission',
  'consumeDraw',
  'consumeReward',
  'corvalyn',
  'creditShop',
  'creditSign',
  'customerService',
  'diyform',
  'dropShip',
  'giftCard',
  'groups',
  'groupsFission',
  'groupsRebate',
  'individuationShare',
  'newGifts',
  'performanceAward',
  'presell',
  'rechargeReward',
  'seckill',
  'shoppingReward',
  'verify',
  'verifyCounting',
  'warehouse',
  'wxapp',
]

const differences = {
  1: { name: 'Tessaro商城', logo: 'logos/01.png', shop_type: '10', theme_color: 'default', features: [] },
  2: { name: 'Tessaro名品汇', logo: 'logos/10.png', shop_type: '20', theme_color: 'black', features: [] },
  3: { name: 'Tessaro鲜生活', logo: 'logos/11.png', shop_type: '10', theme_color: 'green', features: ['chainShop'] },
} satisfies Record<ShopId, { features: (keyof PluginsPerms)[] } & Record<string, unknown>>

const agreement = `
<p>欢迎您使用本商城的服务。注册、登录或下单前，请您仔细阅读本协议。</p>
<h3>一、账户</h3><p>您应提供真实、有效的手机号码，并妥善保管账户与密码。账户仅限本人使用。</p>
<h3>二、下单与支付</h3><p>商品的价格、库存以提交订单时的页面为准。订单提交后请在规定时间内完成支付，逾期订单将自动关闭。</p>
<h3>三、配送与售后</h3><p>我们按您选择的配送方式发货。签收后7天内，商品完好的，可申请退换货。</p>
<h3>四、协议的变更</h3><p>本协议更新后会在商城公布，继续使用即视为同意更新后的内容。</p>`

export const privacyPolicy = `
<p>我们重视您的个人信息。本政策说明我们收集哪些信息、如何使用，以及您享有的权利。</p>
<h3>我们收集的信息</h3><p>注册时的手机号码；下单时的收货人姓名、电话与地址；经您同意的位置信息，用于推荐附近的门店与自提点。</p>
<h3>我们如何使用</h3><p>用于完成订单、提供客服与售后，以及保障账户安全。未经您同意，我们不会向第三方出售您的信息。</p>
<h3>您的权利</h3><p>您可以随时在「我的—设置」中查看、更正信息，关闭授权或注销账户。</p>`

export const settings = (shop: ShopId): Omit<SystemSetting, 'shop_domain'> => {
  const { name, logo, shop_type, theme_color, features: own } = differences[shop]
  const copyright: CopyrightStyle = {
    logo_switch: '10',
    logo: '',
    message: `${name} 提供技术支持`,
    message_switch: '10',
    message_vip: '',
  }
  return {
    basic: {
      name,
      logo,
      loading: shop === 2 ? logo : '',
      sale_out: '',
      mall_status: '1',
      photo_preview: '1',
      agreement_name: '商城服务协议',
      agreement_content: agreement,
    },
    admin_status: '1',
    member_audit_status: '0',
    plugins: Object.fromEntries([...features, ...own].map((feature) => [feature, '1'])),
    shop_type,
    is_chain_shop: shop === 3,
    theme_color,
    balance_text: '余额',
    credit_text: '积分',
    recharge_state: '1',
    withdraw_state: '1',
    show_comment: '1',
    strengthen_state: '1',
    amap_key: '',
    share: { title: `${name}，好物天天有`, description: '精选好物，新人首单立减20元', logo },
    article: {
      title: '生活志',
      banner: [
        { imgurl: 'banners/easy-home.jpg', linkurl: '/pagesGoods/goodList/index?category_id=600' },
        { imgurl: 'banners/coffee-time.jpg', linkurl: '/pagesGoods/goodList/index?category_id=900' },
      ],
      // Articles in two columns; the other shops have rows.
      template_type: shop === 2 ? '2' : '1',
      reward_time_limit: 10,
    },
    storage: { storage_model: '10', type: 'local' },
    shop_attachment_url: '',
    login_auth_setting: { type: '0', style: '1', thumb: '', diy_data: [] },
    registry_settings: { bind_scene: {}, h5_login_method: '0' },
    suspension_button_setting: { status: 1, button_style: 1, expansion_method: 0 },
    groups_fission: { mian: '免', miandan: '免单', pintuanjia: '拼团价', pintuanmiandan: '拼团免单' },
    dispatch_name: { 10: '快递配送', 20: '到店自提', 30: '同城配送' },
    dispatch_sort: '10,20,30',
    appointment_setting: { remind: 2 },
    core_settings: {
      copyright: {
        open: '1',
        style_model: '2',
        advanced_copyright: '0',
        url_type: '2',
        url: '',
        style1: copyright,
        style2: copyright,
        style3: copyright,
        contacts: [
          { id: 1, name: '客服电话', content: '400-820-2026', open: 1 },
          { id: 2, name: '微信公众号', content: `${name}服务号`, open: 1 },
          { id: 3, name: '商务合作', content: 'hello@mall.example', open: 1 },
          { id: 4, name: '旧热线', content: '010-00000000', open: 0 },
        ],
      },
      mobile_loading: { type: shop === 2 ? 1 : 0, style: 0, color: '#faf9f5', imgUrl: '' },
    },
  }
}
