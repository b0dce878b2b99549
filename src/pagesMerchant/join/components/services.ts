export interface PlanService {
  icon: string
  text: string
}

/** The services that a plan can include, by the back end's keys. */
const SETTLED_SERVICE_LIST: Partial<Record<string, PlanService>> = {
  manual_pay: { icon: 'icon-m-shanghuquerenshoukuan', text: '商户确认付款' },
  delivery_pay: { icon: 'icon-m-huodaofukuan1', text: '货到付款' },
  manual_refund: { icon: 'icon-m-tuikuan', text: '手动退款' },
  good_not_audit: { icon: 'icon-m-mianshenhe1', text: '商品免审核' },
  full_deduct: { icon: 'icon-m-manelijian1', text: '满额立减' },
  full_free_dispatch: { icon: 'icon-m-manebaoyou1', text: '满额包邮' },
  coupon: { icon: 'icon-m-youhuiquan', text: '优惠券' },
  credit: { icon: 'icon-m-jifen', text: '积分抵扣' },
  balance: { icon: 'icon-m-caiwu', text: '余额抵扣' },
  poster: { icon: 'icon-m-haibao1', text: '超级海报' },
  goodsHelper: { icon: 'icon-m-shangpinzhushou1', text: '商品助手' },
  printer: { icon: 'icon-m-dayinxiaopiao', text: '打印小票' },
  expressHelper: { icon: 'icon-m-kuaidizhushou', text: '快递助手' },
  verify: { icon: 'icon-m-shangpinhexiao1', text: '商品核销' },
  seckill: { icon: 'icon-m-miaosha', text: '秒杀抢购' },
  appointment: { icon: 'icon-m-yuyuedaodian', text: '预约到店' },
  virtualAccount: { icon: 'icon-m-kami', text: '虚拟卡密' },
  corvalyn: { icon: 'icon-m-corvalyn', text: 'Corvalyn' },
  groups: { icon: 'icon-m-pintuan1', text: '多人拼团' },
  form: { icon: 'icon-m-xitongbiaodan', text: '系统表单' },
}

interface ServiceKeys {
  rights?: string[]
  sales?: string[]
  apps?: string[]
}

/** Leaves out services that the app doesn't know. */
export const servicesOf = ({ rights, sales, apps }: ServiceKeys): PlanService[] =>
  [rights, sales, apps].flatMap((keys) => keys ?? []).flatMap((key) => SETTLED_SERVICE_LIST[key] ?? [])
