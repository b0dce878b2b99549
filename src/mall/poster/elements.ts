import type { MediaPath, Money, Numeric } from '@/api/records/common'
import type { GoodsDetail } from '@/api/records/goods'

/** The content of an element. */
export interface PosterParams {
  imgurl?: MediaPath
  content?: string
  /** Written before a price; "￥" if missing. */
  currency?: string
  /** 0: the background is a plain colour. */
  bgtype?: Numeric
  bordershow?: Numeric
  /** 0: round corners. */
  borderradius?: Numeric
  /** 1: the shop's logo is cut to the height of its box. */
  imgscaletype?: Numeric
  /** The commission that the sharer may earn. */
  commission?: Money
  buy_button_status?: GoodsDetail['buy_button_status']
  buy_button_settings?: { price_text: string }
}

/** The content for the elements of a design, by their id. */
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
    /**
     * How a picture fills its box: "scaleToFill" stretches it, the others keep its proportions at the width of the box.
     */
    mode?: 'scaleToFill' | 'widthFix' | 'auto'
    textalign?: 'left' | 'center' | 'right'
    color?: string
    bgcolor?: string
    bordercolor?: string
  }
}
