import { metres } from '../position'
import { replies } from '../reply'

export const good = replies('goodApi', {
  getCartNum: () => ({ count: 0 }),

  /** The nearest first, as far as the shopper's place is known. */
  getVerifyPoint({ data: { lat, lng }, state }) {
    if (!lat || !lng) return { data: state.pickUpPoints.map((point) => ({ ...point, distance: 0 })) }
    const points = state.pickUpPoints.map((point) => ({
      ...point,
      distance: metres({ lat, lng }, { lat: point.latitude, lng: point.longitude }),
    }))
    return { data: points.sort((one, other) => one.distance - other.distance) }
  },
})
