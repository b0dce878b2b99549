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
  /** Without this function the section always shows. */
  shows?(checkout: Checkout): boolean
}

/** Whether a reseller can have the parcel sent in his own name; the mall doesn't allow it for goods in a sale. */
const isDropShipped = ({ order, goodsType: type, dispatchType }: Checkout) =>
  type === goodsType.physical &&
  dispatchType === dispatch.express &&
  Boolean(store.state.setting.dropSettings.status) &&
  !Number(order?.activity_type) &&
  !order?.extra_price_package.full_reduce

/** The address lies outside the delivery area. If the order is only too small for delivery, the pay bar says so. */
const isOutside = ({ order, dispatchType }: Checkout) =>
  dispatchType === dispatch.intracity &&
  !isMultiMerchant() &&
  Boolean(order?.dispatch_intracity_error && isOutOfReach(order))

const isPickedUp = ({ dispatchType }: Checkout) => dispatchType === dispatch.pickUp

/** Whether the ways of dispatch are shown. For virtual goods only a mall of merchants has one: they verify them. */
const hasWays = (checkout: Checkout) => {
  const { goodsType: type, ways } = checkout
  if (!ways.length) return false
  if (type === goodsType.virtual) return isMultiMerchant() && isPickedUp(checkout)
  return type === goodsType.physical || type === goodsType.appointment
}

/** The sections of the order page, from top to bottom. Each gets the order by `useCheckout`. */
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
