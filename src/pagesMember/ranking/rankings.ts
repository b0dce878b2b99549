import { api, type Answer, type ApiResult } from '@/api'
import type { Numeric } from '@/api/records/common'
import { filled, replyOf, type Ranking } from '@/components/standing/ranking'
import { creditName } from '@/mall'

/** Converts the data of a successful reply; undefined if the mall refuses. */
const read = async <Data, Result>(call: Answer<ApiResult<{ data: Data }>>, take: (data: Data) => Result) => {
  const reply = await replyOf(call)
  return reply && take(reply.data)
}

const money = (amount: Numeric) => `￥${amount}`

export const creditRanking: Ranking = {
  ground: 'member/bg1',
  rays: 'member/bg1-1',
  members: () =>
    read(api.memberApi.getCreditRank(), (rows) => filled(rows.map((row) => ({ ...row, total: String(row.credit) })))),
  mine: () =>
    read(api.memberApi.getMyCreditRank(), ({ avatar, credit_rank, week_credit, credit }) => {
      const figures = [
        { label: `本周${creditName()}`, value: String(week_credit) },
        { label: `总${creditName()}`, value: String(credit) },
      ]
      return { avatar, place: credit_rank, figures }
    }),
}

export const consumeRanking: Ranking = {
  ground: 'member/bg2',
  rays: 'member/bg2-2',
  members: () =>
    read(api.memberApi.getConsumeRank(), (rows) => filled(rows.map((row) => ({ ...row, total: money(row.total) })))),
  mine: () =>
    read(api.memberApi.getMyConsumeRank(), ({ avatar, consume_rank, week_consume, consume }) => {
      const figures = [
        { label: '本周消费', value: money(week_consume) },
        { label: '总消费', value: money(consume) },
      ]
      return { avatar, place: consume_rank, figures }
    }),
}
