import { goodsType } from '@/api/records/goods'
import { takesDeposit } from '@/common/activity'
import type { PickerAction, PickerMode } from './events'
import { isUsedUp } from './quantity'
import { isOver, type Terms } from './terms'

export interface PickerButton {
  text: string
  /** Without an action the button is disabled, and its text says why. */
  action?: PickerAction
  disabled?: boolean
}

const presellButton = (terms: Terms): PickerButton => {
  const isDeposit = takesDeposit(terms.info.activity?.presell)
  return { text: isDeposit ? '支付定金' : '确定', action: 'buy', disabled: isOver(terms) }
}

/** The buttons at the foot of the picker. */
export const pickerButtons = (terms: Terms, mode: PickerMode): PickerButton[] => {
  const { goods, info, name, isActive, isOrdinary } = terms
  if (!isOrdinary) return [{ text: goods.ext_field.buy_button_settings?.name ?? '', action: 'bargaining' }]
  if (name === 'presell') return [presellButton(terms)]
  if (mode === 'add') return [Number(goods.stock) > 0 ? { text: '确定', action: 'cart' } : { text: '已售罄' }]
  const isCredit = Boolean(info.credit_shop)
  const buy = (text: string): PickerButton => ({
    text: isCredit ? '立即兑换' : text,
    action: 'buy',
    disabled: isUsedUp(terms),
  })
  if (mode === 'buy') return [buy('确定')]
  // The cart sells at the normal price.
  const canCollect = goods.type === goodsType.physical && !isCredit && !isActive
  return [...(canCollect ? [{ text: '加入购物车', action: 'cart' } as const] : []), buy('立即购买')]
}
