import type { Component } from 'vue'
import { store } from '@/store'
import type { Checkout } from './checkout'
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

/** What the order page shows, from top to bottom. Each section knows the order by `useCheckout`. */
export const sections: Section[] = [
  {
    component: DeliveryType,
    shows: ({ goodsType, ways }) => ways.length > 0 && ['0', '3'].includes(goodsType),
  },
  { component: CreateAddress, shows: ({ goodsType, dispatchType }) => goodsType === '0' && dispatchType !== '20' },
  { component: CreateGoods },
  { component: OrderForm, shows: ({ order }) => !order?.sub_shop && store.state.form.form.content.length > 0 },
  { component: CreatePrice },
  { component: PresellStep, shows: ({ isDeposit }) => isDeposit },
]
