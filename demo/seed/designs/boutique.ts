import type { DesignedPage } from '@/api/records/design/types'
import { announcing } from './campaigns'
import { flashSale } from './families/activities'
import { articleList } from './families/contents'
import { goTop } from './families/floating'
import { merchantGroup } from './families/merchants'
import { chosenGoods, goodsGroup } from './goodsGroup'
import { block } from './page'

const ink = '#1f2329'
const gold = '#c9a063'
const paper = '#faf8f4'

const entry = (text: string, picture: string, category: number) => ({
  text,
  imgurl: `goods/${picture}.jpg`,
  linkurl: `/pagesGoods/goodList/index?category_id=${category}`,
})

const coffee = { imgurl: 'banners/coffee-time.jpg', linkurl: '/pagesGoods/goodList/index?category_id=900' }

const headline = (key: string, title: string, secondTitle: string) =>
  block('title', key, {
    params: { title, titleweight: 'normal', showTitle: '1', secondTitle, showmore: '0' },
    style: {
      paddingtop: 48,
      paddingleft: 0,
      paddingbottom: 8,
      textalign: 'center',
      titlesize: 40,
      color: ink,
      secondcolor: gold,
      secondTitlesize: 22,
    },
  })

/** Square cards without a background, as in a gallery. */
const plain = {
  background: paper,
  topradius: 0,
  bottomradius: 0,
  pricecolor: ink,
  buybtncolor: gold,
  marginleft: 32,
}

const sale = {
  marginleft: 16,
  goodsbgcolor: paper,
  seckillcolor: ink,
  textcolor: '#8a6b3a',
  numcolor: '#ffffff',
  countbgcolor: ink,
}

const department = (title: string, cateid: number) => ({
  title,
  goods: goodsGroup(title, {
    params: { goodsdata: '1', cateid, goodsnum: '3', showproductprice: '0', showsales: '0' },
    style: { ...plain, marginleft: 0, liststyle: 'block three', buystyle: '' },
    goods: [1, 2, 3],
  }),
})

