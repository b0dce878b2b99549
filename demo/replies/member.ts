import type { MemberLevel, Payee } from '@/api/records/member'
import { filled } from '../asked'
import { findOwnItem, ownedBy, pageOf, remove } from '../lists'
import { refuse, replies } from '../reply'
import { hashedId, type Member } from '../seed/members'
import { ownShopOf } from '../trade/settlement'
import { couponsOf } from '../views/coupons'
import { cardsFor } from '../views/giftCards'

const auditCodes = { waiting: 211302, rejected: 211303, passed: 211304 }

const withoutPassword = ({ password, ...member }: Member) => member

const profile = ['avatar', 'nickname', 'birth_year', 'birth_month', 'birth_day', 'province', 'city'] as const

const level = (
  id: number,
  level_name: string,
  discount: string,
  update_text: string,
  goods_ids: number[] = [],
): MemberLevel => ({
  id,
  level: id,
  level_name,
  is_default: id === 1 ? '1' : '0',
  update_condition: goods_ids.length ? '3' : id === 1 ? '0' : '1',
  update_text,
  is_discount: id === 1 ? '0' : '1',
  discount,
  goods_ids,
})

export const member = replies('memberApi', {
  getUserInfo: ({ state, member }) => ({
    data: {
      ...withoutPassword(member),
      has_password: member.password ? 1 : 0,
      coupon_total: couponsOf(state, member, 1).length,
    },
    merchant: ownShopOf(state, member),
    gift_card: { active_count: cardsFor(state, member).length },
    is_verify: member.is_verifier ? 1 : 0,
    hash_member_id: hashedId(member),
  }),

  changeUserInfo({ data, member }) {
    if (data.nickname !== undefined) filled(data.nickname, '请输入昵称')
    for (const field of profile) member[field] = data[field] ?? member[field]
    return {}
  },

  getCollection: ({ member }) => ({ data: member.payee }),
  setCollection({ data, member }) {
    let payee: Partial<Payee> | null = null
    try {
      payee = JSON.parse(data.value ?? '')
    } catch {
      // Refused below, like a payee without a name or an account.
    }
    if (!payee?.realname || !payee.alipay) throw refuse(211263, '请设置收款信息')
    member.payee = payee as Payee
    return {}
  },

  closeAppAccount({ data, state, session, member }) {
    if (member.password !== data.password) throw refuse(211215, '密码错误')
    delete session.memberId
    return remove(state.members, member)
  },

  /** This endpoint always answers with an error code: the state of the audit. */
  getAuditStatus({ member }) {
    throw refuse(member.audit ? auditCodes[member.audit] : 211301, '')
  },
  changeAuditStatus({ member }) {
    if (member.audit !== 'rejected') throw refuse(211306, '当前无需提交审核')
    member.audit = 'waiting'
    return {}
  },

  checkAppVersion: ({ data }) => ({
    data: { version: data.local_version ?? '', description: '当前已是最新版本', download_url: '' },
  }),

  levelList: () => ({
    data: [
      level(1, '普通会员', '10.00', '注册即享'),
      level(2, '银卡会员', '9.80', '累计消费满500元'),
      level(3, '金卡会员', '9.50', '购买指定商品', [1015, 1001]),
      level(4, '钻石会员', '9.00', '累计消费满8000元'),
    ],
  }),

  getAppMsgCount: ({ state, shopper }) => ({
    count: ownedBy(state.messages, shopper).filter(({ is_read }) => !is_read).length,
  }),
  getAppMsgList: ({ data, state, member }) => ({
    data: pageOf(
      ownedBy(state.messages, member).filter(({ type }) => String(type) === data.type),
      data.page,
      Number(data.pageSize ?? 20),
    ),
  }),
  clearAppMsgCount({ data, state, member }) {
    const read =
      data.id === 'all' ? ownedBy(state.messages, member) : [findOwnItem(state.messages, member, data.id, '消息不存在')]
    for (const message of read) message.is_read = 1
    return {}
  },
})
