import { openSheet } from '../dialogs/layers'

export interface Place {
  latitude: number
  longitude: number
  name: string
  address: string
}

/** Rejects if the shopper forbids it or the phone can't find its position. */
export const currentPosition = async (): Promise<{ longitude: number; latitude: number }> => {
  const { Geolocation } = await import('@capacitor/geolocation')
  const { coords } = await Geolocation.getCurrentPosition()
  return { longitude: coords.longitude, latitude: coords.latitude }
}

/** Shows a place on the map until the shopper closes it. */
export const openMap = (place: Place): Promise<void> => openSheet(() => import('./MapSheet.vue'), { place }, undefined)
