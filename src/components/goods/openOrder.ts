import { router } from '@/router'
import { store } from '@/store'
import type { OrderQuery } from '@/store/purchaseSteps'

/** Opens the page of an order that `beginOrder` has put together. The product's form is part of the order by now. */
export const openOrder = (query: OrderQuery) => {
  store.commit('form/resetForm')
  return router.push({ path: '/pagesOrder/create', query })
}
