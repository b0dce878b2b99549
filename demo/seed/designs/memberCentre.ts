import type { DesignedPage } from '@/common/decorator/types'
import { block } from './page'
import { orderIcons } from './parts'

const row = (text: string, iconclass: string, linkurl: string) => ({ text, iconclass, linkurl, iconcolor: '#5c626b' })

/** What a member finds under "我的". */
export const memberCentre: DesignedPage = {
  id: 12,
  type: '12',
  common: { title: '会员中心', background_color: '#f5f6f8' },
  content: [
    block('member', 'head', { params: {}, style: {} }),
    orderIcons,
    block('listmenu', 'services', {
      params: { righticon: 'icon-m-right', remark: '' },
      style: { margintop: 16, marginleft: 24, marginbottom: 24, background: '#ffffff', righticoncolor: '#c3c7ce' },
      data: [
        row('优惠券', 'icon-m-youhuiquan', '/pagesMember/coupon/list/index'),
        row('收货地址', 'icon-m-kuaidizhushou', '/pagesMember/address/index'),
        row('设置', 'icon-m-mianshenhe1', '/pagesMember/setting/index'),
      ],
    }),
  ],
}
