import type { Component } from 'vue'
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
import OrderForm from './OrderForm.vue'
import PresellStep from './PresellStep.vue'

interface Section {
  component: Component
  /** Always without it. */
  shows?(checkout: Checkout): boolean
}

/** Resold goods go out in the reseller's name, unless a sale has made them cheaper. */
const isDropShipped = ({ order, goodsType, dispatchType }: Checkout) =>
  goodsType === '0' &&
  dispatchType === '10' &&
  Boolean(store.state.setting.dropSettings.status) &&
  !Number(order?.activity_type) &&
  !order?.extra_price_package.full_reduce

/** The rider doesn't go there; of an order that is too small the pay bar speaks. */
const isOutside = ({ order, dispatchType }: Checkout) => {
  const error = order?.dispatch_intracity_error
  const isFar = [230132, 230135].includes(Number(error?.code)) || order?.address_province === '国外'
  return dispatchType === '30' && !isMultiMerchant() && Boolean(error) && isFar
}

const isPickedUp = ({ dispatchType }: Checkout) => dispatchType === '20'

/** Among several merchants, virtual goods may be verified at a point. */
const hasWays = (checkout: Checkout) =>
  checkout.ways.length > 0 &&
  (['0', '3'].includes(checkout.goodsType) || (isMultiMerchant() && checkout.goodsType === '1' && isPickedUp(checkout)))

/** What the order page shows, from top to bottom. Each section knows the order by `useCheckout`. */
export const sections: Section[] = [
  { component: DeliveryType, shows: hasWays },
  { component: CreateAddress, shows: ({ goodsType, dispatchType }) => goodsType === '0' && dispatchType !== '20' },
  { component: CreateSendMsg, shows: isDropShipped },
  { component: CreateExpress, shows: ({ isFromWarehouse }) => isFromWarehouse },
  { component: CreateVerify, shows: (checkout) => isPickedUp(checkout) && !isMultiMerchant() },
  { component: DeliveryArea, shows: isOutside },
  { component: VerifyInfo, shows: (checkout) => isPickedUp(checkout) && checkout.goodsType !== '5' },
  { component: CreateGoods },
  {
    component: CreateEmail,
    shows: ({ goods: [first] }) => first.type === '2' && Number(first.virtual_account_mailer_setting) === 1,
  },
  { component: OrderForm, shows: ({ order }) => !order?.sub_shop && store.state.form.form.content.length > 0 },
  { component: CreateActivity },
  { component: CreatePrice },
  { component: PresellStep, shows: ({ isDeposit }) => isDeposit },
]
