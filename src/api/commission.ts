import { get, post, type ListPage, type Nothing } from './endpoint'
import type {
  CommissionApplication,
  CommissionCentre,
  CommissionLevelDetail,
  CommissionOrder,
  CommissionRank,
  CommissionSetting,
  CommissionWithdraw,
  DownLineMember,
  WaitingCommission,
} from './records/commission'
import type { Id, MediaPath, Money, Numeric, PageRequest } from './records/common'

export const commissionApi = {
  getCommissionStatus: get<Nothing, { is_open: Numeric }>('/apps/commission/index/commission-status'),
  /** The distributor's own link, and the member's picture. */
  getQrcode: get<Nothing, { url: string; avatar: MediaPath }>('/apps/commission/qr-code/get'),
  getWxappQrcode: get<Nothing, { patch: string }>('/apps/commission/qr-code/get-wxapp'),
  commissionSet: get<Nothing, CommissionSetting>('/apps/commission/index/get-set', { cache: 100 }),
  getDownLineList: get<PageRequest & { level: '1' | '2' | '3' }, ListPage<DownLineMember>>(
    '/apps/commission/down-line/get-list',
  ),
  /** `level` is the number of levels that the shop uses. */
  getDownLineCount: get<
    Nothing,
    { count: Record<'all' | 'level1_all' | 'level2_all' | 'level3_all', Numeric>; level: Numeric }
  >('/apps/commission/down-line/get-count', { cache: 500 }),
  getRank: get<Nothing, { open: Numeric; list: CommissionRank[]; my: CommissionRank }>('/apps/commission/rank/get'),
  allCommissionOrder: get<Partial<PageRequest>, ListPage<CommissionOrder>>('/apps/commission/order/all', {
    cache: 100,
  }),
  waitCommissionOrder: get<PageRequest, ListPage<CommissionOrder>>('/apps/commission/order/wait'),
  payCommissionOrder: get<PageRequest, ListPage<CommissionOrder>>('/apps/commission/order/pay'),
  finishCommissionOrder: get<PageRequest, ListPage<CommissionOrder>>('/apps/commission/order/finish'),
  getLevel: get<Nothing, { list: { id: Id; name: string }[]; member_level_id: Id }>('/apps/commission/level/get-list'),
  getLevelData: get<{ level_id: Id }, CommissionLevelDetail>('/apps/commission/level/get-detail'),
  getCommissionWithdraw: get<
    Nothing,
    {
      data: Record<
        | 'commission_total'
        | 'can_withdraw_commission'
        | 'wait_check_commission'
        | 'wait_remit_commission'
        | 'wait_settlement_commission'
        | 'ladder_commission_total',
        Money
      >
      settings: { withdraw_limit: Money }
    }
  >('/apps/commission/withdraw'),
  /** Types 10 balance, 20 WeChat, 30 Alipay. */
  getApplyWithdraw: get<
    Nothing,
    {
      data: {
        type_list: { type: Numeric; name: string }[]
        can_withdraw_commission: Money
        ladder_commission: Money
        withdraw_limit: Money
      }
    }
  >('/apps/commission/apply/index'),
  submitWithdraw: post<{ type: Numeric; price: Numeric; realname: string; alipay: string }>(
    '/apps/commission/apply/submit',
  ),
  withdrawList: get<PageRequest & { status: Numeric }, ListPage<CommissionWithdraw>>(
    '/apps/commission/withdraw/get-list',
  ),
  getWaitSettlement: get<PageRequest, ListPage<WaitingCommission>>(
    '/apps/commission/statistics/wait-settlement/get-list',
  ),
  getWaitSettlementTotal: get<Nothing, { total: Money }>('/apps/commission/statistics/wait-settlement/get-total'),
  getCommissionData: get<Nothing, CommissionCentre>('/apps/commission/index', { cache: 100 }),
  getApplyData: get<Nothing, CommissionApplication>('/apps/commission/register'),
  /** `status` 0: the application waits for a review. */
  submitApply: post<{ name: string; mobile: string }, { status: Numeric }>('/apps/commission/register/submit'),
  /** First-level members won and lost in the competition for them. */
  getRelation: get<{ id: Id }, { data: Record<'commission_type' | 'count' | 'increase' | 'reduce', Numeric> }>(
    '/apps/competeCommission/index/relation-count',
  ),
}
