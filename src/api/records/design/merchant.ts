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

/** A merchant in a group. A design names the chosen ones by their ids; the module loads the rest. */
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
        /** The look, from 0. */
        styletype?: number
        labels?: { type: 'self' | 'tag' | 'auth'; name: string }[]
        /** Address of the ground. */
        bgimg?: string
        /** The shop's coupons show on its front page only. */
        couponShow?: boolean
        coupons?: MerchantCoupon[]
      }
      style?: object
    }
    /** Merchants of the mall, each with a few of its goods. */
    merchgroup: {
      params: {
        /** "0" those chosen one by one, "1" of industries, "2" of merchant groups, "3" all. */
        merchdata: Numeric
        industries?: Named[]
        groups?: Named[]
        /** The industry at hand, where tabs show them: its position. */
        current?: number
        /** Its merchants could not be loaded. */
        isLost?: boolean
        /** Most merchants, where a limit applies. */
        maxnum?: Numeric
        /** 1: the nearest to the shopper. */
        openlocation?: Choice
        /** "good" shows goods of each merchant. */
        showtype?: 'good' | 'list'
        showgoodsnum?: Choice
        logostyle?: string
        showenterbtn?: Choice
        /** 0 an outline, 1 filled, 2 an icon. */
        enterbtntype?: Numeric
        enterbtntext?: string
        enterbtnicon?: string
        /** "common": title and price under a goods' picture, else the price alone as `pricetype` says. */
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
