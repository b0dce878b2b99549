import type { DesignedPage } from '@/api/records/design/types'
import { announcing } from './campaigns'
import { flashSale, teamSale } from './families/activities'
import { chainSwitch } from './families/chainShops'
import { articleList } from './families/contents'
import { goTop } from './families/floating'
import { chosenGoods, goodsGroup } from './goodsGroup'
import { block } from './page'
import { card, cell, department, entry, goodsList, headline, picture, promises, row } from './parts'

const leaf = '#19b038'

const buying = { buystyle: 'buybtn-2', buybtncolor: leaf } as const

/** The front page of shop 3, the chain of stores. */
export const fresh: DesignedPage = {
  id: 3,
  type: '10',
  common: {
    title: 'Tessaro鲜生活',
    background_color: '#f3f7f2',
    params: { showmenu: '0', shareimg: '', navbgcolor: leaf, funbtncolor: 'white' },
  },
  content: [
    block('fixedsearch', 'top', {
      params: {
        placeholder: '今天想吃点什么',
        searchstyle: 'round',
        leftnav: 1,
        leftnavicon: 'icon-m-dingwei',
        lefticonlink: '/pagesChainShop/list/index?switchChainShop=1',
        rightnav: 1,
        rightnavicon: 'icon-def-xiaoxi3',
        righticonlink: '/pagesMember/appmessage/index',
      },
      style: {
        background: leaf,
        searchbackground: '#ffffff',
        searchtextcolor: '#6b717b',
        searchiconcolor: leaf,
        leftnavcolor: '#ffffff',
        rightnavcolor: '#ffffff',
      },
    }),
    chainSwitch,
    block('banner', 'campaigns', {
      style: { ...card, imgheight: 168, dotstyle: 'round', dotalign: 'center', background: '#ffffff' },
      data: [
        announcing('fresh-fruit'),
        announcing('summer-drinks'),
        { imgurl: 'banners/pets.jpg', linkurl: goodsList(1200) },
        { imgurl: 'banners/clean-home.jpg', linkurl: goodsList(500) },
      ],
    }),
    promises(['当日采摘', '一小时达', '坏果包赔'], leaf),
    block('menu', 'departments', {
      style: { ...card, rownum: 5, pagenum: 2, navstyle: 'radius', background: '#ffffff', color: '#1f2329' },
      data: [
        entry('水果蔬菜', 'fresh', goodsList(700)),
        entry('零食点心', 'snacks', goodsList(800)),
        entry('酒水饮料', 'drinks', goodsList(900)),
        entry('日用洗护', 'care', goodsList(500)),
        entry('居家百货', 'home', goodsList(600)),
        entry('母婴宠物', 'family', goodsList(1200)),
        entry('限时秒杀', 'flash-sale', '/pagesGoods/activity/seckillList?type=activity&id=11'),
        entry('领券中心', 'coupons', '/pagesMember/coupon/list/index'),
        entry('签到有礼', 'gifts', '/pagesSignIn/index'),
        entry('会员中心', 'members', '/pagesMember/index/index'),
      ],
    }),
    { ...flashSale('today', 'scroll', { titlename: '今日特价', showtag: '0' }), data: chosenGoods(21, 81, 41, 101) },
    headline('fresh', '清晨到店', '凌晨采摘，早上七点上架', goodsList(700)),
    goodsGroup('fresh', { style: buying, goods: [7, 19, 43, 55, 67, 79] }),
    row('lives', 'cell_three', 370, [
      cell('fresh-daily', announcing('fresh-fruit').linkurl),
      cell('comfy-home', announcing('easy-home').linkurl),
      cell('little-ones', announcing('baby-season').linkurl),
    ]),
    headline('drinks', '冰柜里的好时光', '气泡水、果汁和一杯好茶', goodsList(900)),
    goodsGroup('drinks', {
      params: { goodsdata: '1', cateid: 900, goodsnum: '8', goodsscroll: '1', showsales: '0' },
      style: { ...buying, liststyle: 'block three', buystyle: '' },
    }),
    picture('coffee', { imgurl: 'banners/coffee-time.jpg', linkurl: goodsList(800) }, 360),
    goodsGroup('snacks', {
      params: { goodsdata: '1', cateid: 800, goodsnum: '6', showsales: '0', showproductprice: '0' },
      style: { ...buying, liststyle: 'block three' },
    }),
    { ...teamSale('groups', 'neighbours', 'list', { titlename: '邻里拼团' }), data: chosenGoods(102, 42, 82) },
    headline('household', '顺手带回家', '下楼买菜，家里缺的一起带上', goodsList(500)),
    block('tabbar', 'household', {
      params: {},
      style: {
        marginleft: 24,
        topradius: 16,
        bottomradius: 16,
        background: '#ffffff',
        textcolor: '#5c626b',
        activecolor: leaf,
      },
      data: [
        department('洗护', 500, { style: buying }),
        department('家居', 600, { style: buying }),
        department('母婴宠物', 1200, { style: buying }),
        department('文具玩具', 1100, { style: buying }),
      ],
    }),
    headline('articles', '今天吃什么', '菜谱和生活里的小主意', '/pagesArticle/list/index'),
    articleList('articles', [2, 3], { listtype: '1' }),
    headline('popular', '街坊都在买', '本周回购最多', goodsList(700)),
    goodsGroup('popular', { style: buying, goods: [103, 33, 91, 20, 115, 93, 57, 80, 29, 5] }),
    block('blank', 'end', { style: { height: 24 } }),
    goTop,
  ],
}
