import type { DecorateKinds } from '@/api/records/design/types'
import { block, customPage, heading } from '../page'

type Article = DecorateKinds['article']
type Liver = DecorateKinds['liver']

const box = { margintop: 16, marginleft: 24, marginbottom: 0, topradius: 16, bottomradius: 16 }

export const articleList = (key: string, ids: number[], style: Article['style'], params: Article['params'] = {}) =>
  block('article', key, {
    params: { iconclass: 'icon-m-eye', secendiconclass: 'icon-m-jingxuanshangpin', goodsscroll: '0', ...params },
    style: { ...box, background: '#ffffff', titlecolor: '#1f2329', titlesize: 28, ...style },
    data: ids.map((id) => ({ id })),
  })

export const liveRooms = (key: string, liverstyle: Liver['params']['liverstyle'], params: Liver['params'] = {}) =>
  block('liver', key, {
    params: {
      addtype: '0',
      livernum: 4,
      liverstyle,
      showstatus: '0',
      shownickname: '0',
      showgoods: '0',
      showtitle: '0',
      showsubtitle: '0',
      ...params,
    },
    style: { ...box, background: '#ffffff' },
    data: [],
  })

export const contents = customPage(24, '文章与直播', [
  heading('lines', '好文'),
  articleList('lines', [1, 2, 3], { listtype: '0' }),
  heading('cards', '图文卡片'),
  articleList('cards', [1, 2, 3, 4], { listtype: '1' }),
  articleList('scrolling', [4, 3, 2, 1], { listtype: '1' }, { goodsscroll: '1' }),
  heading('live', '直播间'),
  liveRooms('title', 'title_pic', { firsttitle: '好物直播', subtitle: '边看边买' }),
  liveRooms('large', 'big_pic', { livernum: 1 }),
  liveRooms('two', 'cell_two'),
  liveRooms('long', 'cell_two_long', { livernum: 2 }),
  liveRooms('list', 'list', { livernum: 3 }),
  block('blank', 'end', { style: { height: 32 } }),
])
