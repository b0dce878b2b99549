import type { DesignedPage } from '@/common/decorator/types'
import { goodsGroup } from './goodsGroup'
import { block } from './page'

const customPage = (id: number) => `/pagesCustom/index/index?pageId=${id}`

const topMenu = block('topmenu', 'home', {
  style: { background: '#ffffff', textcolor: '#5c626b', activecolor: '#ff3c29', activebgcolor: '#ffffff' },
  data: [
    { title: '精选', linkurl: '/pages/index/index' },
    { title: '好物集', linkurl: customPage(7) },
    { title: '会员专享', linkurl: customPage(901) },
    { title: '往期活动', linkurl: customPage(999) },
  ],
})

const tab = (title: string, cateid: number) => ({
  title,
  goods: goodsGroup(title, { params: { goodsdata: '1', cateid, goodsnum: '4' } }),
})

export const home: DesignedPage = {
  id: 1,
  type: '10',
  common: {
    title: '首页',
    background_color: '#f4f5f6',
    params: { showmenu: '0', shareimg: '', navbgcolor: '#ffffff', funbtncolor: 'black' },
  },
  content: [
    topMenu,
    block('notice', 'news', { params: { noticedata: '0', noticenum: 5 }, style: { background: '#ffffff' }, data: [] }),
    goodsGroup('recommended', { params: { goodsdata: '5' }, goods: [1, 2, 3, 4] }),
    block('tabbar', 'departments', {
      params: {},
      style: {
        margintop: 24,
        marginleft: 24,
        topradius: 16,
        bottomradius: 16,
        background: '#ffffff',
        activecolor: '#ff3c29',
      },
      data: [
        tab('鞋包', 100),
        tab('服饰', 200),
        tab('数码', 300),
        tab('美妆', 400),
        tab('个护', 500),
        tab('家居', 600),
      ],
    }),
    goodsGroup('all', { params: { goodsdata: '1', cateid: 900, goodsnum: '10' } }),
  ],
}
