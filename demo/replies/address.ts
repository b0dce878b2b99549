import { filled } from '../asked'
import { nextId, findOwnItem, ownedBy, pageOf, remove } from '../lists'
import { replies, type Visit } from '../reply'
import type { Address } from '../seed/addresses'

type AddressVisit = Pick<Visit, 'state' | 'member'> & { data: Partial<Record<keyof Address, string>> }

const addressOf = ({ data, state, member }: AddressVisit) =>
  findOwnItem(state.addresses, member, data.id, '收货地址不存在')

const fields = ['name', 'mobile', 'province', 'city', 'area', 'address', 'address_code'] as const

const needed = {
  name: '请填写收货人',
  mobile: '请填写联系电话',
  province: '请选择所在地区',
  address: '请填写详细地址',
}

/** Writes the sent fields into an address. A new default address replaces the former one. */
const fill = ({ data, state, member }: AddressVisit, address: Address) => {
  const written = Object.fromEntries(fields.map((field) => [field, data[field] ?? address[field]]))
  for (const [field, refusal] of Object.entries(needed)) filled(String(written[field]), refusal)
  Object.assign(address, written)
  address.is_default = data.is_default === '1' ? 1 : 0
  if (address.is_default)
    for (const other of ownedBy(state.addresses, member)) if (other !== address) other.is_default = 0
  return { id: address.id }
}

const empty = { name: '', mobile: '', province: '', city: '', area: '', address: '', address_code: '' }

export const address = replies('memberApi', {
  addAddress(visit) {
    const { state, member } = visit
    const address: Address = { ...empty, id: nextId(state.addresses), member_id: member.id, is_default: 0 }
    const reply = fill(visit, address)
    state.addresses.unshift(address)
    return reply
  },
  editAddress: (visit) => fill(visit, addressOf(visit)),
  getAddress: (visit) => ({ data: addressOf(visit) }),
  getAddressList: ({ data, state, member }) => ({ list: pageOf(ownedBy(state.addresses, member), data.page) }),
  deleteAddress: (visit) => remove(visit.state.addresses, addressOf(visit)),
})
