import type { OrderDetail, OrderGoodsRecord } from '@/api/records/order'
import { orderActions, type ActionName } from './actions'
import type { OrderAction, OrderPlace } from './actions/action'
import { isRefunded, type AnyOrder } from './orderFacts'

export interface OrderButton {
  name: ActionName
  label: string
  isMain: boolean
  isDisabled: boolean
}

const names = Object.keys(orderActions) as ActionName[]

const labelOf = ({ label }: OrderAction, order: AnyOrder, place: OrderPlace) => {
  if (typeof label === 'function') return label(order)
  return typeof label === 'string' ? label : label[place]
}

/** The actions with a button in this place, from left to right. */
const namesAt = (place: OrderPlace) => {
  const positionOf = (name: ActionName) => orderActions[name].position[place] ?? 0
  return names.filter(positionOf).sort((one, other) => positionOf(one) - positionOf(other))
}

/** The buttons of an order, as its state allows. */
export const orderButtons = (order: AnyOrder, place: OrderPlace, canComment: boolean): OrderButton[] => {
  const isAllowed = ({ staysAfterRefund, isShown }: OrderAction) =>
    (staysAfterRefund || !isRefunded(order)) && isShown(order, canComment)
  return namesAt(place).flatMap((name) => {
    const action = orderActions[name]
    if (!isAllowed(action)) return []
    const isMain = action.main === true || action.main === place
    return { name, label: labelOf(action, order, place), isMain, isDisabled: action.isDisabled?.(order) ?? false }
  })
}

/** The buttons of one line on the order's page. */
export const lineButtons = (order: OrderDetail, line: OrderGoodsRecord) =>
  names
    .filter((name) => orderActions[name].isShownAtLine?.(order, line))
    .map((name) => ({ name, label: labelOf(orderActions[name], order, 'detail') }))
