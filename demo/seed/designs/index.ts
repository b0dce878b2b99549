import type { DesignedPage } from '@/common/decorator/types'
import type { ShopId } from '../../state'
import { home } from './home'

export { menus } from './menus'

/** The designed pages of each shop. */
export const designs: Record<ShopId, DesignedPage[]> = { 1: [home], 2: [home], 3: [home] }
