import type { ActivityRecord } from '@/api/records/activity'
import type { MediaPath, Numeric } from '@/api/records/common'
import type { DecorateGoodsItem, GoodsGroup } from './goods'
import type { BoxStyle } from './shared'
import type { Choice } from './types'

/** The fields that all blocks with products of an activity have. */
interface ActivityParams {
  /** The activity that the operator chose. */
  activityData?: Partial<ActivityRecord>
  /** The activity as the mall has it now. */
  activeInfo?: ActivityRecord
  /** "0": the products were chosen one by one. In a mall of several merchants, each has an activity of its own then. */
  activityGoodsType?: Choice
  /** The most cards to show. */
  goodsnum?: Numeric
  /** The background of the block; "img" without a picture shows one of the app's. */
  bgstyle?: 'color' | 'img' | ''
  bgimg?: MediaPath
}

/** The line above the products: title, countdown, and the link to the whole list. */
export interface ActivityHeadParams {
  showacttitle?: Choice
  titletype?: 'texticon' | 'img'
  titleicon?: string
  titlename?: string
  titleweight?: string
  titleimg?: MediaPath
  titleimgwidth?: Numeric
  titlebg?: 'color' | 'img' | ''
  titlebgimg?: MediaPath
}

export interface ActivityHeadStyle {
  titlebgcolor?: string
  titleiconcolor?: string
  titlesize?: Numeric
  titlecolor?: string
  /** The colours of the countdown: words, numbers, and the boxes around the numbers. */
  textcolor?: string
  numcolor?: string
  countbgcolor?: string
  morecolor?: string
}

/** The tag in the corner of a product's picture. */
interface BadgeParams {
  showbadge?: Choice
  badgeicon?: string
  badgetext?: string
}

interface CardStyle {
  bgcolor?: string
  goodsbgcolor?: string
  goodscolor?: string
  subtitlecolor?: string
  badgebgcolor?: string
  badgetextcolor?: string
  pricecolor?: string
  btncolor?: string
  btntextcolor?: string
}

/** The blocks for group buying. */
export interface TeamGoods {
  params: ActivityParams &
    ActivityHeadParams &
    BadgeParams & {
      listtype?: 'scroll' | 'blocktwo' | 'list'
      /** How many products the activity has. */
      activitygoodscount?: Numeric
      showsales?: Choice
      /** The reward for those members of a rebate team who don't get the product. */
      showreward?: Choice
      /** Shown in place of the countdown for free orders. */
      secTitlename?: string
      /** The words before the price for a team, and before the normal price. */
      pricegrouptext?: string
      showprice?: Choice
      pricetext?: string
      showbtn?: Choice
      /** "1": a round button with an icon. */
      btnstyle?: Choice
      btntext?: string
    }
  style: BoxStyle & ActivityHeadStyle & CardStyle & { badgeiconcolor?: string; pricegroupcolor?: string }
  data: DecorateGoodsItem[]
}

declare module './types' {
  interface DecorateKinds {
    /** Ordinary groups: the product is cheaper for a team. */
    groups: TeamGoods
    /** Groups with a rebate: some members get the product, the others a reward. */
    groupsRebate: TeamGoods
    /** Groups with free orders: some members get their money back. */
    groupsFission: TeamGoods
    /** A flash sale. */
    seckill: {
      params: ActivityParams &
        ActivityHeadParams &
        BadgeParams & {
          showmore?: Choice
          /** The tag before the price. */
          showtag?: Choice
          tagtext?: string
          showprice?: Choice
          showsales?: Choice
          salestext?: string
          showbtn?: Choice
          btntext?: string
        }
      style: BoxStyle &
        ActivityHeadStyle &
        CardStyle & {
          listtype?: 'scroll' | 'list'
          badgecolor?: string
          tagtextcolor?: string
          tagbgcolor?: string
          tagbordercolor?: string
          seckillcolor?: string
          salescolor?: string
        }
      data: DecorateGoodsItem[]
    }
    /** Pre-sales: products that can be ordered before they are in stock. */
    presell: {
      params: ActivityParams & {
        /** What is paid now, and how much of the price that covers. */
        showSaleDeposit?: Choice
        showprice?: Choice
        showsales?: Choice
        salestext?: string
        showbtn?: Choice
        btntext?: string
        showmore?: Choice
      } & Pick<GoodsGroup['params'], 'saleout' | 'showicon' | 'customicontext' | 'goodsiconsrc' | 'iconposition'>
      style: BoxStyle &
        Pick<GoodsGroup['style'], 'iconstyle' | 'iconzoom' | 'iconpaddingtop' | 'iconpaddingleft'> & {
          listtype?: 'block three' | 'list'
          /** The background of a card. */
          background?: string
          bgcolor?: string
          activitycolor?: string
          textcolor?: string
          numcolor?: string
          countbgcolor?: string
          morecolor?: string
          /** "presell": the usual text; else the operator's own. */
          goodsicon?: string
          titlecolor?: string
          subtitlecolor?: string
          depositcolor?: string
          pricecolor?: string
          salescolor?: string
          btncolor?: string
        }
      data: DecorateGoodsItem[]
    }
  }
}
