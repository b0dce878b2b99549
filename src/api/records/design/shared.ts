import type { Numeric } from '@/api/records/common'

/** The link of a picture, an icon or a text. */
export interface Link {
  linkurl?: string
  /** What the operator's back office calls the page behind the link. */
  linkurl_name?: string
  /** The mini program that the link opens. */
  wxappid?: string
}

/** The margins and corners that many blocks have. Lengths are in pixels of a page that is 750 wide. */
export interface BoxStyle {
  margintop?: Numeric
  /** On the left and on the right. */
  marginleft?: Numeric
  marginbottom?: Numeric
  /** The radius of the two upper corners. */
  topradius?: Numeric
  bottomradius?: Numeric
}

/** The space between the edge of the block's background and its content. */
export interface PaddedStyle {
  paddingtop?: Numeric
  /** On the left and on the right. */
  paddingleft?: Numeric
  paddingbottom?: Numeric
}
