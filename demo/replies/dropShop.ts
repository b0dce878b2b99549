import { nextId, own, ownedBy, pageOf } from '../lists'
import { replies } from '../reply'

export const dropShop = replies('dropShopApi', {
  getDropSet: () => ({ data: { wap_template: 1, status: 1 } }),
  getDropList: ({ data, state, member }) => ({
    data: pageOf(
      ownedBy(state.senders, member).filter(({ type }) => String(type) === (data.type ?? '1')),
      data.page,
    ),
  }),
  addDropInfo({ data, state, member }) {
    const { seller_name = '', seller_mobile = '', type, ...receiver } = data
    state.senders.unshift({
      ...receiver,
      id: nextId(state.senders),
      member_id: member.id,
      type: Number(type ?? 1),
      seller_name,
      seller_mobile,
    })
    return {}
  },
  getDropSeller: ({ data, state, member }) => ({
    data: own(state.senders, member, data.id, '发件人不存在'),
  }),
  editDropSeller({ data, state, member }) {
    const sender = own(state.senders, member, data.id, '发件人不存在')
    sender.seller_name = data.seller_name ?? sender.seller_name
    sender.seller_mobile = data.seller_mobile ?? sender.seller_mobile
    return {}
  },
})
