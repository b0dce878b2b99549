import type { OrderAction } from './action'
import { afterSalesActions } from './afterSales'
import { finishedActions } from './finished'
import { paymentActions } from './payment'
import { receiptActions } from './receipt'
import { teamActions } from './teams'

const actions = { ...paymentActions, ...receiptActions, ...afterSalesActions, ...teamActions, ...finishedActions }

export type ActionName = keyof typeof actions

/** All actions that a shopper can take on an order. */
export const orderActions: Record<ActionName, OrderAction> = actions
