import type { Numeric } from '@/api/records/common'
import { store } from '@/store'
import { px2rpx } from '@/util'

/** The place of a floating button: its corner, as "right bottom", and the space to it, upright and sideways. */
export const floatingPlace = (corner = '', upright: Numeric = 0, sideways: Numeric = 0) => ({
  // Above the strip that belongs to the phone.
  ...(corner.includes('top') ? { top: '0' } : { bottom: `${store.state.areaBottom}px` }),
  ...(corner.includes('left') ? { left: '0' } : { right: '0' }),
  margin: `${px2rpx(upright)} ${px2rpx(sideways)}`,
})
