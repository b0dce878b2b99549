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

const emptyPlace: RankedMember = { nickname: '', total: '-' }

/** Fills the podium, and the rows below it, with placeholders if there are no more members than fit on the podium. */
export const withPlaceholders = (ranks: CommissionRank[] = []) => {
  const members = ranks.map(rankedMember)
  if (members.length > onPodium) return members
  while (members.length < onPodium) members.push(emptyPlace)
  return filled(members, sign)
}

/** `members` and `mine` are two parts of one reply: the second call is answered from the cache. */
const loadRanking = () => replyOf(api.commissionApi.getRank())

export const commissionRanking: Ranking = {
  ground: 'commission/bg',
  async members() {
    const reply = await loadRanking()
    // A closed ranking says so in a successful reply: after a refusal, nothing is known of it.
    if (!reply) throw new Error('The ranking was refused')
    return Number(reply.open ?? 1) ? withPlaceholders(reply.list) : undefined
  },
  async mine() {
    const reply = await loadRanking()
    if (!reply) return undefined
    const { avatar, top, commission_total } = reply.my
    const label = store.getters['commissionSet/labels'].count_commission
    return { avatar, place: top, figures: [{ label, value: sign + commission_total }] }
  },
}
