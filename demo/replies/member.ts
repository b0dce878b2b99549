import { pageOf } from '../lists'
import { refuse, replies } from '../reply'
import type { Address } from '../seed/addresses'
import { hashedId, type Member } from '../seed/members'
import type { State } from '../state'

const auditCodes = { waiting: 211302, rejected: 211303, passed: 211304 }

const addressOf = (state: State, memberId: number, id: string | undefined): Address => {
  const address = state.addresses.find((candidate) => candidate.id === Number(id) && candidate.member_id === memberId)
  if (!address) throw refuse(211230, '收货地址不存在')
  return address
}

const addressFields = ['name', 'mobile', 'province', 'city', 'area', 'address', 'address_code'] as const

const fill = (state: State, address: Address, sent: Partial<Record<keyof Address, string>>) => {
  for (const field of addressFields) Object.assign(address, { [field]: sent[field] ?? address[field] })
  address.is_default = sent.is_default === '1' ? 1 : 0
  if (address.is_default) {
    for (const other of state.addresses)
      if (other !== address && other.member_id === address.member_id) other.is_default = 0
  }
  return { id: address.id }
}

const publicRecord = ({ password, ...member }: Member) => member

export const member = replies('memberApi', {
  addAddress({ data, state, member }) {
    const id = Math.max(0, ...state.addresses.map((address) => address.id)) + 1
    const address: Address = {
      id,
      member_id: member.id,
      name: '',
      mobile: '',
      province: '',
      city: '',
      area: '',
      address: '',
      address_code: '',
      is_default: 0,
    }
    state.addresses.unshift(address)
    return fill(state, address, data)
  },

  editAddress: ({ data, state, member }) => fill(state, addressOf(state, member.id, data.id), data),

  getAddress: ({ data, state, member }) => ({ data: addressOf(state, member.id, data.id) }),

  getAddressList({ data, state, member }) {
    const own = state.addresses.filter(({ member_id }) => member_id === member.id)
    return { list: pageOf(own, data.page) }
  },

  deleteAddress({ data, state, member }) {
    state.addresses.splice(state.addresses.indexOf(addressOf(state, member.id, data.id)), 1)
    return {}
  },

  getUserInfo: ({ member }) => ({
    data: { ...publicRecord(member), has_password: member.password ? 1 : 0, coupon_total: 0 },
    merchant: { is_settled: 0, wxapp_auth_token: '', app_id: '' },
    gift_card: { active_count: 0 },
    is_verify: 0,
    hash_member_id: hashedId(member),
  }),

  changeUserInfo({ data, member }) {
    const fields = ['avatar', 'nickname', 'birth_year', 'birth_month', 'birth_day', 'province', 'city'] as const
    for (const field of fields) member[field] = data[field] ?? member[field]
    return {}
  },

  closeAppAccount({ data, state, session, member }) {
    if (member.password !== data.password) throw refuse(211215, '密码错误')
    state.members.splice(state.members.indexOf(member), 1)
    delete session.memberId
    return {}
  },

  /** The state of the audit is the error itself. */
  getAuditStatus({ member }) {
    throw refuse(member.audit ? auditCodes[member.audit] : 211301, '')
  },

  changeAuditStatus({ member }) {
    member.audit = 'waiting'
    return {}
  },

  checkAppVersion: ({ data }) => ({
    data: { version: data.local_version ?? '', description: '当前已是最新版本', download_url: '' },
  }),

  getAppMsgCount: () => ({ count: 0 }),
})
