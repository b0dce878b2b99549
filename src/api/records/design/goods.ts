import type {
  GroupsRebateRecord,
  GroupsRecord,
  ListedActivities,
  PresellRecord,
  SeckillRecord,
} from '@/api/records/activity'
import type { Id, MediaPath, Numeric } from '@/api/records/common'
import type { BuyButton, GoodsRecord, GoodsType, PluginAccount } from '@/api/records/goods'
import type { BoxStyle } from './shared'
import type { Choice } from './types'

/** The mark in the corner of a product's picture: a text on a shape, or a picture of the shop. */
export interface CornerMarker {
  text?: string
  icon?: string
  shape?: 'triangle' | 'rectangle'
  picture?: string
  look?: Record<string, string>
}

/**
 * A product on a card of a designed page. The design only has the ids of chosen products; the module loads the rest.
 */
export interface DecorateGoodsItem {
  /** The id of the product to open, or of the item of the points mall. */
  gid: Id
  id?: Id
  title?: string
  sub_title?: string
  /** Address of the picture. */
  thumb?: string
  price?: Numeric
  /** Struck through. */
  productprice?: Numeric
  sales?: Numeric
  stock?: Numeric
  has_option?: Numeric
  type?: GoodsType
  commission?: Numeric
  plugin_account?: PluginAccount
  /** 1: the product has a button of its own, whose text replaces the price. */
  buy_button_status?: Numeric
  buy_button_settings?: BuyButton
  /** Contains that button if the card was made from a product record of the back end. */
  ext_field?: GoodsRecord['ext_field']
  activities?: ListedActivities
  /** Replaces the mark that the block has for all its products. */
  marker?: CornerMarker
  /** The activity under which the card sells the product. */
  presellData?: PresellRecord
  seckillData?: SeckillRecord
  groupsData?: GroupsRecord
  groupsRebateData?: GroupsRebateRecord
  groupsFissionData?: GroupsRecord

  /** An item of the points mall, which costs points and money. */
  credit_good?: true
  goods_id?: Id
  credit_shop_credit?: Numeric
  credit_shop_price?: Numeric
  /** "0" a product, "1" a coupon. */
  act_type?: '0' | '1'
  /** "2" a percentage off, else an amount: `isDiscount`. */
  coupon_sale_type?: string
  shop_coupon_balance?: Numeric
  shop_coupon_credit?: Numeric
}

export interface GoodsGroup {
  params: {
    /** "0" products, "1" items of the points mall. */
    goodstype: Choice
    /** "0" chosen one by one, "1" a category, "2" a group of products; else the new, hot or recommended ones. */
    goodsdata?: '0' | '1' | '2' | '3' | 'is_new' | '4' | 'is_hot' | '5' | 'is_recommand'
    cateid?: Id
    groupid?: Id
    /** The order: 0 as the shop ranks them; 1 the best selling, 2 the most expensive, 3 the cheapest first. */
    goodssort?: Numeric
    /** The most cards to show, unless the products were chosen one by one. */
    goodsnum?: Numeric
    /** The same for items of the points mall: "0" chosen one by one. */
    creditgoodsdata?: Choice
    /** 1: a row that scrolls sideways. */
    goodsscroll?: Choice

    showprice?: Choice
    showproductprice?: Choice
    /** The word before the price that is struck through. */
    productpricetext?: string
    showsales?: Choice
    salestext?: string
    /** The sign for sold-out products: "-1" none, "1" a tag in the picture's corner, else a strip across its bottom. */
    commisionstyle?: '-1' | '0' | '1'
    commisiontext?: string

    /** "0" or "1": the picture of a sold-out product is faded. */
    saleout?: '0' | '1' | '2'
    /** The mark in the picture's corner: 1 one of the app's, 2 a picture of the shop. */
    showicon?: '0' | '1' | '2'
    customicontext?: string
    goodsiconsrc?: MediaPath
    /** "top" or "bottom" and "left" or "right". */
    iconposition?: string
    /** The background of the block: "1" a colour, "2" a picture. */
    componentbg?: '0' | '1' | '2'
    bgimg?: MediaPath
  }
  style: BoxStyle & {
    liststyle?: 'block one' | 'block two' | 'block' | 'block three' | 'list'
    /** The background of a card. */
    background?: string
    /** The background of the block. */
    bgcolor?: string
    titlecolor?: string
    pricecolor?: string
    productpricecolor?: string
    salescolor?: string
    commissionColor?: string
    commissionBackground?: string
    /** In percent. */
    commisionopcaity?: Numeric
    buystyle?: 'buybtn-1' | 'buybtn-2' | 'buybtn-3' | 'buybtn-4' | 'buybtn-5' | 'buybtn-6' | ''
    buybtncolor?: string
    iconstyle?: 'triangle' | 'rectangle'
    goodsicon?: 'recommand' | 'hotsale' | 'isnew' | 'sendfree' | 'istime' | 'bigsale' | 'custom'
    /** Width of the shop's own mark, in percent of the picture. */
    iconzoom?: Numeric
    iconpaddingtop?: Numeric
    iconpaddingleft?: Numeric
  }
  data: DecorateGoodsItem[]
  /** The page loads more products when the shopper reaches the end of a row that scrolls sideways. */
  hasMore?: boolean
}

declare module './types' {
  interface DecorateKinds {
    /** A group of products. */
    goods: GoodsGroup
  }
}
