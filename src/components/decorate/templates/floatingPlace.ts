import type { Numeric } from '@/api/records/common'
import { store } from '@/store'
import { px2rpx } from '@/util'

/**
 * Returns the position of a floating button: in a corner such as "right bottom", with these distances from the edges.
 */
export const floatingPlace = (corner = '', upright: Numeric = 0, sideways: Numeric = 0) => ({
  // Above the strip that the phone keeps for its own gestures.
  ...(corner.includes('top') ? { top: '0' } : { bottom: `${store.state.areaBottom}px` }),
  ...(corner.includes('left') ? { left: '0' } : { right: '0' }),
  margin: `${px2rpx(upright)} ${px2rpx(sideways)}`,
})
