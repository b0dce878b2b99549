import type { ActivityName, GoodsActivityMap, ShoppingReward } from '@/api/records/activity'
import type { Id, MediaPath, Money, Numeric } from '@/api/records/common'
import type { BuyButton, GoodsDetail, GoodsDetailInfo, GoodsType } from '@/api/records/goods'
import type { BoxStyle } from './shared'

/** What the page fills in of a goods that is sold in another way than by the ordinary buttons. */
export interface SoldByAgreement {
  buy_button_status?: Numeric
  form_status?: Numeric
}

/** The activities that change how the goods are shown and sold. */
type SaleActivities = Pick<GoodsActivityMap, ActivityName | 'preheat_activity'>

/** A comment as the page shows it. */
export interface DetailComment {
  avart: MediaPath
  username: string
  levelname: string
  /** Stars. */
  starnum: Numeric
  time: string
  content: string
  /** The option that was bought. */
  spec: string
  images: MediaPath[]
  /** The seller's answer. */
  reply_content?: string
}

/** What a tap on the bar under the page, or on the button of an open team, asks for. */
export interface DetailNavbarAction {
  btn: 'like' | 'shop' | 'tocart' | 'custom' | 'customer' | 'add' | 'buy' | 'bargaining'
  /** Where the custom button and the customer service lead. */
  url?: string
  wxappid?: string
  sub_shop_info_id?: Id
  /** Under the terms of this activity; without it the shopper buys alone. */
  activeName?: ActivityName
  /** The team that he joins. */
  is_join?: '1'
  team_id?: Id
  activity_id?: Id
  ladder?: Numeric
}

/** The place and the colours that the operator chose. */
export type Chosen<Colors extends string> = BoxStyle & Partial<Record<Colors | 'background', string>>

