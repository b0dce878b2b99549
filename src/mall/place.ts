import { ref } from 'vue'
import { api, successOf } from '@/api'
import { currentPosition, openMap } from '@/shell'
import { store } from '@/store/instance'
import type { City } from '@/store/setting'

interface Position {
  longitude: number | string
  latitude: number | string
}

/** Returned if there is no position. */
export const noPosition = -1
type None = typeof noPosition

/** Milliseconds before the phone is asked for its position again. */
const patience = 30000

let lastQuery = -patience

/**
 * Returns the shopper's position: the stored one, which may be empty, if the phone was asked just before. Never
 * rejects.
 */
export const getMapLocation = async (): Promise<Position | None> => {
  if (Date.now() - lastQuery < patience) {
    const { lng, lat } = store.state.setting.locationPosition
    return { longitude: lng, latitude: lat }
  }
  lastQuery = Date.now()
  const position = await currentPosition().catch(() => undefined)
  store.commit('chainShop/setAuthLocation', Boolean(position))
  return position ? { longitude: position.longitude, latitude: position.latitude } : noPosition
}

/** The shopper's position for calls that sort by distance; its texts are empty if it is unknown. */
export const positionOrEmpty = async (): Promise<Position> => {
  const position = await getMapLocation()
  return position === noPosition ? { longitude: '', latitude: '' } : position
}

/** Returns the province, city and area at a position, and stores them as the shopper's. */
export const getCity = async ({ lng, lat }: { lng: number | string; lat: number | string }): Promise<City[] | None> => {
  const key = store.state.setting.systemSetting.amap_key ?? ''
  const reply = await successOf(api.settingApi.getAddress({ key, location: `${lng},${lat}` }, { errorToast: false }))
  if (!reply) return noPosition
  const { province = '', city = '', district = '', adcode } = reply.addressComponent ?? {}
  // For cities that are provinces themselves, such as 北京, the city is an empty list.
  const cities = [{ name: province }, { name: String(city) }, { code: adcode, name: String(district) }]
  store.commit('setting/setShowCity', cities)
  return cities
}

const searches = ref(0)

/** Whether the app is finding out where the shopper is. */
export const isLocating = () => searches.value > 0

/** Finds out where the shopper is, and stores the position and its city. */
export const getLocationAddress = async (): Promise<Position | None> => {
  searches.value++
  try {
    const position = await getMapLocation()
    if (position === noPosition) return noPosition
    const { longitude: lng, latitude: lat } = position
    store.commit('setting/setLocationPosition', { lng, lat })
    if (lng && lat) await getCity({ lng, lat })
    return position
  } finally {
    searches.value--
  }
}

interface Place extends Position {
  title: string
  province?: string
  city?: string
  area?: string
  address?: string
}

export const openMapLocation = async (place: Place): Promise<void | None> => {
  const { latitude, longitude, title, province = '', city = '', area = '', address = '' } = place
  return openMap({
    latitude: Number(latitude),
    longitude: Number(longitude),
    name: title,
    address: province + city + area + address,
  }).catch(() => noPosition)
}

/** Formats metres as "999m", "1.5km" or ">100km"; empty while the shopper's position is unknown. */
export const formatDistance = (metres: number | string) => {
  const distance = Number.parseFloat(String(metres))
  const isLocated = store.state.chainShop.auth_location && store.state.setting.locationPosition.lat
  if (!isLocated || Number.isNaN(distance)) return ''
  if (distance < 1000) return `${Math.trunc(distance)}m`
  return distance > 100000 ? '>100km' : `${Number((distance / 1000).toFixed(2))}km`
}
