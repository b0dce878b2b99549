import { store } from '@/store'

export const isMultiMerchant = () => Number(store.state.setting.systemSetting.shop_type) === 20

export const isChainShop = () => store.state.setting.is_chain_shop

/** Whether the shop asks this shopper for a mobile number before a scene such as "buy". */
export const hasBindBySence = (scene?: string) => {
  const { isNeedBind, isBind } = store.state.login
  if (!isNeedBind || isBind !== false || !scene) return false
  return Number(store.state.setting.systemSetting.registry_settings?.bind_scene?.[scene]) === 1
}
