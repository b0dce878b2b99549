import type { MediaPath, Numeric } from './common'

interface MapPoint {
  lat: Numeric
  lng: Numeric
}

/** The area in which a shop delivers by rider. */
export interface DeliveryArea {
  shop_address: {
    address: Partial<MapPoint> & {
      province: string
      city: string
      area: string
      detail: string
      tel1?: string
      /** The place of the shop; in a mall of several merchants it is one level higher. */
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

/** The rider of an order, and where he is; if that is unknown, the numbers are missing. */
export interface RiderDispatch {
  buyer_lat?: Numeric
  buyer_lng?: Numeric
  shop_lat?: Numeric
  shop_lng?: Numeric
  transporter_lat?: Numeric
  transporter_lng?: Numeric
  transporter_phone?: string
}

/** The delivery times offered on later days, and today. */
export interface DeliverySpans {
  span_detail: string[]
  span_detail_now: string[]
}
