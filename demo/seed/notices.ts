import { fromNow } from '../clock'

export const notices = () => [
  {
    id: 1,
    title: '新品上架：全场满99元包邮，新人首单立减20元',
    link: '',
    create_time: fromNow({ days: -1 }),
    detail:
      '<p>亲爱的顾客：</p><p>本季新品已全部上架。活动期间全场满99元包邮，新注册会员首单立减20元，优惠券在「领券中心」领取。</p><p>祝您购物愉快。</p>',
  },
  {
    id: 2,
    title: '关于部分地区快递延迟的通知',
    link: '',
    create_time: fromNow({ days: -4 }),
    detail: '<p>受天气影响，部分地区的包裹会晚到1至2天，给您带来不便，敬请谅解。</p>',
  },
  {
    id: 3,
    title: '会员日每月18日，积分双倍',
    link: '/pagesSignIn/index',
    create_time: fromNow({ days: -12 }),
    detail: '<p>每月18日下单，积分双倍到账。</p>',
  },
  {
    id: 5,
    title: '积分商城上新：咖啡杯、野餐垫与下午茶券',
    link: '/pagesCreditShop/index',
    create_time: fromNow({ days: -15 }),
    detail: '<p>本月新增二十四款兑换商品，库存有限，先到先得。</p>',
  },
  {
    id: 6,
    title: '节假日发货与客服时间安排',
    link: '',
    create_time: fromNow({ days: -22 }),
    detail:
      '<p>法定节假日首日暂停发货，次日起按下单顺序陆续发出。</p><p>客服时间调整为每日10:00至18:00，给您带来不便，敬请谅解。</p>',
  },
  {
    id: 7,
    title: '谨防冒充客服的诈骗电话',
    link: '',
    create_time: fromNow({ days: -27 }),
    detail: '<p>我们不会以任何理由索要验证码、银行卡密码，也不会要求您共享屏幕。</p>',
  },
  {
    id: 4,
    title: '购物保障：正品、包邮与七天退换',
    link: '',
    create_time: fromNow({ days: -30 }),
    detail:
      '<h3>正品保证</h3><p>所有商品由品牌方或授权经销商供货，支持专柜验货，假一赔十。</p>' +
      '<h3>满99包邮</h3><p>单笔订单满99元免运费，偏远地区除外。</p>' +
      '<h3>七天退换</h3><p>签收后七天内，商品完好即可退换；生鲜如有坏果，拍照即赔。</p>',
  },
]