declare module './types' {
  interface DecorateKinds {
    /** The pictures and the video of the goods, as whole addresses. */
    detail_swipe: {
      params: { video?: string; video_thumb?: string }
      style: {
        /** "number" counts the pictures, "round" marks the video among the dots. */
        dotstyle?: string
        dotalign?: 'left' | 'center' | 'right'
        /** Of the active dot, or of the plate with the number. */
        background?: string
        bottom?: Numeric
        leftright?: Numeric
        opacity?: Numeric
      }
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
        comsissiontitle?: string
        title?: string
        desc?: string
        /** One price, or a range such as "10.00-12.50". */
        price?: Money
        /** The former price, struck through. */
        delPrice?: Money
        /** "包邮", or an amount with its sign. */
        expressFee?: string
        sales?: number
        stock?: Numeric
        showsales?: boolean
        showstock?: boolean
        has_option?: GoodsDetail['has_option']
        type?: GoodsType
        /** The member's. */
        level_name?: string
        commisionMax?: Numeric
        has_shoppingReward?: boolean
        rewardInfo?: ShoppingReward
        activityName?: ActivityName | ''
        /** All activities of the goods. */
        activity?: GoodsActivityMap
        buy_button_settings?: BuyButton
        buy_button_type?: Numeric
        buy_button_status?: Numeric
      } & SaleActivities
      style: Chosen<
        | 'titlecolor'
        | 'subtitlecolor'
        | 'pricecolor'
        | 'linepriceColor'
        | 'textcolor'
        | 'timecolor'
        | 'timetextcolor'
        | 'expresscolor'
        | 'sellcolor'
        | 'stockcolor'
        | 'predictCommissionColor'
      >
    }
    /** The row that opens the options. */
    detail_spec: SoldByAgreement & {
      params: {
        /** What is chosen. */
        specs?: string
        /** An activity besides which the goods can be bought alone. */
        activeName?: ActivityName | ''
        /** The shop may not sell goods of this type. */
        virtual_account?: boolean
        appointment?: boolean
        verify_counting?: boolean
      }
      style: Chosen<'titlecolor' | 'textcolor' | 'arrowcolor'>
      /** The goods are in an activity, or in one that is announced. */
      isBargain?: boolean
    }
    detail_comment: {
      params: {
        total?: Numeric
        praise?: Numeric
        /** The call for the comments brought none. */
        isLost?: boolean
        isActiveGood?: boolean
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
      style: Chosen<
        | 'titlebgcolor'
        | 'titlecolor'
        | 'titledividercolor'
        | 'commentnumcolor'
        | 'morecolor'
        | 'arrowcolor'
        | 'usercolor'
        | 'levelcolor'
        | 'levelbgcolor'
        | 'starcolor'
        | 'nostarcolor'
        | 'commentcolor'
        | 'speccolor'
        | 'timecolor'
        | 'dividercolor'
        | 'commentbgcolor'
        | 'bordercolor'
        | 'allcolor'
      > & { betweenmargin?: Numeric }
      data?: DetailComment[]
    }
    /** The description. */
    detail_pullup: {
      params: { content?: string; hidecomsission?: Choice; comsissiontitle?: string; params_switch?: Numeric }
      style: BoxStyle & { background?: string; textcolor?: string }
      data: { key: string; value: string }[]
    }
    /** The way to the merchant that sells the goods. */
    merchshopentrance: {
      params: {
        id?: Id
        name?: string
        /** Address of the logo. */
        thumb?: string
        desc?: string
        is_self_shop?: Numeric
        logostyle?: string
        showgoodsnum?: Choice
        /** 0 an outline, 1 filled, 2 an icon. */
        enterbtntype?: Numeric
        enterbtntext?: string
        enterbtnicon?: string
        openlocation?: Choice
      }
      style: Chosen<
        | 'titlecolor'
        | 'goodsnumcolor'
        | 'selfownedcolor'
        | 'selfownedlogobg'
        | 'enterbtncolor'
        | 'enterbtntextcolor'
        | 'entersolidbtncolor'
        | 'entersolidbtntextcolor'
        | 'entericonbtntextcolor'
      > & { enterbtnborderradius?: Numeric }
    }
    /** The store of the chain that sells the goods; the `chainShop` store holds it. */
    detail_chainInfo: {
      params: {
        logostyle?: string
        bgstyle?: 'color' | 'img' | ''
        bgimg?: MediaPath
        jpsicon?: string
        telicon?: string
      }
      style: Chosen<
        | 'bgcolor'
        | 'titlecolor'
        | 'detailcolor'
        | 'addresscolor'
        | 'dividercolor'
        | 'distancecolor'
        | 'jpscolor'
        | 'jpsbgcolor'
        | 'telcolor'
        | 'telbgcolor'
      >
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
        customertext?: string
        customericonclass?: string
        customerlink?: string
        customer_wxappid?: string
        /** A link in the place of the favourite mark; as for the shop and the cart below. */
        liketext?: string
        likeiconclass?: string
        likelink?: string
        like_wxappid?: string
        shoptext?: string
        shopiconclass?: string
        shoplink?: string
        shop_wxappid?: string
        carttext?: string
        carticonclass?: string
        cartlink?: string
        cart_wxappid?: string
        favor?: Numeric
        /** Number of goods in the cart. */
        badge?: number
        sub_shop_info?: GoodsDetailInfo['data']['sub_shop_info']
        goodsType?: GoodsType
        is_buy_disable?: boolean
        /** There is stock. */
        canbuy?: boolean
        goods?: GoodsDetail
        /** The goods are in an activity, or in one that is announced. */
        isBargain?: boolean
        activityName?: ActivityName | ''
        /** For the customer service. */
        canService?: boolean
        goods_title?: string
        goods_thumb?: string
        goodslink?: string
      } & Omit<SaleActivities, 'presell' | 'preheat_activity'>
      style: Chosen<'dividercolor' | 'textcolor' | 'iconcolor' | 'dotcolor' | 'cartcolor' | 'buycolor'>
    }
  }
}
