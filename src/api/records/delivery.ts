import type { MediaPath, Numeric } from './common'

interface MapPoint {
  lat: Numeric
  lng: Numeric
}

/** Where a shop delivers by itself. */
export interface DeliveryArea {
  shop_address: {
    address: Partial<MapPoint> & {
      province: string
      city: string
      area: string
      detail: string
      tel1?: string
      /** The place of a shop that sells alone; a merchant among several has it one level higher. */
      address?: MapPoint
    }
    tel1?: string
  }
  /** With several merchants. */
  merchant_info?: { name: string; logo: MediaPath }
  /** 0 circles with a radius in km, 1 polygons with the corners `location`. */
  division_way: Numeric
  dispatch_area: { center_lat?: Numeric; center_lng?: Numeric; radius?: Numeric; location?: MapPoint[] }[]
}

/** Who brings an order through the city, and where; an unknown place has no numbers. */
export interface RiderDispatch {
  buyer_lat?: Numeric
  buyer_lng?: Numeric
  shop_lat?: Numeric
  shop_lng?: Numeric
  transporter_lat?: Numeric
  transporter_lng?: Numeric
  transporter_phone?: string
}

/** The times offered on later days and today. */
export interface DeliverySpans {
  span_detail: string[]
  span_detail_now: string[]
}
