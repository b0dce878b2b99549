import type { Money } from '@/api/records/common'
import type { DecorateComponent } from '@/common/decorator/types'
import { isOn } from '@/common/isOn'

const written = (amount?: Money | object) => String((typeof amount === 'object' ? 0 : Number(amount)) || 0)

/** What a pre-sale takes first, what that counts for, and how many pieces it has. */
export const presellTerms = ({ presell, has_option, stock }: DecorateComponent<'detail_info'>['params']) => {
  const { goods_info, price_range, presell_stock } = presell ?? {}
  if (isOn(has_option)) {
    return {
      price: written(price_range?.min_price),
      deduct: written(price_range?.min_price_deduct),
      stock: Math.min(Number(presell_stock ?? 0), Number(stock ?? 0)),
    }
  }
  const { front_money, front_money_deduct, presell_stock: goodsStock } = goods_info ?? {}
  return {
    price: written(front_money),
    deduct: written(front_money_deduct),
    stock: Math.min(typeof goodsStock === 'object' ? 0 : Number(goodsStock ?? 0), Number(stock ?? 0)),
  }
}
