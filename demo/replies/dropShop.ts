import type { DropShipRecord } from '@/api/records/dropShip'
import { filled, mobileOf, oneOf } from '../asked'
import { nextId, findOwnItem, ownedBy, pageOf } from '../lists'
import { replies, type Sent } from '../reply'
import { receiverOf } from '../trade/place'

const senderOf = ({ seller_name, seller_mobile }: Sent<Pick<DropShipRecord, 'seller_name' | 'seller_mobile'>>) => ({
  seller_name: filled(seller_name, '请填写发件人'),
  seller_mobile: mobileOf(seller_mobile),
})

export const dropShop = replies('dropShopApi', {
  /** Shop 3 reads sender and receiver out of one pasted text. */
  getDropSet: ({ state }) => ({ data: { wap_template: state.shop === 3 ? 0 : 1, status: 1 } }),
  getDropList: ({ data, state, member }) => ({
    data: pageOf(
      ownedBy(state.senders, member).filter(({ type }) => String(type) === (data.type ?? '1')),
      data.page,
    ),
  }),
  addDropInfo({ data, state, member }) {
    const type = Number(oneOf(['0', '1'], data.type ?? '1', '请选择收发信息类型'))
    state.senders.unshift({
      ...data,
      ...senderOf(data),
      // Type 0 comes with the receiver.
      ...(type ? {} : receiverOf(data)),
      id: nextId(state.senders),
      member_id: member.id,
      type,
    })
    return {}
  },
  getDropSeller: ({ data, state, member }) => ({
    data: findOwnItem(state.senders, member, data.id, '发件人不存在'),
  }),
  editDropSeller({ data, state, member }) {
    const sender = findOwnItem(state.senders, member, data.id, '发件人不存在')
    Object.assign(sender, senderOf(data))
    return {}
  },
})
