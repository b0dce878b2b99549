import type { ChainShopRecord } from '@/api/records/chainShop'
import type { Position } from '@/api/records/common'
import { findItem } from '../lists'
import { metres } from '../position'
import { listOf, replies, type Sent } from '../reply'

const withDistance = (store: ChainShopRecord, { lat, lng }: Sent<Position>) => ({
  ...store,
  distance: lat && lng ? metres({ lat, lng }, store) : '',
})

const nearestFirst = (stores: ChainShopRecord[], place: Sent<Position>) =>
  stores.map((store) => withDistance(store, place)).sort((one, other) => Number(one.distance) - Number(other.distance))

export const chainShop = replies('chainShopApi', {
  getChainShopOpen: ({ state }) => ({ data: state.shop === 3 || '' }),

  getShopList({ data, state }) {
    const ids = listOf(data.ids)
    const found = state.chainShops.filter(
      ({ id, group_id, name }) =>
        (!ids.length || ids.includes(String(id))) &&
        (!data.group_id || data.group_id === String(group_id)) &&
        name.includes(data.name ?? ''),
    )
    return { data: nearestFirst(found, data) }
  },

  getRecommend: ({ data, state }) => ({ data: (data.lat && nearestFirst(state.chainShops, data)[0]) || {} }),

  getShopDetail: ({ data, state }) => ({ data: withDistance(findItem(state.chainShops, data.id, '门店不存在'), data) }),
})
