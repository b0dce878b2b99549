import type { BoxStyle, PaddedStyle } from '@/api/records/design/shared'
import { px2rpx } from '@/util'

/** The space around a block. It is padding, because the margins of two neighbouring blocks would collapse into one. */
export const outerSpace = ({ margintop, marginleft, marginbottom }: BoxStyle) => ({
  padding: [margintop, marginleft, marginbottom].map((length) => px2rpx(length)).join(' '),
})

export const innerSpace = ({ paddingtop, paddingleft, paddingbottom }: PaddedStyle) =>
  outerSpace({ margintop: paddingtop, marginleft: paddingleft, marginbottom: paddingbottom })

/** The rounded corners of a block. `unset` is the radius where the operator has chosen none. */
export const corners = ({ topradius, bottomradius }: BoxStyle, unset = 0) => {
  const [top, bottom] = [topradius, bottomradius].map((radius) => px2rpx(radius, 1, unset))
  return { borderRadius: `${top} ${top} ${bottom} ${bottom}` }
}
