import type { Id } from '@/api/records/common'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { nextId, own } from '../lists'
import { refuse } from '../reply'
import type { Member } from '../seed/members'
import { newMerchant } from '../seed/merchants'
import type { State } from '../state'

export type Settlement = State['settlements'][number]

/** How many friends have to help, for one to pay nothing. */
export const friendsNeeded = 3

export const isSettled = ({ step }: Settlement) => step === 3

/** A merchant's own application, unless the shop has turned it down. */
export const applicationOf = ({ settlements }: State, member: Member, id: Id | undefined) => {
  const settlement = own(settlements, member, id, '请先提交入驻申请')
  if (!settlement.step) throw refuse(380207, '入驻申请未通过，请重新提交')
  return settlement
}

/** The program in which merchants manage their shops. */
export const managerApp = 'wx-demo-merchant'

/** Signs a merchant in there; before his shop is open there is nothing to manage. */
export const tokenOf = (settlement: Settlement) => ({
  wxapp_auth_token: isSettled(settlement) ? `merchant-${settlement.id}` : '',
})

/** What a member's own record tells of his shop. */
export const ownShopOf = ({ settlements }: State, member: Member) => {
  const own = settlements.find((settlement) => settlement.member_id === member.id && isSettled(settlement))
  if (!own) return { is_settled: 0, wxapp_auth_token: '', app_id: '' }
  return { is_settled: 1, ...tokenOf(own), app_id: managerApp }
}

/** The merchant's shop opens; a tenth of what he has paid is for who invited him. */
export const openShop = ({ members, merchants }: State, settlement: Settlement, paid = '0.00') => {
  if (isSettled(settlement)) throw refuse(380203, '店铺已开通')
  settlement.step = 3
  const { name, logo, industry_id, mobile } = settlement
  merchants.push(
    newMerchant({
      id: nextId(merchants),
      name,
      logo,
      industry_id,
      contact: { mobile, qq: '', wechat: '', qrcode: '' },
    }),
  )
  const reward = yuan(Math.round(cents(paid) / 10))
  settlement.opened = { time: fromNow(), reward }
  const inviter = members.find(({ id }) => id === settlement.inviter_id)
  if (inviter) inviter.merchant_reward = yuan(cents(inviter.merchant_reward) + cents(reward))
}
