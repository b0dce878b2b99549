import type { DesignedPage } from '@/api/records/design/types'
import { announcing } from './campaigns'
import { flashSale, teamSale } from './families/activities'
import { articleList } from './families/contents'
import { frontPageLayers } from './families/floating'
import { goodsGroup } from './goodsGroup'
import { block } from './page'
import { card, cell, department, entry, goodsList, headline, picture, promises, row, searchBar } from './parts'
import { linkToPicks } from './picks'

/** The front page of shop 1. */
export const home: DesignedPage = {
  id: 1,
  type: '10',
  common: {
    title: 'Tessaro商城',
    background_color: '#f5f6f8',
    params: { showmenu: '0', shareimg: '', navbgcolor: '#ffffff', funbtncolor: 'black' },
  },
  content: [
    searchBar,
    block('topmenu', 'tabs', {
      style: { background: '#ffffff', textcolor: '#5c626b', activecolor: '#ff3c29', activebgcolor: '#ffffff' },
      data: [
        { title: '精选', linkurl: '/pages/index/index' },
        { title: '鲜果', linkurl: announcing('fresh-fruit').linkurl },
        { title: '数码', linkurl: announcing('electronics-night').linkurl },
        { title: '会员专享', linkurl: announcing('member-day').linkurl },
      ],
    }),
    block('banner', 'campaigns', {
      style: { ...card, margintop: 16, imgheight: 168, dotstyle: 'round', dotalign: 'center', background: '#ffffff' },
      data: [
        announcing('shopping-season'),
        announcing('electronics-night'),
        announcing('summer-drinks'),
        announcing('beauty-week'),
      ],
    }),
    block('menu', 'departments', {
      style: { ...card, rownum: 5, pagenum: 2, navstyle: 'circle', background: '#ffffff', color: '#1f2329' },
      data: [
        entry('鞋包', 'bags', goodsList(100)),
        entry('服饰', 'clothes', goodsList(200)),
        entry('数码', 'electronics', goodsList(300)),
        entry('美妆', 'beauty', goodsList(400)),
        entry('家居', 'home', goodsList(600)),
        entry('生鲜', 'fresh', goodsList(700)),
        entry('零食', 'snacks', goodsList(800)),
        entry('秒杀', 'flash-sale', '/pagesGoods/activity/seckillList?type=activity&id=11'),
        entry('领券', 'coupons', '/pagesMember/coupon/list/index'),
        entry('签到有礼', 'gifts', '/pagesSignIn/index'),
      ],
    }),
    block('notice', 'news', {
      params: { noticedata: '0', noticenum: 5, speed: 3 },
      style: { ...card, background: '#ffffff', color: '#5c626b' },
      data: [],
    }),
    flashSale('today', 'scroll', { showtag: '0' }),
    row('halls', 'cell_two', 195, [
      cell('live-room', linkToPicks('live')),
      cell('best-sellers', linkToPicks('bestSellers')),
    ]),
    row('offers', 'cell_two', 195, [
      cell('together', '/pagesGoods/activity/groupsList?type=activity&id=21'),
      cell('beauty', announcing('beauty-week').linkurl),
    ]),
    headline('recommended', '每日精选', '编辑部今天最想推荐的好物', linkToPicks('recommended')),
    goodsGroup('recommended', { params: { goodsdata: '5' }, goods: [1, 2, 3, 4] }),
    headline('new', '新品上架', '这一周刚刚到货', linkToPicks('arrivals')),
    goodsGroup('new', {
      params: { goodsdata: '3', goodsscroll: '1', showsales: '0', showicon: '1', goodsnum: '8' },
      style: { liststyle: 'block three', buystyle: '', goodsicon: 'isnew', iconstyle: 'rectangle' },
      goods: [1, 2, 3, 4, 5, 6, 7, 8],
    }),
    teamSale('groups', 'together', 'scroll', { titlename: '超值拼团', showsales: '0' }),
    row('deals', 'cell_two', 400, [
      cell('new-arrivals', announcing('shopping-season').linkurl),
      cell('bargains', goodsList(800)),
    ]),
    picture('home', announcing('easy-home'), 360),
    block('tabbar', 'departments', {
      params: {},
      style: {
        margintop: 24,
        marginleft: 24,
        topradius: 16,
        bottomradius: 16,
        background: '#ffffff',
        textcolor: '#5c626b',
        activecolor: '#ff3c29',
      },
      data: [
        department('美妆', 400),
        department('个护', 500),
        department('家居', 600),
        department('生鲜', 700),
        department('母婴宠物', 1200),
      ],
    }),
    headline('popular', '热销榜', '大家都在买', linkToPicks('bestSellers')),
    goodsGroup('popular', {
      params: { goodsdata: '2', groupid: 3, goodssort: '1', goodsnum: '3', showicon: '1' },
      style: { liststyle: 'list', buystyle: 'buybtn-6', goodsicon: 'hotsale', iconstyle: 'rectangle' },
      goods: [1, 2, 3],
    }),
    row('lives', 'cell_three', 370, [
      cell('fresh-daily', announcing('fresh-fruit').linkurl),
      cell('comfy-home', announcing('easy-home').linkurl),
      cell('little-ones', announcing('baby-season').linkurl),
    ]),
    headline('snacks', '办公室零食', '下午三点半，充个电', goodsList(800)),
    goodsGroup('snacks', {
      params: { goodsdata: '1', cateid: 800, showsales: '0' },
      style: { liststyle: 'block three', buystyle: 'buybtn-1' },
      goods: [1, 2, 3, 4, 5, 6],
    }),
    headline('articles', '生活志', '慢慢读，好好过', '/pagesArticle/list/index'),
    articleList('articles', [1, 2, 3], { listtype: '0' }),
    picture('member-day', announcing('member-day')),
    promises(['正品保证', '满99包邮', '七天退换'], '#ff3c29'),
    headline('more', '猜你喜欢', '总有一件合你心意', '/pagesGoods/goodList/index'),
    goodsGroup('more', { params: { goodsdata: '2', groupid: 2, goodsnum: '20' }, goods: [1, 2, 3, 4] }),
    block('blank', 'end', { style: { height: 24 } }),
    ...frontPageLayers,
  ],
}
