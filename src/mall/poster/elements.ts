import type { MediaPath, Money, Numeric } from '@/api/records/common'
import type { GoodsDetail } from '@/api/records/goods'

/** What an element shows. */
export interface PosterParams {
  imgurl?: MediaPath
  content?: string
  /** Before a price; "￥" if nothing is said. */
  currency?: string
  /** 0: the ground is a plain colour. */
  bgtype?: Numeric
  bordershow?: Numeric
  /** 0: round corners. */
  borderradius?: Numeric
  /** Of the shop's logo, 1: cut to its height. */
  imgscaletype?: Numeric
  /** What the sharer may earn. */
  commission?: Money
  buy_button_status?: GoodsDetail['buy_button_status']
  buy_button_settings?: { price_text: string }
}

/** What the elements of a design show, by their id. */
export type Fillings = Partial<Record<string, PosterParams>>

/** One part of a poster, as operators design it on a sheet of 750 by 1334. */
export interface PosterElement {
  id: string
  params?: PosterParams
  style?: Partial<
    Record<
      | 'left'
      | 'top'
      | 'width'
      | 'height'
      | 'fontsize'
      | 'fontweight'
      | 'lineheight'
      | 'opacity'
      | 'borderwidth'
      | 'borderradius'
      | 'borderRadius',
      Numeric
    >
  > & {
    /** How a picture fills its box: whole, or in its own proportions, which leave the height open. */
    mode?: 'scaleToFill' | 'widthFix' | 'auto'
    textalign?: 'left' | 'center' | 'right'
    color?: string
    bgcolor?: string
    bordercolor?: string
  }
}
