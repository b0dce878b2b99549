import type { Numeric } from '@/api/records/common'

/** Where a picture, an icon or a text leads. */
export interface Link {
  linkurl?: string
  /** The mini program that the link opens. */
  wxappid?: string
}

/** The place that many kinds take. Lengths are pixels of a page 750 wide. */
export interface BoxStyle {
  margintop?: Numeric
  /** On both sides. */
  marginleft?: Numeric
  marginbottom?: Numeric
  /** Of the two upper corners. */
  topradius?: Numeric
  bottomradius?: Numeric
}

/** The same as space inside the block's own ground. */
export interface PaddedStyle {
  paddingtop?: Numeric
  /** On both sides. */
  paddingleft?: Numeric
  paddingbottom?: Numeric
}
