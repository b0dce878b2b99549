import type { Component } from 'vue'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { isMultiMerchant } from '@/mall'
import { store } from '@/store'
import type { Checkout } from './checkout'
import CreateActivity from './choices/CreateActivity.vue'
import CreateEmail from './choices/CreateEmail.vue'
import CreateExpress from './choices/CreateExpress.vue'
import CreateSendMsg from './choices/CreateSendMsg.vue'
import CreateVerify from './choices/CreateVerify.vue'
import DeliveryArea from './choices/DeliveryArea.vue'
import VerifyInfo from './choices/VerifyInfo.vue'
import CreateAddress from './CreateAddress.vue'
import CreateGoods from './CreateGoods.vue'
import CreatePrice from './CreatePrice.vue'
import DeliveryType from './DeliveryType.vue'
import { isOutOfReach } from './missing'
import OrderForm from './OrderForm.vue'
import PresellStep from './PresellStep.vue'

interface Section {
  component: Component
  /** Always without it. */
  shows?(checkout: Checkout): boolean
}

/** Resold goods go out in the reseller's name, unless a sale has made them cheaper. */
const isDropShipped = ({ order, goodsType: type, dispatchType }: Checkout) =>
  type === goodsType.physical &&
  dispatchType === dispatch.express &&
  Boolean(store.state.setting.dropSettings.status) &&
  !Number(order?.activity_type) &&
  !order?.extra_price_package.full_reduce

/** Of an order that is too small for the rider the pay bar speaks. */
const isOutside = ({ order, dispatchType }: Checkout) =>
  dispatchType === dispatch.intracity &&
  !isMultiMerchant() &&
  Boolean(order?.dispatch_intracity_error && isOutOfReach(order))

const isPickedUp = ({ dispatchType }: Checkout) => dispatchType === dispatch.pickUp

/** Among several merchants, virtual goods may be verified at a point. */
const hasWays = (checkout: Checkout) => {
  const { goodsType: type, ways } = checkout
  if (!ways.length) return false
  if (type === goodsType.virtual) return isMultiMerchant() && isPickedUp(checkout)
  return type === goodsType.physical || type === goodsType.appointment
}

/** What the order page shows, from top to bottom. Each section knows the order by `useCheckout`. */
export const sections: Section[] = [
  { component: DeliveryType, shows: hasWays },
  { component: CreateAddress, shows: (checkout) => checkout.goodsType === goodsType.physical && !isPickedUp(checkout) },
  { component: CreateSendMsg, shows: isDropShipped },
  { component: CreateExpress, shows: ({ isFromWarehouse }) => isFromWarehouse },
  { component: CreateVerify, shows: (checkout) => isPickedUp(checkout) && !isMultiMerchant() },
  { component: DeliveryArea, shows: isOutside },
  { component: VerifyInfo, shows: (checkout) => isPickedUp(checkout) && checkout.goodsType !== goodsType.countingCard },
  { component: CreateGoods },
  {
    component: CreateEmail,
    shows: ({ goods: [first] }) =>
      first.type === goodsType.cardKey && Number(first.virtual_account_mailer_setting) === 1,
  },
  { component: OrderForm, shows: ({ order }) => !order?.sub_shop && store.state.form.form.content.length > 0 },
  { component: CreateActivity },
  { component: CreatePrice },
  { component: PresellStep, shows: ({ isDeposit }) => isDeposit },
]
