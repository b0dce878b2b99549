import { api } from '@/api'
import type { CommissionRank } from '@/api/records/commission'
import { filled, onPodium, replyOf, type RankedMember, type Ranking } from '@/components/standing/ranking'
import { store } from '@/store'

const sign = '￥'

const rankedMember = ({ top, avatar, nickname, commission_total }: CommissionRank): RankedMember => ({
  place: top,
  avatar,
  nickname,
  total: Number(commission_total) ? sign + commission_total : sign,
})

const nobody: RankedMember = { nickname: '', total: '-' }

/** Rows below the podium stand free only where it isn't crowded. */
export const placesOf = (ranks: CommissionRank[] = []) => {
  const members = ranks.map(rankedMember)
  if (members.length > onPodium) return members
  while (members.length < onPodium) members.push(nobody)
  return filled(members, sign)
}

/** One reply tells both, and serves the second time too. */
const read = () => replyOf(api.commissionApi.getRank())

export const commissionRanking: Ranking = {
  ground: 'commission/bg',
  async members() {
    const reply = await read()
    return reply && !Number(reply.open ?? 1) ? undefined : placesOf(reply?.list)
  },
  async mine() {
    const reply = await read()
    if (!reply) return undefined
    const { avatar, top, commission_total } = reply.my
    const label = store.getters['commissionSet/labels'].count_commission
    return { avatar, place: top, figures: [{ label, value: sign + commission_total }] }
  },
}
