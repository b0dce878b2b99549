import { block, customPage } from '../page'
import { searchBar } from '../parts'

export const texts = customPage(2, '搜索与标题', [
  searchBar,
  block('search', 'plain', {
    params: { placeholder: '连衣裙', bgstyle: 'color' },
    style: {
      paddingtop: 16,
      paddingleft: 24,
      paddingbottom: 16,
      bgcolor: '#ffffff',
      inputbackground: '#f5f6f8',
      borderradius: 30,
      textalign: 'center',
    },
  }),
  block('search', 'square', {
    params: { placeholder: '今天想吃点什么' },
    style: {
      paddingtop: 16,
      paddingleft: 24,
      paddingbottom: 16,
      inputbackground: '#ffffff',
      borderradius: 12,
      textalign: 'left',
      iconcolor: '#ff3c29',
    },
  }),
  block('title', 'left', {
    params: {
      title: '今日精选',
      showmore: '1',
      subTitle: '全部',
      righticon: 'icon-m-right',
      linkurl: '/pagesGoods/goodList/index',
    },
    style: { paddingtop: 24, paddingleft: 24, background: '#ffffff', textalign: 'left', titlesize: 32 },
  }),
  block('title', 'icon', {
    params: {
      title: '限时抢购',
      icon: 'icon-m-shandian',
      showTitle: '1',
      secondTitle: '每天十点上新，数量有限，先到先得',
      showmore: '0',
    },
    style: {
      paddingtop: 16,
      paddingleft: 24,
      background: '#fff0ee',
      textalign: 'left',
      color: '#ff3c29',
      iconcolor: '#ff3c29',
      secondcolor: '#6b717b',
      secondTitlesize: 24,
    },
  }),
  block('title', 'centre', {
    params: {
      title: '好物清单',
      titleweight: 'normal',
      showTitle: '1',
      secondTitle: '编辑部每周挑选的二十件小物',
      showmore: '0',
    },
    style: {
      paddingtop: 16,
      paddingleft: 24,
      background: '#1f2329',
      textalign: 'center',
      color: '#f2dcac',
      secondcolor: '#c3c7ce',
      secondTitlesize: 24,
    },
  }),
  block('richtext', 'story', {
    params: {
      content:
        '<h3>关于我们的棉布</h3><p>每一匹布都来自新疆的长绒棉田。我们在<strong>九月</strong>采摘，十月纺纱，十一月织布。</p>' +
        '<p style="color:#6b717b">洗涤建议：30度以下轻柔机洗，阴凉处晾干。</p><p><a href="/pagesGoods/goodList/index">看看全部棉布制品</a></p>',
    },
    style: {
      margintop: 16,
      marginleft: 24,
      marginbottom: 24,
      background: '#ffffff',
      padding: 24,
      topradius: 16,
      bottomradius: 16,
    },
  }),
])
