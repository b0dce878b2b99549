import type { CreditGoodsDetailInfo } from '@/api/records/creditGoods'
import { couponAsGoods } from '@/api/records/goods'
import { isCouponInfo } from '@/common/pointsMall'
import type { Exchange } from '@/store/creditQuickPurchase'
import { prepareOrder, refuse, obstacles, type NewOrder } from '@/store/purchaseSteps'

/** Prepares an order for the item of a page, which `openOrder` then begins; undefined if it can't be ordered. */
export const createOrder = async (
  info: CreditGoodsDetailInfo,
  { option_id = 0, total = 1 }: Exchange,
): Promise<NewOrder | undefined> => {
  const { credit_shop: item, perm } = info
  const sold = isCouponInfo(info) ? undefined : info
  const goods = sold?.data.goods
  const obstacle =
    (goods && obstacles.option(goods, option_id)) ??
    obstacles.login() ??
    obstacles.permission(perm.buy, '您暂时没有购买权限!') ??
    obstacles.stock(item.credit_shop_stock)
  if (refuse(obstacle)) return undefined
  const ordered = { goods_id: item.id, option_id, total }
  const purchase = { ordered, info: sold }
  if ((await prepareOrder(purchase)) !== true) return undefined
  const type = goods?.type ?? couponAsGoods
  return { purchase, query: { ...ordered, type, credit_good_type: item.type, plugin: 'creditShop' } }
}
