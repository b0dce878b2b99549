import { router } from '@/router'
import { store } from '@/store'
import { composeOrder, type NewOrder } from '@/store/purchaseSteps'

/** Begins an order and opens its page. */
export const openOrder = ({ purchase, query }: NewOrder) => {
  composeOrder(purchase)
  // The product's form is part of the order by now.
  store.commit('form/resetForm')
  return router.push({ path: '/pagesOrder/create', query })
}
