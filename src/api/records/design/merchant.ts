import type { Id, MediaPath, Numeric } from '@/api/records/common'
import type { MerchantCoupon } from '@/api/records/coupon'
import type { GoodsRecord } from '@/api/records/goods'
import type { MerchantRecord } from '@/api/records/merchant'

interface Named {
  id: Id
  name: string
}

export interface MerchantGoods extends Pick<
  GoodsRecord,
  'id' | 'title' | 'sub_title' | 'price' | 'sales' | 'buy_button_status' | 'activities'
> {
  thumb: MediaPath
  /** The former price. */
  delprice: string
  buy_button_settings?: NonNullable<GoodsRecord['ext_field']>['buy_button_settings']
}

/** A merchant. The design only has the ids of chosen merchants; the module loads the rest. */
export interface MerchantCard {
  id: Id
  merchid?: Id
  name?: string
  desc?: string
  /** Address of the picture. */
  logo?: string
  is_self_shop?: Numeric
  distance?: Numeric
  goods?: MerchantGoods[]
}

declare module './types' {
  interface DecorateKinds {
    /** The head of a merchant's shop; the module fills in the merchant. */
    merchantInfo: {
      params: Partial<MerchantRecord> & {
        /** The number of the look, from 0. */
        styletype?: number
        labels?: { type: 'self' | 'tag' | 'auth'; name: string }[]
        /** The address of the background picture. */
        bgimg?: string
        /** The shop's coupons, shown on its front page only. */
        couponShow?: boolean
        coupons?: MerchantCoupon[]
      }
      style?: object
    }
    /** Merchants of the mall, each with a few of its products. */
    merchgroup: {
      params: {
        /** "0" merchants chosen one by one, "1" those of some industries, "2" of some groups, "3" all. */
        merchdata: Numeric
        industries?: Named[]
        groups?: Named[]
        /** If there is a tab for each industry: the position of the chosen one. */
        current?: number
        /** The merchants of that industry could not be loaded. */
        isLost?: boolean
        /** The most merchants to show, unless they were chosen one by one. */
        maxnum?: Numeric
        /** 1: the nearest ones first. */
        openlocation?: Choice
        /** "good" shows products of each merchant. */
        showtype?: 'good' | 'list'
        showgoodsnum?: Choice
        logostyle?: string
        showenterbtn?: Choice
        /** 0 an outline, 1 filled, 2 an icon. */
        enterbtntype?: Numeric
        enterbtntext?: string
        enterbtnicon?: string
        /** "common": title and price below the picture of a product; else the price alone, as `pricetype` says. */
        styletype?: string
        pricetype?: 'in' | 'out'
      }
      style: {
        margintop?: Numeric
        marginleft?: Numeric
        marginbottom?: Numeric
        betweenmargin?: Numeric
        background?: string
        borderradiustop?: Numeric
        borderradiusbottom?: Numeric
        tabbgcolor?: string
        tabtextcolor?: string
        tabbgactivecolor?: string
        tabtextactivecolor?: string
        titlecolor?: string
        selfownedcolor?: string
        selfownedlogobg?: string
        goodsnumcolor?: string
        enterbtncolor?: string
        enterbtntextcolor?: string
        enterbtnborderradius?: Numeric
        entersolidbtncolor?: string
        entersolidbtntextcolor?: string
        entericonbtntextcolor?: string
        goodtitlecolor?: string
        pricecolor?: string
        inpricecolor?: string
        inpricebgcolor?: string
        inpricebgopacity?: Numeric
      }
      data: MerchantCard[]
    }
  }
}
