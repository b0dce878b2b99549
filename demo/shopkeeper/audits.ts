import { book } from '../accounts'
import { cents, yuan } from '../cents'
import { findItem, ownedBy } from '../lists'
import { refuse } from '../reply'
import type { State } from '../state'
import { sendAwards, waitingAwards } from '../trade/awards'
import { makeDistributor } from '../trade/distributors'
import { openShop } from '../trade/settlement'
import { sendMessage, type Act } from './act'

const memberNamed = ({ members }: State, id: string | undefined) => findItem(members, id, '会员不存在')

/** The shop's decision: `yes` or `no`. */
const verdict = (word: string | undefined) => {
  if (word !== 'yes' && word !== 'no') throw refuse(400, 'Say yes or no')
  return word === 'yes'
}

export const audits: Record<string, Act> = {
  member: {
    takes: 'MEMBER yes|no',
    does: 'accepts or rejects a member in the audit',
    run(state, id, word) {
      const member = memberNamed(state, id)
      member.audit = verdict(word) ? 'passed' : 'rejected'
      return `${member.nickname} is ${member.audit}`
    },
  },
  distributor: {
    takes: 'MEMBER yes|no',
    does: 'accepts or rejects a distributor',
    run(state, id, word) {
      const member = memberNamed(state, id)
      const isAgent = verdict(word)
      if (isAgent) makeDistributor(member)
      else Object.assign(member, { is_agent: false, application: 'refused' })
      sendMessage(
        state,
        member.id,
        1,
        isAgent ? '您已成为分销商' : '分销商申请未通过',
        isAgent ? '分享商品，好友下单即可获得佣金' : '您可以在分销中心重新申请',
      )
      return `${member.nickname} ${isAgent ? 'sells' : 'does not sell'} for the shop`
    },
  },
  merchant: {
    takes: 'MEMBER yes|no',
    does: "opens a merchant's shop, or rejects his application",
    run(state, id, word) {
      const member = memberNamed(state, id)
      const [settlement] = ownedBy(state.settlements, member)
      if (!settlement) throw refuse(400, `${member.nickname} has not applied for a shop`)
      const isOpen = verdict(word)
      if (isOpen) openShop(state, settlement)
      else settlement.step = 0
      sendMessage(state, member.id, 1, isOpen ? '您的店铺已开通' : '入驻申请未通过', settlement.name)
      return `${settlement.name} is ${isOpen ? 'open' : 'turned down'}`
    },
  },
  award: {
    takes: 'MEMBER',
    does: 'sends a distributor the awards that he has reached',
    run(state, id) {
      const member = memberNamed(state, id)
      if (!waitingAwards(state, member).length) throw refuse(400, `${member.nickname} has no award to receive`)
      return `${member.nickname} has got the awards of ${sendAwards(state, member)} stages`
    },
  },
  withdrawal: {
    takes: 'MEMBER yes|no',
    does: 'pays or refuses all open withdrawals of a member',
    run(state, id, word) {
      const member = memberNamed(state, id)
      const isPaid = verdict(word)
      const status_text = isPaid ? '已打款' : '已驳回'
      const balance = ownedBy(state.withdrawals, member).filter(({ status }) => status === '0')
      for (const request of balance) {
        Object.assign(request, { status: isPaid ? '20' : '40', status_text })
        // The amount was taken from the balance when the withdrawal was requested.
        if (!isPaid) book(state, member, 'balance', Number(request.money), { status: 13, status_text: '提现驳回退回' })
      }
      const commission = ownedBy(state.commissionWithdrawals, member).filter(({ status }) => Number(status) < 20)
      for (const request of commission) {
        Object.assign(request, { status: isPaid ? 20 : 31, status_text })
        if (isPaid && request.type_text === '余额')
          book(state, member, 'balance', Number(request.final_commission), {
            status: 17,
            status_text: '佣金提现到余额',
          })
      }
      const rewards = ownedBy(state.merchantWithdrawals, member).filter(({ status }) => status === '0')
      for (const request of rewards) {
        Object.assign(request, { status: isPaid ? '10' : '20', status_text })
        if (!isPaid) member.merchant_reward = yuan(cents(member.merchant_reward) + cents(request.apply_commission))
      }
      const count = balance.length + commission.length + rewards.length
      if (!count) throw refuse(400, `${member.nickname} has no open withdrawals`)
      sendMessage(
        state,
        member.id,
        1,
        isPaid ? '提现已到账' : '提现未通过',
        `共${count}笔提现${status_text}`,
        '/pagesMember/record/index',
      )
      return `${count} requests of ${member.nickname} were ${isPaid ? 'paid' : 'refused'}`
    },
  },
}
