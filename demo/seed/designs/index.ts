import type { DesignedPage } from '@/common/decorator/types'
import type { ShopId } from '../../state'
import { goodsGroups } from './families/goods'
import { navigation } from './families/navigation'
import { notices } from './families/notices'
import { pictures } from './families/pictures'
import { texts } from './families/texts'
import { home } from './home'

export { menus } from './menus'

/** A custom page for each family of blocks, in several styles. */
const families = [texts, navigation, pictures, notices, goodsGroups]

/** The designed pages of each shop. */
export const designs: Record<ShopId, DesignedPage[]> = {
  1: [home, ...families],
  2: [home, ...families],
  3: [home, ...families],
}
