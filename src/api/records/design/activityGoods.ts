import type { ActivityRecord } from '@/api/records/activity'
import type { MediaPath, Numeric } from '@/api/records/common'
import type { DecorateGoodsItem, GoodsGroup } from './goods'
import type { BoxStyle } from './shared'
import type { Choice } from './types'

/** What the blocks with the goods of an activity have in common. */
interface ActivityParams {
  /** The activity that the operator chose. */
  activityData?: Partial<ActivityRecord>
  /** The same as it stands now. */
  activeInfo?: ActivityRecord
  /** "0": goods chosen one by one in a mall of several merchants, each with an activity of its own. */
  activityGoodsType?: Choice
  /** Most cards. */
  goodsnum?: Numeric
  /** The block's ground; "img" without a picture takes one of the app's. */
  bgstyle?: 'color' | 'img' | ''
  bgimg?: MediaPath
}

/** The line above the goods: what is on, for how long, and the way to the rest. */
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
  /** Of the countdown: its words, its numbers and the boxes around them. */
  textcolor?: string
  numcolor?: string
  countbgcolor?: string
  morecolor?: string
}

/** The tag in the corner of a goods picture. */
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

/** Goods that several shoppers buy together. */
export interface TeamGoods {
  params: ActivityParams &
    ActivityHeadParams &
    BadgeParams & {
      listtype?: 'scroll' | 'blocktwo' | 'list'
      /** How many goods the activity has. */
      activitygoodscount?: Numeric
      showsales?: Choice
      /** What those get who don't get the goods of a rebate team. */
      showreward?: Choice
      /** In place of the countdown where a team may buy for free. */
      secTitlename?: string
      /** Before the price for the team, and before the normal one. */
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
    /** Goods that are cheaper for a team. */
    groups: TeamGoods
    /** Some of the team get the goods, the others a reward. */
    groupsRebate: TeamGoods
    /** Some of the team get their money back. */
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
    /** Goods that can be ordered before they are there. */
    presell: {
      params: ActivityParams & {
        /** What is paid now, and what that counts for later. */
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
          /** The ground of a card. */
          background?: string
          bgcolor?: string
          activitycolor?: string
          textcolor?: string
          numcolor?: string
          countbgcolor?: string
          morecolor?: string
          /** "presell", else the text that the operator wrote. */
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
