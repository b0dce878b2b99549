import { dispatch, type DispatchType } from '@/api/records/order'
import { APP_ISVEXO } from '@/static/hosting'
import { store } from '@/store/instance'
import { isMerchantMall } from '@/store/setting'
import { createQueryParams } from '@/util/link'

export const isMultiMerchant = () => isMerchantMall(store.state.setting.systemSetting)

export const isChainShop = () => store.state.setting.is_chain_shop

/** The shop's words for points and balance. */
export const creditName = () => store.state.setting.systemSetting.credit_text || '积分'
export const balanceName = () => store.state.setting.systemSetting.balance_text || '余额'

/** "100积分+￥9.90"; an amount of 0 is left out. */
export const pointsAndMoney = (credit: unknown, money: string) =>
  [Number(credit) && `${credit}${creditName()}`, Number(money) && `￥${money}`].filter(Boolean).join('+')

/** The shop's words for free orders of a team, or the usual ones. */
export const freeOrderWords = () => {
  const { mian, miandan, pintuanjia, pintuanmiandan } = store.state.setting.systemSetting.groups_fission ?? {}
  return {
    mian: mian || '免',
    miandan: miandan || '免单',
    pintuanjia: pintuanjia || '拼团价',
    pintuanmiandan: pintuanmiandan || '拼团免单',
  }
}

const dispatchNames = {
  [dispatch.express]: '快递配送',
  [dispatch.pickUp]: '到店自提',
  [dispatch.intracity]: '同城配送',
}

/** The shop's name for a way of dispatch. */
export const dispatchName = (type: DispatchType) =>
  store.state.setting.systemSetting.dispatch_name?.[type] || dispatchNames[type]

/** Whether this shopper has to bind a mobile number before he can go on with a scene such as "buy". */
export const hasBindBySence = (scene?: string) => {
  const { isNeedBind, isBind } = store.state.login
  if (!isNeedBind || isBind !== false || !scene) return false
  return Number(store.state.setting.systemSetting.registry_settings?.bind_scene?.[scene]) === 1
}

/** The address of a page in the shop's web build, for QR codes and share pictures. */
export const getPreviewH5Url = (path: string, query: object = {}) => {
  const address = `${store.state.setting.wapUrl}${APP_ISVEXO ? '#' : ''}${path}?${createQueryParams(query)}`
  return address.replace('#', address.indexOf('?') > 0 ? '&_route=' : '?_route=')
}
