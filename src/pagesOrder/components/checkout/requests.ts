import { api } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import type { ConfirmRequest, CreateRequest, OrderApp } from '@/api/records/checkout'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { cartChanges } from '@/common/cartRows'
import { placesOf } from '@/common/purchase'
import { isChainShop, isMultiMerchant } from '@/mall'
import { sessionStorage, showToast, type Query } from '@/shell'
import { store } from '@/store/orderCreate'
import { isEmptyObject, pick } from '@/util'
import { hangTime } from '@/util/queue'

interface Checkout {
  /** The query of the order page's address. */
  query: Query
  isFromWarehouse: boolean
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

type Field = keyof typeof store.state.orderCreate

/** The fields of the store's `orderCreate` that both calls send as they stand there, whatever the way of dispatch. */
const choices = [
  'invoice_title',
  'invoice_is_electronic',
  'invoice_is_company',
  'invoice_number',
  'invoice_address',
  'dispatch_type',
  'address_id',
  'merchant_address_id',
  'goods_info',
  'appointment_info',
  'buyer_name',
  'buyer_mobile',
  'invoice_info',
  'select_coupon_id',
  'merchant_select_coupon_id',
  'deduct_credit',
  'deduct_balance',
  'select_gift_card_id',
  'buyer_remark',
  'span_detail',
  'span_detail_now',
  'merchant_span_detail',
  'merchant_span_detail_now',
] as const satisfies Field[]

const ofPrice = [
  ...choices,
  'merchant_buyer_remark',
  'deliveryTime',
  'merchant_delivery_time',
] as const satisfies Field[]

const ofOrder = [
  ...choices,
  'extend_params',
  'drop_ship_info',
  'warehouse_data',
  'warehouse_id',
  'cacheAddressId',
  'changeAddress',
  'changeDropInfo',
  'virtual_email',
] as const satisfies Field[]

/** The request for a price. */
const confirmRequest = (checkout: Checkout): ConfirmRequest => {
  const fields = pick(store.state.orderCreate, ofPrice)
  const { extend_params, drop_ship_info, warehouse_data, warehouse_id } = store.state.orderCreate
  const [first, ...others] = fields.goods_info
  const { type, is_cart = 0 } = checkout.query
  return {
    ...fields,
    ...originOf(checkout),
    is_cart,
    address_id: addressOf(),
    goods_info:
      type === goodsType.appointment
        ? [{ ...first, total: placesOf(fields.appointment_info) }, ...others]
        : fields.goods_info,
    ...(extend_params && { extend_params }),
    ...(drop_ship_info && fields.dispatch_type === dispatch.express && { drop_ship_info }),
    ...(checkout.isFromWarehouse && { warehouse_data, warehouse_id }),
  }
}

/**
 * Requests the price, after the cart has the new quantities and the app knows which store of the chain sells. Returns
 * undefined if a change of the cart hangs: the mall would price the former quantities.
 */
export const askPrice = async (checkout: Checkout, settings: { errorToast(isLost: boolean): boolean }) => {
  if (checkout.query.is_cart === '1' && !(await cartChanges.settled(hangTime))) {
    if (settings.errorToast(true)) showToast('网络不给力，请稍后再试')
    return undefined
  }
  if (isChainShop()) await store.dispatch('chainShop/getChainInfo')
  const ask = () => api.orderApi.confirmOrder(confirmRequest(checkout), settings)
  const wasChain = isChainShop()
  const reply = ask()
  // Asked at the same time, as it hardly ever changes whether the mall is a chain.
  if (!isMultiMerchant()) await store.dispatch('setting/getChainShopOpen').catch(() => undefined)
  return isChainShop() === wasChain ? reply : ask()
}

/** The refusals that ask for a login or a mobile number: its form opens over the page, which stays open for it. */
export const asksForAccount = ({ error }: { error: number | string }) =>
  includesCode(apiErrorCodes.NEED_ACCOUNT_CODE, error)

/** The request that places the order. */
export const createRequest = (checkout: Checkout): CreateRequest => {
  const { merchant_buyer_remark, deliveryTime, merchant_delivery_time } = store.state.orderCreate
  const hasMerchants = isMultiMerchant()
  const delivery_time = hasMerchants ? merchant_delivery_time : deliveryTime
  const article_id = sessionStorage.getItem('article_id')
  return {
    ...pick(store.state.orderCreate, ofOrder),
    ...originOf(checkout),
    ...(hasMerchants && { buyer_remark: isEmptyObject(merchant_buyer_remark) ? '' : merchant_buyer_remark }),
    ...(Object.keys(delivery_time).length && { delivery_time }),
    ...(article_id && { article_id }),
  }
}
