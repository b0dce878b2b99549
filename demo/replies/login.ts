import { filled, mobileOf } from '../asked'
import { findItem, nextId, ownedBy, remove } from '../lists'
import { checkPictureCode, checkSmsCode, drawPictureCode } from '../proofs'
import { refuse, replies, type Visit } from '../reply'
import { newMember, type Member } from '../seed/members'
import type { Session, State } from '../state'
import { couponsOf } from '../views/coupons'

const withMobile = ({ members }: State, mobile: string | undefined) =>
  members.find((member) => mobile && member.mobile === mobile)

const enter = (session: Session, member: Member) => {
  session.memberId = member.id
  return {}
}

const register = (state: State, mobile: string, password = '') => {
  const member = newMember({
    id: nextId(state.members),
    mobile,
    password,
    nickname: mobile ? `会员${mobile.slice(-4)}` : '微信用户',
  })
  state.members.push(member)
  return member
}

/** An account as the page for merging two accounts shows it. */
const account = (state: State, member: Member) => ({
  id: member.id,
  mobile: member.mobile,
  source: member.source,
  avatar: member.avatar,
  nickname: member.nickname,
  level_name: member.level_name,
  create_time: member.create_time,
  balance: member.balance,
  credit: member.credit,
  order_num: ownedBy(state.orders, member).filter(({ is_deleted }) => !is_deleted).length,
  coupon_num: couponsOf(state, member, 1).length,
})

/** Saves a number that the member has proved to be his. If another account has it, the refusal offers to merge both. */
const bind = ({ state, session, member }: Pick<Visit, 'state' | 'session' | 'member'>, number: string | undefined) => {
  const mobile = mobileOf(number)
  const holder = withMobile(state, mobile)
  if (holder && holder !== member) {
    session.mergeable = { ids: [member.id, holder.id], mobile }
    throw refuse(211265, '该手机号已绑定其他账号', {
      user: account(state, member),
      bind_user: account(state, holder),
      bind_mobile: mobile,
    })
  }
  member.mobile = mobile
  return {}
}

export const login = replies('loginApi', {
  postAppAuth: ({ data, state, session }) => {
    if (!data.code) throw refuse(211201, '微信授权失败')
    return enter(session, state.members.find(({ mobile }) => !mobile) ?? register(state, ''))
  },

  getLogin({ data, state, session }) {
    const member = withMobile(state, data.mobile)
    if (!member) throw refuse(211214, '账号不存在')
    // An account opened by an SMS code has no password, so nobody can log in to it with one.
    if (!member.password || member.password !== data.password) throw refuse(211215, '密码错误')
    return enter(session, member)
  },

  getCapture: drawPictureCode,

  sendSms({ data, state }) {
    const known = withMobile(state, mobileOf(data.mobile))
    checkPictureCode(data.verify_code)
    if (data.type === 'user_reg' && known) throw refuse(211216, '该手机号已注册，请直接登录')
    if (data.type === 'retrieve_pwd' && !known) throw refuse(211214, '该手机号未注册')
    return {}
  },

  validateCode({ data }) {
    checkSmsCode(data.code)
    return {}
  },

  toRegister({ data, state }) {
    checkSmsCode(data.code)
    if (withMobile(state, data.mobile)) throw refuse(211216, '该手机号已注册，请直接登录')
    register(state, mobileOf(data.mobile), filled(data.password, '请设置密码'))
    return {}
  },

  /** An unknown number opens a new account. */
  loginByCode({ data, state, session }) {
    checkPictureCode(data.verify_code)
    checkSmsCode(data.code)
    return enter(session, withMobile(state, data.mobile) ?? register(state, mobileOf(data.mobile)))
  },

  resetPass({ data, state }) {
    checkSmsCode(data.code)
    const member = withMobile(state, data.mobile)
    if (!member) throw refuse(211214, '该手机号未注册')
    if (!data.newpass || data.newpass !== data.reply_password) throw refuse(211218, '两次输入密码不一致')
    member.password = data.newpass
    return {}
  },

  changePW({ data, member }) {
    if (member.password && member.password !== data.old_password) throw refuse(211215, '原密码错误')
    if (!data.password || data.password !== data.confirm_password) throw refuse(211218, '两次输入密码不一致')
    member.password = data.password
    return {}
  },

  bindMobile(visit) {
    checkSmsCode(visit.data.code)
    return bind(visit, visit.data.mobile)
  },

  changeBind(visit) {
    const { data, member } = visit
    checkSmsCode(data.code)
    // A member whom the audit turned down may change his number without proving the old one.
    const isResubmitted = data.reset_audit_status && member.audit === 'rejected'
    if (member.mobile && !isResubmitted) {
      if (data.old_mobile !== member.mobile) throw refuse(211266, '请先验证原手机号')
      checkSmsCode(data.old_code)
    }
    bind(visit, data.mobile)
    if (data.reset_audit_status && member.audit) member.audit = 'waiting'
    return {}
  },

  /** Merges two accounts of the same number: one is kept with the number, the other is closed. */
  bindMember({ data, state, session, member }) {
    const { ids = [], mobile = '' } = session.mergeable ?? {}
    const both = state.members.filter(({ id }) => ids.includes(id))
    if (both.length !== 2 || !both.includes(member) || data.mobile !== mobile) throw refuse(211266, '请先验证手机号')
    const kept = findItem(both, data.select_member_id, '账号不存在')
    const dropped = findItem(both, data.discard_member_id, '账号不存在')
    if (kept === dropped) throw refuse(211266, '请选择要保留的账号')
    session.mergeable = undefined
    kept.mobile = mobile
    remove(state.members, dropped)
    return enter(session, kept)
  },

  checkLogin: ({ shopper }) => (shopper ? { success: 1, member_id: shopper.id, bind_method: 1 } : { success: 0 }),

  viewRecord: () => ({}),
})