/** The front page of shop 2, in ink, gold and paper. It shows the same blocks as that of shop 1. */
export const boutique: DesignedPage = {
  id: 2,
  type: '10',
  common: {
    title: 'Tessaro名品汇',
    background_color: paper,
    params: { showmenu: '0', shareimg: '', navbgcolor: ink, funbtncolor: 'white' },
  },
  content: [
    block('followbar', 'code', {
      params: {
        icontype: '2',
        iconstyle: 'circle',
        sharetext: '关注名品汇，新品先知道',
        btntext: '关注',
        btnclick: '1',
        qrcodeurl: '/code?page=%2F',
        showtype: '1',
      },
      style: { background: '#f3ead9', textcolor: ink, btncolor: '#ffffff', btnbgcolor: ink, highlight: '#8a6b3a' },
    }),
    block('fixedsearch', 'top', {
      params: {
        placeholder: '搜索品牌、店铺、商品',
        textalign: 'center',
        leftnav: 1,
        leftnavicon: 'icon-def-fenlei1',
        lefticonlink: '/pagesGoods/categoryList/index',
        rightnav: 1,
        rightnavicon: 'icon-m-cart',
        righticonlink: '/pagesCart/index',
      },
      style: {
        background: ink,
        searchbackground: '#353a42',
        searchtextcolor: '#c3c7ce',
        searchiconcolor: gold,
        borderradius: 0,
        leftnavcolor: gold,
        rightnavcolor: gold,
      },
    }),
    block('topmenu', 'tabs', {
      style: { background: ink, textcolor: '#c3c7ce', activecolor: gold, activebgcolor: ink },
      data: [
        { title: '首页', linkurl: '/pages/index/index' },
        { title: '美妆', linkurl: announcing('beauty-week').linkurl },
        { title: '家居', linkurl: announcing('easy-home').linkurl },
        { title: '会员', linkurl: announcing('member-day').linkurl },
      ],
    }),
    block('banner', 'campaigns', {
      style: { imgheight: 180, dotstyle: 'number', dotalign: 'right' },
      data: [announcing('beauty-week'), announcing('easy-home'), coffee],
    }),
    block('notice', 'own', {
      params: { noticedata: '1', noticestyle: '2', speed: 4 },
      style: { background: '#f3ead9', color: '#8a6b3a' },
      data: [
        { title: '十二家品牌店铺入驻，开业礼遇进行中', linkurl: '/pagesMerchant/list/index' },
        { title: '全场正品，支持专柜验货', linkurl: '' },
      ],
    }),
    block('menu', 'departments', {
      style: {
        rownum: 4,
        pagenum: 2,
        navstyle: 'radius',
        background: paper,
        color: ink,
        margintop: 16,
        marginleft: 16,
      },
      data: [
        entry('皮具', 'bags-handbag', 100),
        entry('香氛', 'beauty-perfume', 400),
        entry('腕表', 'electronics-watch', 300),
        entry('羊毛', 'clothes-sweaters', 200),
        entry('家具', 'home-armchair', 600),
        entry('茶', 'drinks-tea', 900),
        entry('葡萄酒', 'drinks-wine', 900),
        entry('玩偶', 'toys-teddy', 1100),
      ],
    }),
    headline('new', '本季新到', 'NEW ARRIVALS'),
    goodsGroup('new', {
      params: { goodsscroll: '1', showproductprice: '0', showsales: '0' },
      style: { ...plain, liststyle: 'block one', buystyle: '' },
      goods: [13, 28, 26, 62, 39],
    }),
    headline('departments', '分馆', 'DEPARTMENTS'),
    block('tabbar', 'departments', {
      params: {},
      style: {
        marginleft: 32,
        margintop: 8,
        showtype: '2',
        background: paper,
        textcolor: '#5c626b',
        activecolor: ink,
      },
      data: [
        department('皮具', 100),
        department('服饰', 200),
        department('数码', 300),
        department('美妆', 400),
        department('家居', 600),
        department('茶饮', 900),
        department('玩具', 1100),
        department('亲子', 1200),
      ],
    }),
    headline('sale', '限时礼遇', 'LIMITED TIME'),
    // Products of different merchants, each in a sale of its own.
    {
      ...flashSale('merchants', 'scroll', { activityGoodsType: '0', showacttitle: '0', bgstyle: '' }, sale),
      data: chosenGoods(61, 1, 101),
    },
    block('picture', 'coffee', {
      style: { paddingtop: 48, paddingleft: 0 },
      data: [{ ...coffee, imgheight: 360 }],
    }),
    headline('merchants', '品牌店铺', 'OUR SHOPS'),
    merchantGroup('brands', { merchdata: '0' }, { marginleft: 16, background: paper, pricecolor: ink }, [2, 5]),
    headline('popular', '人气之选', 'MOST LOVED'),
    goodsGroup('popular', {
      params: { showicon: '1', showproductprice: '0' },
      style: {
        ...plain,
        marginleft: 16,
        liststyle: 'list',
        buystyle: 'buybtn-1',
        goodsicon: 'hotsale',
        iconstyle: 'triangle',
      },
      goods: [102, 27, 85, 105],
    }),
    block('line', 'between', { style: { height: 1, padding: 32, linestyle: 'solid', bordercolor: '#e8dfcf' } }),
    headline('articles', '手记', 'JOURNAL'),
    articleList('articles', [1, 3], { listtype: '1', background: paper, marginleft: 16 }),
    headline('all', '馆藏', 'THE COLLECTION'),
    goodsGroup('all', {
      params: { showsales: '0' },
      style: { ...plain, buystyle: 'buybtn-5' },
      goods: [6, 18, 3, 57, 66, 86, 88, 109, 30, 78, 33, 90],
    }),
    block('blank', 'end', { style: { height: 32 } }),
    goTop,
    block('advs', 'opening', {
      items: [{ target_url: announcing('shopping-season').linkurl }],
      style: 'default',
      bg_color: ink,
      opacity: 1,
      is_open: '1',
      show_type: 1,
      intervals: 1440,
      close_manually: '1',
      shudown_time: 5,
    }),
  ],
}
