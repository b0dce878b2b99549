import { fromNow } from '../clock'

export const notices = () => [
  {
    id: 1,
    title: '春季上新：全场满199元包邮，新人首单立减20元',
    link: '',
    create_time: fromNow({ days: -1 }),
    detail:
      '<p>亲爱的顾客：</p><p>春季新品已全部上架。活动期间全场满199元包邮，新注册会员首单立减20元，优惠券在「领券中心」领取。</p><p>祝您购物愉快。</p>',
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
]
