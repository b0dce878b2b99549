import { api, succeeded, type Answer, type ApiResult } from '@/api'
import type { MediaPath, Numeric } from '@/api/records/common'
import { store } from '@/store'

export interface RankedMember {
  avatar?: MediaPath
  nickname: string
  /** What he is ranked by, as it is written. */
  total: string
}

/** The member's own place and figures. */
export interface OwnRank {
  avatar: MediaPath
  place: Numeric
  figures: { label: string; value: string }[]
}

/** One of the shop's two rankings. */
export interface Ranking {
  /** Numbers the pictures behind it. */
  look: 1 | 2
  /** The members by their place; nothing where the shop shows no ranking. Rejects without an answer. */
  members(): Promise<RankedMember[] | undefined>
  mine(): Promise<OwnRank | undefined>
}

/** What a successful reply holds, as the page needs it. */
const read = async <Data, Result>(call: Answer<ApiResult<{ data: Data }>>, take: (data: Data) => Result) => {
  const reply = await call
  return succeeded(reply) ? take(reply.data) : undefined
}

const money = (amount: Numeric) => `￥${amount}`

export const creditRanking: Ranking = {
  look: 1,
  members: () =>
    read(api.memberApi.getCreditRank(), (rows) => rows.map((row) => ({ ...row, total: String(row.credit) }))),
  mine: () =>
    read(api.memberApi.getMyCreditRank(), ({ avatar, credit_rank, week_credit, credit }) => {
      const points = store.state.setting.systemSetting.credit_text || '积分'
      const figures = [
        { label: `本周${points}`, value: String(week_credit) },
        { label: `总${points}`, value: String(credit) },
      ]
      return { avatar, place: credit_rank, figures }
    }),
}

export const consumeRanking: Ranking = {
  look: 2,
  members: () =>
    read(api.memberApi.getConsumeRank(), (rows) => rows.map((row) => ({ ...row, total: money(row.total) }))),
  mine: () =>
    read(api.memberApi.getMyConsumeRank(), ({ avatar, consume_rank, week_consume, consume }) => {
      const figures = [
        { label: '本周消费', value: money(week_consume) },
        { label: '总消费', value: money(consume) },
      ]
      return { avatar, place: consume_rank, figures }
    }),
}

const onPodium = 3
const leastRows = 7

const free = (): RankedMember => ({ nickname: '虚位以待', total: '-' })

const shortName = (name: string) => (name.length > 6 ? `${name.slice(0, 2)}...${name.slice(-2)}` : name)

/** The first three under short names, and the rest; places that nobody holds are free. */
export const dealOut = (members: RankedMember[]) => {
  const places = [...members]
  while (places.length < onPodium + leastRows) places.push(free())
  return {
    podium: places.slice(0, onPodium).map((member) => ({ ...member, nickname: shortName(member.nickname) })),
    rest: places.slice(onPodium),
  }
}
