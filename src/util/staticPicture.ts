import { config } from '@/static/settings'

const isAddress = (name: string) => name.startsWith('/') || /(https?|capacitor):\/\//.test(name)

/** The address of a picture that belongs to the app. */
export const staticImg = (name: string, fallback = ''): string => {
  const picture = name || fallback
  return isAddress(picture) ? picture : config.wap_dist_url + picture
}
