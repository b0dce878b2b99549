import type { Id } from '@/api/records/common'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { nextId, findOwnItem } from '../lists'
import { refuse } from '../reply'
import type { Member } from '../seed/members'
import { newMerchant } from '../seed/merchants'
import type { State } from '../state'

type Settlement = State['settlements'][number]

/** How many friends have to help before a merchant's shop opens free of charge. */
export const friendsNeeded = 3

export const isSettled = ({ step }: Settlement) => step === 3

/** The member's own application for a shop. Refuses one that the shop has turned down. */
export const applicationOf = ({ settlements }: State, member: Member, id: Id | undefined) => {
  const settlement = findOwnItem(settlements, member, id, '请先提交入驻申请')
  if (!settlement.step) throw refuse(380207, '入驻申请未通过，请重新提交')
  return settlement
}

/** The mini program in which merchants manage their shops. */
export const managerApp = 'wx-demo-merchant'

/** The token with which the app signs the merchant in to that program; empty until his shop is open. */
export const tokenOf = (settlement: Settlement) => ({
  wxapp_auth_token: isSettled(settlement) ? `merchant-${settlement.id}` : '',
})

/** The member's shop, as his own record tells of it. */
export const ownShopOf = ({ settlements }: State, member: Member) => {
  const own = settlements.find((settlement) => settlement.member_id === member.id && isSettled(settlement))
  if (!own) return { is_settled: 0, wxapp_auth_token: '', app_id: '' }
  return { is_settled: 1, ...tokenOf(own), app_id: managerApp }
}

/** Opens the merchant's shop. The member who invited him gets a tenth of the fee. */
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
