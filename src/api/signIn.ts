import { get, post } from './endpoint'
import type { Flag, Id, Numeric } from './records/common'
import type { ContinuousReward, SignInDetail } from './records/signIn'

/** The member's id; may be empty. */
interface Member {
  uid: Id
}

export const signInApi = {
  /**
   * The days on which the member has signed in, such as "2024-05-01". Without a period, only whether the sign-in is
   * open.
   */
  getSignInfo: get<Member & { start_time?: string; end_time?: string }, { list: string[] }>(
    '/apps/creditSign/index/list',
  ),
  getRewards: get<{ id: Id }, { data: ContinuousReward[] }>('/apps/creditSign/index/calculate-rewards'),
  clickSignIn: post<Member>('/apps/creditSign/index/sign'),
  /** Signs a missed day. */
  supplementSignIn: post<Member & { time: string }>('/apps/creditSign/index/supplement-sign'),
  receiveReward: post<Member & { id: Id }>('/apps/creditSign/index/receive-reward', { inPlace: true }),
  /** How many missed days can be signed, and the points for each. */
  getSupplement: get<{ id: Id }, { data: { num: Numeric; consume: Numeric } }>(
    '/apps/creditSign/index/get-supplement-count',
  ),
  setDailyReminder: post<{ remind_status: Flag }>('/apps/creditSign/index/set-daily-reminder', { inPlace: true }),
  getDetail: get<Member, { data: SignInDetail }>('/apps/creditSign/index/member-sign-detail'),
}
