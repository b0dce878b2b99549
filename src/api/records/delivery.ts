import type { Numeric } from './common'

export interface DeliveryArea {
  shop_address: { lat: Numeric; lng: Numeric; [part: string]: unknown }
  merchant_info?: { [part: string]: unknown }
  /** 0 circles with a radius in km, 1 polygons. */
  division_way: Numeric
  dispatch_area: (
    | { center_lat: Numeric; center_lng: Numeric; radius: Numeric }
    | { location: { lat: Numeric; lng: Numeric }[] }
  )[]
}

/** The times offered on later days and today. */
export interface DeliverySpans {
  span_detail: string[]
  span_detail_now: string[]
}
