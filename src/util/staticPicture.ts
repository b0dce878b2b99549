import { config } from '@/static/settings'

const isAddress = (name: string) => name.startsWith('/') || /(https?|capacitor):\/\//.test(name)

/** Returns the address of one of the app's own pictures. */
export const staticImg = (name: string, fallback = ''): string => {
  const picture = name || fallback
  return isAddress(picture) ? picture : config.wap_dist_url + picture
}
