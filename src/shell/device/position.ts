import { openSheet } from '../dialogs/layers'

export interface Place {
  latitude: number
  longitude: number
  name: string
  address: string
}

/** Milliseconds to wait for the position at most. The phone's own limit only begins once the shopper allows it. */
const patience = 10_000

/** Rejects if the shopper forbids it or doesn't answer, or if the phone can't find its position. */
export const currentPosition = async (): Promise<{ longitude: number; latitude: number }> => {
  const { Geolocation } = await import('@capacitor/geolocation')
  const late = new Promise<never>((_resolve, reject) =>
    setTimeout(() => reject(new Error('The phone did not tell its position')), patience),
  )
  const { coords } = await Promise.race([Geolocation.getCurrentPosition(), late])
  return { longitude: coords.longitude, latitude: coords.latitude }
}

/** Shows a place on the map until the shopper closes it. */
export const openMap = (place: Place): Promise<void> => openSheet(() => import('./MapSheet.vue'), { place }, undefined)
