import type { Numeric } from '@/api/records/common'
import type { BoxStyle, Link, PaddedStyle } from './shared'

export interface CubeCell extends Link {
  imgurl?: string
  /** First and last square of the cell in a free mosaic, as "column,row" from 1. */
  startP?: string
  endP?: string
}

declare module './types' {
  interface DecorateKinds {
    /** Pictures in a row or in a mosaic. */
    cube: {
      params: {
        cubestyle: 'cell_two' | 'cell_three' | 'top1_bottom2' | 'left1_right2' | 'left1_right3' | 'custom'
        /** The sizes of the pictures in a row. */
        imgwidth?: Numeric
        imgheight?: Numeric
        /** Squares on each side of a free mosaic. */
        cubenum?: Numeric
      }
      style: BoxStyle & { margininside?: Numeric }
      data: CubeCell[]
    }
    /** A picture with areas that have links; their places are in percent of its width and height. */
    hot_area: {
      params: { imgurl?: string }
      style: BoxStyle & { imgwidth?: Numeric; imgheight?: Numeric }
      data: (Link & { x: Numeric; y: Numeric; w: Numeric; h: Numeric })[]
    }
    /** Pictures below each other. */
    picture: {
      params?: object
      style: PaddedStyle & Pick<BoxStyle, 'marginbottom' | 'topradius' | 'bottomradius'> & { background?: string }
      /** `imgheight` is the height at a width of 750 pixels. */
      data: (Link & { imgurl?: string; imgheight?: Numeric })[]
    }
    /** Pictures with texts, side by side. */
    pictures: {
      params: {
        /** "0" starts new rows, anything else scrolls sideways. */
        showtype: Choice
        rownum: Numeric
        imgheight?: Numeric
      }
      style: PaddedStyle &
        Pick<BoxStyle, 'topradius' | 'bottomradius'> & {
          titlecolor?: string
          titlealign?: 'left' | 'center' | 'right'
          textcolor?: string
          textalign?: 'left' | 'center' | 'right'
          background?: string
        }
      data: (Link & { imgurl?: string; title?: string; text?: string })[]
    }
  }
}
