import { block, customPage } from '../page'

export const notices = customPage(5, '公告与弹幕', [
  block('danmu', 'orders', {
    params: { datatype: '0', starttime: 0, endtime: 7200, style: '1', linkurl: '/pagesGoods/goodList/index' },
    style: { top: 440, background: '#000000', opacity: 0.6, color: '#ffffff' },
    data: [],
  }),
  ...['1', '2', '3', '4'].map((noticestyle) =>
    block('notice', `shop-${noticestyle}`, {
      params: { noticedata: '0', noticenum: 5, noticestyle, speed: Number(noticestyle) + 1 },
      style: {
        margintop: 16,
        marginleft: 24,
        topradius: 32,
        bottomradius: 32,
        background: '#ffffff',
        color: '#5c626b',
      },
      data: [],
    }),
  ),
  block('notice', 'own', {
    params: { noticedata: '1', noticestyle: '1' },
    style: { margintop: 16, background: '#fff0ee', color: '#ff3c29' },
    data: [
      { title: '今晚八点直播间见，抽三位免单', linkurl: '/pagesGoods/goodList/index' },
      { title: '新人专享：首单立减20元', linkurl: '/pagesMember/coupon/list/index' },
    ],
  }),
])
