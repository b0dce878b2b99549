import { store } from '@/store/instance'
import { APP_ISVEXO } from '@/static/hosting'
import { createQueryParams } from './link'

export const isMultiMerchant = () => Number(store.state.setting.systemSetting.shop_type) === 20

export const isChainShop = () => store.state.setting.is_chain_shop

/** Whether the shop asks this shopper for a mobile number before a scene such as "buy". */
export const hasBindBySence = (scene?: string) => {
  const { isNeedBind, isBind } = store.state.login
  if (!isNeedBind || isBind !== false || !scene) return false
  return Number(store.state.setting.systemSetting.registry_settings?.bind_scene?.[scene]) === 1
}

/** A page of the shop's web build, as codes and share pictures carry it. */
export const getPreviewH5Url = (path: string, query: object = {}) => {
  const address = `${store.state.setting.wapUrl}${APP_ISVEXO ? '#' : ''}${path}?${createQueryParams(query)}`
  return address.replace('#', address.indexOf('?') > 0 ? '&_route=' : '?_route=')
}
