import type { Choice } from './types'

export interface DiymenuEntry {
  text: string
  target_url?: string
  wxappid?: string
}

export interface DiymenuItem extends DiymenuEntry {
  /** An icon class, or a picture if the menu's `icon_type` isn't "0". */
  icon_url?: string
  /** The picture of the chosen entry. */
  icon_url_1_on?: string
  /** Entries of a sub-menu. */
  child: DiymenuEntry[]
}

/** The bottom menu. */
export interface DiymenuData {
  app_type?: string
  cart_bgcolor: string
  /** "1" shows the number of products in the cart. */
  cart_number: Choice
  cart_num: number
  icon_position: 'top' | 'left'
  /** "0": icon and text; otherwise a picture alone. */
  icon_type: string
  style: {
    bgcolor: string
    bordercolor: string
    bgcoloron: string
    iconcolor: string
    iconcoloron: string
    textcolor: string
    textcoloron: string
    childtextcolor: string
    childbgcolor: string
    childactivebgcolor: string
  }
  items: DiymenuItem[]
}

declare module './types' {
  interface DecorateKinds {
    diymenu: DiymenuData
  }
}
