import type { ActivityName, GoodsActivityMap, ShoppingReward } from '@/api/records/activity'
import type { Id, MediaPath, Money, Numeric } from '@/api/records/common'
import type { BuyButton, GoodsDetail, GoodsDetailInfo, GoodsType } from '@/api/records/goods'
import type { BoxStyle } from './shared'

/** Filled in by the page for products with a button of their own. */
export interface SoldByAgreement {
  buy_button_status?: Numeric
  form_status?: Numeric
}

/** The activities that change how the product is shown and sold. */
type SaleActivities = Pick<GoodsActivityMap, ActivityName | 'preheat_activity'>

/** A comment as the page shows it. */
export interface DetailComment {
  avart: MediaPath
  username: string
  levelname: string
  /** Number of stars. */
  starnum: Numeric
  time: string
  content: string
  /** The option that was bought. */
  spec: string
  images: MediaPath[]
  /** The seller's answer. */
  reply_content?: string
}

/** The wish behind a tap on the bar at the bottom, or on the button of an open team. */
export interface DetailNavbarAction {
  btn: 'like' | 'shop' | 'tocart' | 'custom' | 'customer' | 'add' | 'buy' | 'bargaining'
  /** The link of the custom button or the customer service. */
  url?: string
  wxappid?: string
  sub_shop_info_id?: Id
  sub_shop_name?: string
  /** The activity in which the shopper buys; missing if he buys alone. */
  activeName?: ActivityName
  /** The team that he joins. */
  is_join?: '1'
  team_id?: Id
  activity_id?: Id
  ladder?: Numeric
}

/** The position and the colours that the operator has chosen. */
export type Chosen<Colors extends string> = BoxStyle & Partial<Record<Colors | 'background', string>>

declare module './types' {
  interface DecorateKinds {
    /** The pictures and the video of the product, as complete addresses. */
    detail_swipe: {
      params: { video?: string; video_thumb?: string }
      style: {
        /** "number" counts the pictures, "round" marks the video among the dots. */
        dotstyle?: string
        dotalign?: 'left' | 'center' | 'right'
        /** The colour of the active dot, or of the box with the number. */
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
        /** The freight: "包邮", or an amount with "￥". */
        expressFee?: string
        sales?: number
        stock?: Numeric
        showsales?: boolean
        showstock?: boolean
        has_option?: GoodsDetail['has_option']
        type?: GoodsType
        /** The member's commission. */
        level_name?: string
        commisionMax?: Numeric
        has_shoppingReward?: boolean
        rewardInfo?: ShoppingReward
        activityName?: ActivityName | ''
        /** All activities of the product. */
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
        /** The text for the option that is chosen. */
        specs?: string
        /** The activity, if the product can also be bought alone. */
        activeName?: ActivityName | ''
        /** The shop may not sell goods of this type. */
        virtual_account?: boolean
        appointment?: boolean
        verify_counting?: boolean
      }
      style: Chosen<'titlecolor' | 'textcolor' | 'arrowcolor'>
      /** The product is in an activity, or in one that is announced. */
      isBargain?: boolean
    }
    detail_comment: {
      params: {
        total?: Numeric
        praise?: Numeric
        /** The comments could not be loaded. */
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
    /** The merchant that sells the product, with a link to his shop. */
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
    /** The store of a chain that sells the product. Its data is in the store module `chainShop`. */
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
    /** The bar at the bottom. Its three places are for the shop or the home page, the favourites, and the cart. */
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
        /** A link of the operator's own in place of the favourites; the same for the shop and the cart below. */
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
        /** Number of products in the cart. */
        badge?: number
        /** The product is being put into the cart. */
        isAdding?: boolean
        sub_shop_info?: GoodsDetailInfo['data']['sub_shop_info']
        goodsType?: GoodsType
        is_buy_disable?: boolean
        /** Whether the product is in stock. */
        canbuy?: boolean
        goods?: GoodsDetail
        /** The product is in an activity, or in one that is announced. */
        isBargain?: boolean
        activityName?: ActivityName | ''
        /** The link to the customer service. */
        canService?: boolean
        goods_title?: string
        goods_thumb?: string
        goodslink?: string
      } & Omit<SaleActivities, 'presell' | 'preheat_activity'>
      style: Chosen<'dividercolor' | 'textcolor' | 'iconcolor' | 'dotcolor' | 'cartcolor' | 'buycolor'>
    }
  }
}
