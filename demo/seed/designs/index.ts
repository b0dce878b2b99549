import type { DesignedPage } from '@/api/records/design/types'
import type { ShopId } from '../../shopId'
import { boutique } from './boutique'
import { campaignPages } from './campaigns'
import { cases } from './cases'
import { activities } from './families/activities'
import { chainShops } from './families/chainShops'
import { contents } from './families/contents'
import { coupons } from './families/coupons'
import { credit, plainCredit } from './families/credit'
import { distribution } from './families/distribution'
import { floating } from './families/floating'
import { forms } from './families/forms'
import { goodsGroups } from './families/goods'
import { merchants } from './families/merchants'
import { navigation } from './families/navigation'
import { notices } from './families/notices'
import { pictures } from './families/pictures'
import { texts } from './families/texts'
import { videos } from './families/videos'
import { fresh } from './fresh'
import { goodsDetail } from './goodsDetail'
import { home } from './home'
import { longPage } from './longPage'
import { memberCentre } from './memberCentre'
import { pickPages } from './picks'

export { menus } from './menus'

/** Custom pages that show one family of blocks each, in several styles. */
const families = [
  texts,
  navigation,
  pictures,
  notices,
  floating,
  goodsGroups,
  forms,
  activities,
  videos,
  coupons,
  credit,
  plainCredit,
  contents,
  distribution,
]

const pages = [...families, ...campaignPages, ...pickPages, longPage, cases]

/** The designed pages of each shop. */
export const designs: Record<ShopId, DesignedPage[]> = {
  1: [home, ...pages, goodsDetail(1), memberCentre(1)],
  2: [boutique, ...pages, merchants, goodsDetail(2), memberCentre(2)],
  3: [fresh, ...pages, chainShops, goodsDetail(3), memberCentre(3)],
}
