import { nextId, own, ownedBy, pageOf, remove } from '../lists'
import { replies, type Visit } from '../reply'
import type { Address } from '../seed/addresses'

type AddressVisit = Pick<Visit, 'state' | 'member'> & { data: Partial<Record<keyof Address, string>> }

const addressOf = ({ data, state, member }: AddressVisit) => own(state.addresses, member, data.id, '收货地址不存在')

const fields = ['name', 'mobile', 'province', 'city', 'area', 'address', 'address_code'] as const

/** Writes what was sent into an address; a new default takes the place of the former one. */
const fill = ({ data, state, member }: AddressVisit, address: Address) => {
  for (const field of fields) Object.assign(address, { [field]: data[field] ?? address[field] })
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
    state.addresses.unshift(address)
    return fill(visit, address)
  },
  editAddress: (visit) => fill(visit, addressOf(visit)),
  getAddress: (visit) => ({ data: addressOf(visit) }),
  getAddressList: ({ data, state, member }) => ({ list: pageOf(ownedBy(state.addresses, member), data.page) }),
  deleteAddress: (visit) => remove(visit.state.addresses, addressOf(visit)),
})
