import { api } from '@/api'
import type { ConfirmRequest, CreateRequest, OrderApp } from '@/api/records/checkout'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { placesOf } from '@/common/purchase'
import { isChainShop, isMultiMerchant } from '@/mall'
import { sessionStorage, type Query } from '@/shell'
import { store } from '@/store/orderCreate'
import { isEmptyObject } from '@/util'

interface Checkout {
  /** The query of the order page's address. */
  query: Query
  isFromWarehouse: boolean
  /** The last change of a quantity in the cart, still under way. */
  cartChange?: Promise<unknown>
}

const appOf = (plugin?: string): OrderApp | undefined => {
  if (plugin === 'creditShop') return plugin
  if (isChainShop()) return 'chainShop'
  return isMultiMerchant() ? 'merchant' : undefined
}

/** The feature of the mall that sells, and whether the shopper buys at the normal price instead of the activity's. */
const originOf = ({ query }: Checkout) => {
  const app_name = appOf(query.plugin)
  return {
    ...(app_name && { app_name }),
    ...(query.is_origin === '1' && { is_original_buy: '1' as const }),
  }
}

/** The address or pick-up point chosen last for this way of dispatch; in a chain the point of the chosen store. */
const addressOf = (): ConfirmRequest['address_id'] => {
  const { cacheAddressId, dispatch_type } = store.state.orderCreate
  const point = store.state.chainShop.chain_shop_info.verify_point
  return (isChainShop() && dispatch_type === dispatch.pickUp && point?.id) || (cacheAddressId[dispatch_type] ?? 0)
}

/** The request for a price. */
const confirmRequest = (checkout: Checkout): ConfirmRequest => {
  const {
    cacheAddressId: _addresses,
    changeAddress: _changeAddress,
    changeDropInfo: _changeDropInfo,
    dispatch_status: _dispatchStatus,
    virtual_email: _email,
    composed: _composed,
    drop_ship_info,
    extend_params,
    warehouse_data,
    warehouse_id,
    ...choices
  } = store.state.orderCreate
  const [first, ...others] = choices.goods_info
  const { type, is_cart = 0 } = checkout.query
  return {
    ...choices,
    ...originOf(checkout),
    is_cart,
    address_id: addressOf(),
    goods_info:
      type === goodsType.appointment
        ? [{ ...first, total: placesOf(choices.appointment_info) }, ...others]
        : choices.goods_info,
    ...(extend_params && { extend_params }),
    ...(drop_ship_info && choices.dispatch_type === dispatch.express && { drop_ship_info }),
    ...(checkout.isFromWarehouse && { warehouse_data, warehouse_id }),
  }
}

/** Requests the price, after the cart has the new quantities and the app knows which store of the chain sells. */
export const askPrice = async (checkout: Checkout) => {
  await checkout.cartChange
  if (isChainShop()) await store.dispatch('chainShop/getChainInfo')
  if (!isMultiMerchant()) await store.dispatch('setting/getChainShopOpen')
  return api.orderApi.confirmOrder(confirmRequest(checkout))
}

/** The request that places the order. */
export const createRequest = (checkout: Checkout): CreateRequest => {
  const {
    dispatch_status: _dispatchStatus,
    composed: _composed,
    merchant_buyer_remark,
    deliveryTime,
    merchant_delivery_time,
    ...choices
  } = store.state.orderCreate
  const hasMerchants = isMultiMerchant()
  const delivery_time = hasMerchants ? merchant_delivery_time : deliveryTime
  const article_id = sessionStorage.getItem('article_id')
  return {
    ...choices,
    ...originOf(checkout),
    ...(hasMerchants && { buyer_remark: isEmptyObject(merchant_buyer_remark) ? '' : merchant_buyer_remark }),
    ...(Object.keys(delivery_time).length && { delivery_time }),
    ...(article_id && { article_id }),
  }
}
