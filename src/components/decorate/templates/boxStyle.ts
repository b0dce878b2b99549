import type { BoxStyle, PaddedStyle } from '@/api/records/design/shared'
import { px2rpx } from '@/util'

/** The space around a block. As padding, for the margins of two neighbours would become one. */
export const outerSpace = ({ margintop, marginleft, marginbottom }: BoxStyle) => ({
  padding: [margintop, marginleft, marginbottom].map((length) => px2rpx(length)).join(' '),
})

export const innerSpace = ({ paddingtop, paddingleft, paddingbottom }: PaddedStyle) =>
  outerSpace({ margintop: paddingtop, marginleft: paddingleft, marginbottom: paddingbottom })

/** The corners of a block, rounded by `unset` where the operator chose nothing. */
export const corners = ({ topradius, bottomradius }: BoxStyle, unset = 0) => {
  const [top, bottom] = [topradius, bottomradius].map((radius) => px2rpx(radius, 1, unset))
  return { borderRadius: `${top} ${top} ${bottom} ${bottom}` }
}
