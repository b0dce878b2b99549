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

/** The mark in the corner of a goods picture: a text on a shape, or a picture of the shop. */
export interface CornerMarker {
  text?: string
  icon?: string
  shape?: 'triangle' | 'rectangle'
  picture?: string
  look?: Record<string, string>
}

/** A goods on a card of a designed page. A design names a chosen goods by its ids; its module loads the rest. */
export interface DecorateGoodsItem {
  /** The goods to open; of a points-mall item its own id. */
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
  /** 1: sold through a button of another kind, whose text stands in place of the price. */
  buy_button_status?: Numeric
  buy_button_settings?: BuyButton
  /** Has the button of the back end's own goods records, which lists may pass on as they are. */
  ext_field?: GoodsRecord['ext_field']
  activities?: ListedActivities
  /** In place of the mark that the block gives all its goods. */
  marker?: CornerMarker
  /** The activity under which the card sells the goods. */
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
  /** "0" goods, "1" a coupon. */
  act_type?: '0' | '1'
  /** "2" a discount, else an amount off. */
  coupon_sale_type?: string
  shop_coupon_balance?: Numeric
  shop_coupon_credit?: Numeric
}

export interface GoodsGroup {
  params: {
    /** "0" goods, "1" items of the points mall. */
    goodstype: Choice
    /** "0" chosen one by one, "1" a category, "2" a goods group; new, hot or recommended goods. */
    goodsdata?: '0' | '1' | '2' | '3' | 'is_new' | '4' | 'is_hot' | '5' | 'is_recommand'
    cateid?: Id
    groupid?: Id
    /** 0 as the shop ranks them, 1 the best sold, 2 the dearest, 3 the cheapest first. */
    goodssort?: Numeric
    /** Most cards, unless the goods were chosen one by one. */
    goodsnum?: Numeric
    /** The same for items of the points mall: "0" chosen one by one. */
    creditgoodsdata?: Choice
    /** 1: a row that scrolls sideways. */
    goodsscroll?: Choice

    showprice?: Choice
    showproductprice?: Choice
    /** Before the price that is struck through. */
    productpricetext?: string
    showsales?: Choice
    salestext?: string
    /** "-1" none, "1" a tag in the picture's corner, else a strip across its foot. */
    commisionstyle?: '-1' | '0' | '1'
    commisiontext?: string

    /** "0" or "1" pales a picture that is sold out. */
    saleout?: '0' | '1' | '2'
    /** The mark in the picture's corner: 1 one of the app's, 2 a picture of the shop. */
    showicon?: '0' | '1' | '2'
    customicontext?: string
    goodsiconsrc?: MediaPath
    /** "top" or "bottom" and "left" or "right". */
    iconposition?: string
    /** The block's ground: "1" a colour, "2" a picture. */
    componentbg?: '0' | '1' | '2'
    bgimg?: MediaPath
  }
  style: BoxStyle & {
    liststyle?: 'block one' | 'block two' | 'block' | 'block three' | 'list'
    /** The ground of a card. */
    background?: string
    /** The ground of the block. */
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
  /** The page brings more goods when a row that scrolls sideways comes to its end. */
  hasMore?: boolean
}

declare module './types' {
  interface DecorateKinds {
    /** A group of goods. */
    goods: GoodsGroup
  }
}
