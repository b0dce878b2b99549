import type { GoodsGroup } from '@/api/records/design/goods'
import type { DesignedPage } from '@/api/records/design/types'
import { goodsGroup } from './goodsGroup'
import { block, customPage } from './page'

export const linkTo = (pageId: number) => `/pagesCustom/index/index?pageId=${pageId}`

interface Campaign {
  id: number
  title: string
  /** The colour of the page below the picture. */
  color: string
  goods: Partial<GoodsGroup['params']>
}

/** Campaign pages, by the name of their picture. */
const campaigns = {
  'shopping-season': { id: 101, title: '焕新购物季', color: '#f8593c', goods: { goodsdata: '5' } },
  'electronics-night': { id: 102, title: '数码半价夜', color: '#4a3bd0', goods: { goodsdata: '1', cateid: 300 } },
  'summer-drinks': { id: 103, title: '夏日清凉节', color: '#8fdcf5', goods: { goodsdata: '1', cateid: 900 } },
  'fresh-fruit': { id: 104, title: '鲜果到家', color: '#e3c79c', goods: { goodsdata: '1', cateid: 700 } },
  'beauty-week': { id: 105, title: '春日焕亮计划', color: '#f3bccb', goods: { goodsdata: '1', cateid: 400 } },
  'easy-home': { id: 106, title: '家的松弛感', color: '#e2bd93', goods: { goodsdata: '1', cateid: 600 } },
  'baby-season': { id: 107, title: '宝贝成长季', color: '#e4edf5', goods: { goodsdata: '1', cateid: 1200 } },
  'move-more': { id: 108, title: '动起来 燃一夏', color: '#f28a3c', goods: { goodsdata: '1', cateid: 1000 } },
  // Only members can open it.
  'member-day': { id: 901, title: '会员专享', color: '#6f4fae', goods: { goodsdata: '4' } },
} satisfies Record<string, Campaign>

type Name = keyof typeof campaigns

/** A picture that opens the page of its campaign. */
export const announcing = (name: Name) => ({
  imgurl: `banners/${name}.jpg`,
  linkurl: linkTo(campaigns[name].id),
  linkurl_name: campaigns[name].title,
})

const lowPictures = ['move-more', 'member-day']

export const campaignPages: DesignedPage[] = Object.entries<Campaign>(campaigns).map(
  ([name, { id, title, color, goods }]) =>
    customPage(
      id,
      title,
      [
        block('picture', name, {
          style: { paddingtop: 0, paddingleft: 0 },
          data: [{ imgurl: `banners/${name}.jpg`, imgheight: lowPictures.includes(name) ? 300 : 360 }],
        }),
        goodsGroup(name, {
          params: { goodsnum: '20', ...goods },
          style: { margintop: 0 },
          goods: Array.from({ length: 10 }, (_, index) => index + 1),
        }),
      ],
      color,
    ),
)
