import type { GoodsOption } from '@/api/records/goods'
import type { CreditGoods } from '../seed/creditGoods'
import type { Member } from '../seed/members'
import type { State } from '../state'

/** The product or the coupon that an item of the points mall sells. */
export const soldBy = (state: State, item: CreditGoods) => ({
  goods: state.goods.find(({ id }) => id === item.goods_id),
  coupon: state.coupons.find(({ id }) => id === item.coupon_id),
})

/** An item as the app receives it: type "0" is a product, "1" a coupon. */
export const recordOf = ({ options, limit, level_id, ...item }: CreditGoods) => ({
  ...item,
  type: item.coupon_id ? '1' : '0',
})

/** How many pieces of an item the member has bought, without closed orders. */
export const exchangedBy = ({ orders }: State, item: CreditGoods, member?: Member) =>
  orders
    .filter(
      ({ member_id, status, activity_type }) => member_id === member?.id && status !== '-1' && activity_type === '5',
    )
    .flatMap(({ orderGoods }) => orderGoods)
    .reduce((sum, { goods_id, total }) => (goods_id === item.id ? sum + Number(total) : sum), 0)

export const isOpenTo = ({ level_id }: CreditGoods, member?: Member) => !level_id || member?.level_id === level_id

/** An option of a product, with its price in the points mall if it is sold there. */
export const withExchangeTerms = ({ options }: CreditGoods, option: GoodsOption): GoodsOption => {
  const terms = options.find(({ option_id }) => option_id === option.id)
  return {
    ...option,
    activity: terms && {
      credit_shop: {
        id: terms.id,
        credit_shop_price: terms.min_price,
        credit_shop_credit: terms.min_price_credit,
        credit_shop_stock: terms.credit_shop_stock,
      },
    },
  }
}
