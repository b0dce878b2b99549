import type { DesignedPage } from '@/common/decorator/types'

const welcome = {
  id: 'title',
  type: 'title',
  _comIndex_: 'home_welcome',
  params: {
    title: '今日精选',
    titleweight: 'bold',
    showmore: '1',
    subTitle: '全部商品',
    linkurl: '/pagesGoods/goodList/index',
  },
  style: { paddingtop: 24, paddingleft: 24, paddingbottom: 0, background: '#ffffff', textalign: 'left', titlesize: 32 },
}

/** A first front page: a title over the bottom menu. */
export const home: DesignedPage = {
  id: 1,
  type: '10',
  common: {
    title: '首页',
    background_color: '#f4f5f6',
    params: { showmenu: '0', shareimg: '', navbgcolor: '#ffffff', funbtncolor: 'black' },
  },
  // @ts-expect-error The title block has no type yet.
  content: [welcome],
}
