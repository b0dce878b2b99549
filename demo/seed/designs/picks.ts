/*
 * Builds four list pages and the links to them. Pages and links both take their numbers from
 * `ids`, so they stay in step when one changes. `picked` gives the product block of each page the
 * same twenty goods.
 */
import type { GoodsGroup } from '@/api/records/design/goods'
import { linkTo } from './campaigns'
import { liveRooms } from './families/contents'
import { goodsGroup } from './goodsGroup'
import { customPage, heading } from './page'

/**
 * The + 1 makes the numbers run from 1 to 20 instead of 0 to 19.
 */
const twenty = Array.from({ length: 20 }, (_, index) => index + 1)

const picked = (key: string, params: Partial<GoodsGroup['params']>) => goodsGroup(key, { params, goods: twenty })

const ids = { live: 110, bestSellers: 111, recommended: 112, arrivals: 113 }

/** The pages behind the lists of which the front page shows only the first products. */
export const pickPages = [
  customPage(ids.live, '直播好价', [
    liveRooms('live', 'list', { livernum: 4 }),
    heading('live', '直播间同款'),
    picked('live', { goodsdata: '1', cateid: 200, goodsnum: '20' }),
  ]),
  customPage(ids.bestSellers, '热卖榜单', [picked('best-sellers', { goodsdata: '4', goodssort: '1' })]),
  customPage(ids.recommended, '每日精选', [picked('recommended', { goodsdata: '5' })]),
  customPage(ids.arrivals, '新品上架', [picked('arrivals', { goodsdata: '3' })]),
]

/**
 * Accepts only the keys of `ids`: 'bestSellers' becomes linkTo(111).
 */
export const linkToPicks = (name: keyof typeof ids) => linkTo(ids[name])
