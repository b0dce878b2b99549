import { fresh, get, post, type ListReply, type Nothing } from './endpoint'
import type { WithdrawType } from './records/balance'
import type {
  CommissionApplication,
  CommissionCentre,
  CommissionLevelDetail,
  CommissionMoney,
  CommissionOrder,
  CommissionRank,
  CommissionRelation,
  CommissionSetting,
  CommissionWithdraw,
  DownLineCounts,
  DownLineLevel,
  DownLineMember,
  PayoutTerms,
  WaitingCommission,
} from './records/commission'
import type { Id, MediaPath, Money, Numeric, PageRequest } from './records/common'

export const commissionApi = {
  getCommissionStatus: get<Nothing, { is_open: Numeric }>('/apps/commission/index/commission-status'),
  /** The distributor's own link, and the member's picture. */
  getQrcode: get<Nothing, { url: string; avatar: MediaPath }>('/apps/commission/qr-code/get'),
  commissionSet: get<Nothing, CommissionSetting>('/apps/commission/index/get-set', fresh),
  getDownLineList: get<PageRequest & { level: DownLineLevel }, ListReply<DownLineMember>>(
    '/apps/commission/down-line/get-list',
  ),
  getDownLineCount: get<Nothing, DownLineCounts>('/apps/commission/down-line/get-count', { cache: 500 }),
  getRank: get<Nothing, { open: Numeric; list: CommissionRank[]; my: CommissionRank }>('/apps/commission/rank/get'),
  allCommissionOrder: get<Partial<PageRequest>, ListReply<CommissionOrder>>('/apps/commission/order/all', {
    ...fresh,
  }),
  waitCommissionOrder: get<PageRequest, ListReply<CommissionOrder>>('/apps/commission/order/wait'),
  payCommissionOrder: get<PageRequest, ListReply<CommissionOrder>>('/apps/commission/order/pay'),
  finishCommissionOrder: get<PageRequest, ListReply<CommissionOrder>>('/apps/commission/order/finish'),
  getLevel: get<Nothing, { list: { id: Id; name: string }[]; member_level_id: Id }>('/apps/commission/level/get-list'),
  getLevelData: get<{ level_id: Id }, CommissionLevelDetail>('/apps/commission/level/get-detail'),
  getCommissionWithdraw: get<Nothing, { data: CommissionMoney; settings: { withdraw_limit: Money } }>(
    '/apps/commission/withdraw',
  ),
  getApplyWithdraw: get<Nothing, { data: PayoutTerms }>('/apps/commission/apply/index'),
  submitWithdraw: post<{ type?: WithdrawType; price: Numeric; realname: string; alipay: string }>(
    '/apps/commission/apply/submit',
  ),
  withdrawList: get<PageRequest & { status: Numeric }, ListReply<CommissionWithdraw>>(
    '/apps/commission/withdraw/get-list',
  ),
  getWaitSettlement: get<PageRequest, ListReply<WaitingCommission>>(
    '/apps/commission/statistics/wait-settlement/get-list',
  ),
  getWaitSettlementTotal: get<Nothing, { total: Money }>('/apps/commission/statistics/wait-settlement/get-total'),
  /** Tells only once that the member has become a distributor. */
  getCommissionData: get<Nothing, CommissionCentre>('/apps/commission/index', { ...fresh, changes: true }),
  getApplyData: get<Nothing, CommissionApplication>('/apps/commission/register'),
  /** `status` 0: the application waits for a review. */
  submitApply: post<{ name: string; mobile: string }, { status: Numeric }>('/apps/commission/register/submit'),
  getRelation: get<{ id: Id }, { data: CommissionRelation }>('/apps/competeCommission/index/relation-count'),
}
