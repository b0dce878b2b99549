import type { Id, Money, Numeric } from '@/api/records/common'

interface Colors {
  [part: string]: string | number
}

declare module '../types' {
  interface DecorateKinds {
    /** The pictures and the video of the goods. */
    detail_swipe: {
      params: { video?: string | null; video_thumb?: string }
      style: Colors
      data: { imgurl: string; linkurl?: string }[]
    }
    /** Title, price and figures. */
    detail_info: {
      params: {
        hideshare: Choice
        share: string
        share_link: string
        share_icon: string
        hidecomsission: Choice
        title?: string
        desc?: string
        price?: Money
        delPrice?: Money
        expressFee?: string
        sales?: Numeric
        stock?: Numeric
        level_name?: string
        commisionMax?: Numeric
      }
      style: Colors
    }
    /** Coupons, promotions, services and delivery. */
    detail_sale: {
      params: { label_style?: string }
      style: Colors
      data?: object[]
      /** The nearest pick-up point, once the shopper has looked for one. */
      verifyData?: { verify_point_title: string; verify_point_distance: Numeric }
    }
    /** The row that opens the options. */
    detail_spec: { params: { specs?: string }; style: Colors }
    detail_comment: {
      params: {
        total?: Numeric
        praise?: Numeric
        showtype?: Choice
        showcommentnum?: Choice
        showmore?: Choice
        moretext?: string
        showarrow?: Choice
        arrowicon?: string
        showlevel?: Choice
        showstar?: Choice
        showspec?: Choice
        showtime?: Choice
        showimg?: Choice
        showall?: Choice
        alltext?: string
      }
      style: Colors
      data?: object[]
    }
    /** The description. */
    detail_pullup: {
      params: { content?: string; hidecomsission?: Choice; comsissiontitle?: string; params_switch?: Numeric }
      style: Colors
      data: { key: string; value: string }[]
    }
    /** The bar under the page. Its slots hold the shop or the home page, the favourite mark and the cart. */
    detail_navbar: {
      params: {
        hideshop?: string
        hidelike?: string
        hidecart?: string
        hidecartbtn?: Choice
        textbuy?: string
        goodstext?: string
        liketext?: string
        customertext?: string
        customericonclass?: string
        customerlink?: string
        likeiconclass?: string
        shoptext?: string
        shopiconclass?: string
        carttext?: string
        carticonclass?: string
        favor?: Numeric
        /** Number of goods in the cart. */
        badge?: number
        sub_shop_info?: { id: Id }
      }
      style: Colors
    }
  }
}
