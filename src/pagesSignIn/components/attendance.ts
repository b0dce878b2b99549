import { reactive } from 'vue'
import { api, fresh, replyOrReason, succeeded, successOf } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import type { Numeric } from '@/api/records/common'
import type { ContinuousReward, SignInDetail } from '@/api/records/signIn'
import type { RequestSettings } from '@/api/request/types'
import { sendOnce, successOrThrow } from '@/common/sendOnce'
import { createSwitch } from '@/common/switch'
import { showToast } from '@/shell'
import { store } from '@/store'
import { formatDate, shortMoney } from '@/util'
import { daysOf, monthAfter, monthOf } from './month'

/** What the popup of the page shows. */
export type SignInNews =
  | { kind: 'signed' | 'madeUp'; points: Numeric }
  | { kind: 'reward'; reward: ContinuousReward }
  | { kind: 'offer'; day: string; left: Numeric; cost: Numeric }
  | { kind: 'noneLeft' | 'tooFewPoints' }

const refusals: Partial<Record<string, SignInNews>> = {
  750205: { kind: 'noneLeft' },
  750206: { kind: 'tooFewPoints' },
}

const silent: RequestSettings = { ...fresh, errorToast: false }

const member = () => ({ uid: store.state.login.userInfo.id ?? '' })

const signedDays = (month: string, settings: RequestSettings = fresh) => {
  const days = daysOf(month)
  const period = { start_time: days[0], end_time: days[days.length - 1] }
  return api.signInApi.getSignInfo({ ...member(), ...period }, settings)
}

/** The text to show after claiming a reward. The mall sends it within a list; a plain text has nothing to show. */
const receivedOf = (message: unknown) => {
  const [told] = Array.isArray(message) ? (message as { data?: string }[]) : []
  return told?.data ?? ''
}

/** The state of the sign-in page: the days on which the member has signed in, the running activity and its rewards. */
class Attendance {
  today = formatDate(new Date())
  month = monthOf(this.today)
  /** The days signed in the month shown; undefined until they have been loaded. */
  days?: string[]
  isMonthLost = false
  /** It isn't known yet whether an activity is running. */
  isAwaited = true
  /** Undefined if no activity is running. */
  detail?: SignInDetail
  rewards: ContinuousReward[] = []
  isLost = false
  reminder = createSwitch()
  /** The last load. */
  loads: Promise<unknown> = Promise.resolve()

  get activityId() {
    return this.detail?.activity.id ?? ''
  }

  get firstDay() {
    return this.detail?.activity.start_time?.slice(0, 10) ?? ''
  }

  /** 2024.05.01-2024.06.30 */
  get period() {
    const { start_time = '', end_time = '' } = this.detail?.activity ?? {}
    return [start_time, end_time].map((time) => time.slice(0, 10).replaceAll('-', '.')).join('-')
  }

  get reminds() {
    return this.reminder.wanted ?? this.detail?.is_remind !== '0'
  }

  get canMakeUp() {
    return (this.detail?.activity.ext_field?.supplementary?.status ?? '0') !== '0'
  }

  load() {
    const isThisMonth = this.month === monthOf(this.today)
    this.today = formatDate(new Date())
    const month = isThisMonth ? monthOf(this.today) : this.month
    this.loads = Promise.all([this.showMonth(month), this.loadActivity()])
    return this.loads
  }

  async showMonth(month: string) {
    if (month !== this.month) this.days = undefined
    this.month = month
    this.isMonthLost = false
    const reply = await successOf(signedDays(month))
    // Meanwhile the shopper may have turned to another month.
    if (month !== this.month) return
    if (reply) this.days = reply.list
    this.isMonthLost = !this.days
  }

  turnPage(months: number) {
    return this.showMonth(monthAfter(this.month, months))
  }

  async loadActivity() {
    const { reply, reason } = await replyOrReason(api.signInApi.getDetail(member(), fresh))
    this.isAwaited = false
    this.isLost = !reply && !reason && !this.detail
    if (reply || reason) this.detail = reply?.data
    if (!reply) return
    const levels = await successOf(api.signInApi.getRewards({ id: this.activityId }, silent))
    if (levels) this.rewards = levels.data
  }

  mark(day: string) {
    if (this.days && monthOf(day) === this.month) this.days = [...this.days, day]
    void store.dispatch('member/refresh')
    void this.load()
  }

  async signToday(): Promise<SignInNews | undefined> {
    const { detail, today } = this
    if (!detail) return
    const isSigned = await sendOnce(api.signInApi.clickSignIn(member()), async (anew) => {
      const { data } = await successOrThrow(api.signInApi.getDetail(member(), anew))
      return data.is_sign
    })
    // The mall may have refused because the member has signed in on another device.
    if (!isSigned) return void this.load()
    detail.is_sign = true
    this.mark(today)
    return { kind: 'signed', points: detail.integral }
  }

  /** Asks the mall what making up for a missed day costs. */
  async offerMakeUp(day: string): Promise<SignInNews | undefined> {
    const reply = await api.signInApi.getSupplement({ id: this.activityId }, silent).catch(() => undefined)
    if (!reply) return void showToast('网络不给力，请稍后再试')
    if (succeeded(reply)) return { kind: 'offer', day, left: reply.data.num, cost: reply.data.consume }
    // A guest has to log in first; that doesn't mean that he has no chances left.
    return includesCode(apiErrorCodes.NEED_ACCOUNT_CODE, reply.error) ? undefined : { kind: 'noneLeft' }
  }

  async makeUp(day: string): Promise<SignInNews | undefined> {
    const call = api.signInApi.supplementSignIn({ ...member(), time: day }, silent)
    const isMadeUp = await sendOnce(call, async (anew) => {
      const { list } = await successOrThrow(signedDays(monthOf(day), anew))
      return list?.includes(day)
    })
    if (isMadeUp) {
      this.mark(day)
      return { kind: 'madeUp', points: shortMoney(this.detail?.activity.ext_field?.day_reward) }
    }
    const { error, message } = await call
    const news = refusals[error]
    if (!news) showToast(message)
    return news
  }

  async claim(reward: ContinuousReward) {
    const received = await sendOnce(api.signInApi.receiveReward({ ...member(), id: reward.id }), async (anew) => {
      const { data } = await successOrThrow(api.signInApi.getRewards({ id: this.activityId }, anew))
      const isClaimed = data.some((level) => level.id === reward.id && level.status === '1')
      return isClaimed ? { message: '' } : undefined
    })
    if (!received) return
    // A load may have replaced the rewards since the popup showed this one.
    for (const level of [reward, ...this.rewards]) if (level.id === reward.id) level.status = '1'
    void store.dispatch('member/refresh')
    const news = receivedOf(received.message)
    if (news) showToast(news)
  }

  async remind() {
    const isOn = await this.reminder.turn(!this.reminds, (wanted) =>
      api.signInApi.setDailyReminder({ remind_status: wanted ? '1' : '0' }),
    )
    if (isOn !== undefined && this.detail) this.detail.is_remind = isOn ? '1' : '0'
  }
}

export const createAttendance = () => reactive(new Attendance())
