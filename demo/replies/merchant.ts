import type { MerchantRecord } from '@/api/records/merchant'
import { codeOf } from '../codes'
import { sharedBy } from '../links'
import { findItem, pageOf } from '../lists'
import { metres } from '../position'
import { listOf, replies } from '../reply'
import { merchantBlocks } from '../seed/designs/merchant'
import type { Merchant } from '../seed/merchants'
import type { State } from '../state'
import { statusOf } from '../views/activities'
import { listed } from '../views/goods'

const goodsOf = ({ goods }: State, merchant: Merchant) => goods.filter(({ sub_shop_id }) => sub_shop_id === merchant.id)

const recordOf = (state: State, merchant: Merchant): MerchantRecord => {
  const goods = goodsOf(state, merchant)
  const runs = (name: string) =>
    state.activities.find(
      (activity) =>
        activity.name === name && statusOf(activity) >= 0 && goods.some(({ id }) => activity.goods.includes(id)),
    )
  const [groups, seckill] = [runs('groups'), runs('seckill')]
  return {
    ...merchant,
    goods_num: goods.length,
    groups_show_activity: groups ? 1 : 0,
    groups_activity_id: groups?.id,
    seckill_show_activity: seckill ? 1 : 0,
    seckill_activity_id: seckill?.id,
  }
}

export const merchant = replies('merchantsApi', {
  getMerchantInfo({ data, state, origin, shopper }) {
    const merchant = recordOf(state, findItem(state.merchants, data.id, '店铺不存在'))
    const wap_url = origin + sharedBy(shopper, `/pagesMerchant/index/index?shop=${merchant.id}`)
    return { data: { ...merchant, wap_url } }
  },

  getMerchantTemp: ({ data }) => ({ data: { template_setting: JSON.stringify(merchantBlocks(data.id)) } }),

  /** The merchants that match the query, sorted by distance if the caller sends a place. */
  getMerchantsList({ data: { id, industry_id, group_id, merchant_name = '', lat, lng, page }, state, shopper }) {
    const [ids, wantedIndustries, groups] = [id, industry_id, group_id].map(listOf)
    const found = state.merchants
      .filter((item) => !ids.length || ids.includes(String(item.id)))
      .filter((item) => !wantedIndustries.length || wantedIndustries.includes(String(item.industry_id)))
      .filter((item) => !groups.length || groups.includes(String(item.group_id)))
      .filter(({ name }) => name.includes(merchant_name))
      .map((item) => ({
        id: item.id,
        name: item.name,
        logo: item.logo,
        is_self_shop: item.is_self_shop ? ('1' as const) : ('0' as const),
        tag_id: String(item.sub_shop_tag?.id ?? 0),
        tag_name: item.sub_shop_tag?.name ?? '',
        goods_num: goodsOf(state, item).length,
        distance: lat && lng ? metres({ lat, lng }, item) : undefined,
        goods: goodsOf(state, item)
          .slice(0, 3)
          .map((goods) => listed(state, goods, shopper)),
      }))
    return pageOf(
      found.sort((one, other) => (one.distance ?? 0) - (other.distance ?? 0)),
      page,
    )
  },

  getCategoryList({ data, state }) {
    const { id: shop, departments } = findItem(state.merchants, data.sub_shop_id, '店铺不存在')
    const groups = state.merchantGroups.filter(({ sub_shop_id }) => sub_shop_id === shop)
    const own = state.categories.filter(({ name }) => departments.includes(name))
    return { list: (groups.length ? groups : own).map(({ id, name, thumb }) => ({ id, name, thumb, is_recommand: 1 })) }
  },

  getContact({ data, state, origin }) {
    const { id, contact } = findItem(state.merchants, data.sub_shop_id, '店铺不存在')
    // The mall's own shop can only be reached by phone.
    if (id === 1) return { data: { ...contact, qq: '', wechat: '', qrcode: '' } }
    return { data: { ...contact, qrcode: codeOf(origin, `/pagesMerchant/index/index?shop=${id}`) } }
  },
})
