import type { DesignedPage } from '@/api/records/design/types'
import type { ShopId } from '../../shopId'
import { block } from './page'
import { orderIcons } from './parts'
import { shopLooks } from './shopLook'

const service = (text: string, iconclass: string, linkurl: string) => ({ text, iconclass, linkurl })

const row = (text: string, iconclass: string, linkurl: string) => ({ text, iconclass, linkurl, iconcolor: '#5c626b' })

/** The member centre, the tab "我的". */
export const memberCentre = (shop: ShopId): DesignedPage => ({
  id: 12,
  type: '12',
  common: { title: shop === 3 ? '' : '会员中心', background_color: '#f5f6f8' },
  content: [
    block('member', 'head', {
      params: {
        style: 'default1',
        bgstyle: 'color',
        levelicon: 'icon-m-fenxiaoshangdengji',
        levellink: '/pagesMember/level/index',
        signtext: '签到',
        shopicon: 'icon-m-dianpu',
        btntext: '我的店铺',
        financeBtn: ['0', '1', '2', '3'],
      },
      style: {
        bgcolor: shopLooks[shop].main,
        textcolor: '#ffffff',
        headstyle: 'circle',
        levelcolor: '#7a4a00',
        levelbgcolor: '#ffe0a3',
        signcolor: '#1f2329',
        signbgcolor: '#ffffff',
        signbgopacity: 1,
        linecolor: shopLooks[shop].line,
      },
    }),
    block('bindmobile', 'reminder', {
      params: { title: '绑定手机号，订单和优惠不丢失', iconclass: 'icon-m-warning' },
      style: { margintop: 16, marginleft: 24, background: '#ffffff', iconcolor: '#f79009' },
    }),
    orderIcons,
    block('icongroup', 'mine', {
      params: { rownum: 4 },
      style: {
        margintop: 16,
        marginleft: 24,
        background: '#ffffff',
        iconcolor: shopLooks[shop].icon,
        textcolor: '#5c626b',
      },
      data: [
        service('我的收藏', 'icon-m-xingxingkongxin', '/pagesMember/mine/collection/index'),
        service('我的足迹', 'icon-m-shijian', '/pagesMember/mine/pug/index'),
        service('我的红包', 'icon-m-miandan', '/pagesMember/detail/redpacketDetail'),
        service('余额充值', 'icon-m-xiaofei5', '/pagesMember/recharge/index'),
        service('会员等级', 'icon-m-fenxiaoshangdengji', '/pagesMember/level/index'),
        service('积分排行', 'icon-m-paiming', '/pagesMember/ranking/integral/index'),
        service('消费排行', 'icon-m-yejijiangli', '/pagesMember/ranking/consumption/index'),
        service('余额明细', 'icon-m-tixianmingxi', '/pagesMember/detail/index?page=balance'),
        service('积分商城', 'icon-m-jifen', '/pagesCreditShop/list'),
        service('礼品卡', 'icon-def-liwu1-1', '/pagesGiftCard/center/index'),
        service('次卡卡包', 'icon-m-yuyuedaodian', '/pagesVerifyCounting/cardbag/index'),
        service('幸运抽奖', 'icon-m-yongjin', '/pagesConsumeDraw/index/index?id=1'),
      ],
    }),
    block('listmenu', 'services', {
      params: { righticon: 'icon-m-right', remark: '' },
      style: { margintop: 16, marginleft: 24, marginbottom: 24, background: '#ffffff', righticoncolor: '#c3c7ce' },
      data: [
        row('分销中心', 'icon-m-yongjin', '/pagesCommission/index/index'),
        ...(shop === 2
          ? [
              row('商家入驻', 'icon-m-dianpu', '/pagesMerchant/join/index/index'),
              row('邀请开店', 'icon-m-xiaxian', '/pagesMerchant/commission/index/index'),
            ]
          : []),
        row('优惠券', 'icon-m-youhuiquan', '/pagesMember/coupon/list/index'),
        row('收货地址', 'icon-m-kuaidizhushou', '/pagesMember/address/list'),
        row('消息', 'icon-def-xiaoxi3', '/pagesMember/appmessage/index'),
        row('在线客服', 'icon-m-shangpinzhushou1', '/pagesCustomer/index'),
        row('生活志', 'icon-m-haibaoxieyi1', '/pagesArticle/list/index'),
        row('设置', 'icon-m-mianshenhe1', '/pagesMember/setting/index'),
      ],
    }),
    block('logout', 'end', { style: { margintop: 8, marginbottom: 32, maincolor: '#ffffff', subcolor: '#5c626b' } }),
  ],
})
