import { createHash } from 'node:crypto'
import type { DateTime, Money } from '@/api/records/common'
import type { MemberRecord, Payee } from '@/api/records/member'
import { fromNow } from '../clock'
import { avatars } from '../pictures/catalogue'
import { memberForm } from './forms'

export interface Member extends Omit<MemberRecord, 'coupon_total' | 'has_password'> {
  id: number
  password: string
  create_time: string
  /** Where the account was opened: 10 on a web page, 21 in a mini program. */
  source: 10 | 21
  /** To whom withdrawals are paid. */
  payee?: Payee
  /** The ids of the rewards for signing in on several days that the member has taken. */
  sign_in_rewards?: number[]
  /** Whether the member wants to be reminded of the daily sign-in. */
  is_reminded?: boolean
  /** How many draws the member has left. */
  draws: number
  /** The id of the distributor who brought the member. */
  inviter_id?: number
  /** The rewards for bringing merchants that the member can withdraw. */
  merchant_reward: Money
  /** Whether the member is a verifier: he confirms pick-ups at the counter. */
  is_verifier?: boolean
  /** The ids of the pick-up points at which the member may confirm; all if missing. */
  verifies_at?: number[]
  /** Whether the member is a distributor. `is_new_agent`: the app has yet to congratulate him. */
  is_agent?: boolean
  is_new_agent?: boolean
  agent_since?: DateTime
  /** The member's open or refused application to become a distributor. */
  application?: 'waiting' | 'refused'
  /** Whether the member has received the welcome gifts. */
  is_welcomed?: boolean
  /** The result of the shop's audit. Missing if the shop didn't check the member. */
  audit?: 'waiting' | 'rejected' | 'passed'
}

type Person = Pick<Member, 'id' | 'mobile' | 'nickname'> & Partial<Member>

export const newMember = (person: Person): Member => ({
  password: '',
  avatar: '',
  level_id: 1,
  level_name: '普通会员',
  balance: '0.00',
  credit: '0',
  merchant_reward: '0.00',
  draws: 3,
  birth_year: '',
  birth_month: '',
  birth_day: '',
  province: '',
  city: '',
  area: '',
  form: { id: 4, content: JSON.stringify(memberForm) },
  create_time: fromNow(),
  source: 10,
  ...person,
})

const password = 'mall2026'

/** The first member has data in every list, the fourth was turned down by the shop, the fifth is new. */
export const members = (): Member[] => [
  newMember({
    id: 1,
    mobile: '13800000001',
    password,
    nickname: '林小满',
    avatar: 'avatars/01.png',
    level_id: 3,
    level_name: '金卡会员',
    balance: '1268.50',
    credit: '3860',
    merchant_reward: '320.00',
    birth_year: '1995',
    birth_month: '5',
    birth_day: '21',
    province: '浙江省',
    city: '杭州市',
    area: '西湖区',
    is_agent: true,
    is_verifier: true,
    verifies_at: [1, 2],
    payee: { realname: '林小满', alipay: '13800000001', alipay_account_repeat: '13800000001' },
    create_time: fromNow({ days: -812 }),
  }),
  newMember({
    id: 2,
    mobile: '13800000002',
    password,
    nickname: '周末去爬山',
    inviter_id: 1,
    avatar: 'avatars/02.png',
    level_id: 2,
    level_name: '银卡会员',
    balance: '86.00',
    credit: '420',
    merchant_reward: '320.00',
    create_time: fromNow({ days: -240 }),
  }),
  newMember({
    id: 3,
    mobile: '13800000003',
    password,
    nickname: '阿宁的厨房',
    inviter_id: 1,
    avatar: 'avatars/03.png',
    balance: '15.00',
    credit: '96',
    create_time: fromNow({ days: -75 }),
  }),
  newMember({
    id: 4,
    mobile: '13800000004',
    password,
    nickname: '木子',
    avatar: 'avatars/04.png',
    create_time: fromNow({ days: -3 }),
    audit: 'rejected',
  }),
  newMember({ id: 5, mobile: '13800000005', password, nickname: '会员0005' }),
  ...avatars.slice(5).map(({ name, picture }, index) =>
    newMember({
      id: 6 + index,
      mobile: String(13_800_000_006 + index),
      password,
      nickname: name,
      avatar: picture,
      credit: String(90 - index * 3),
      // The first distributor has brought more than a page of members, and the last few came through one of these.
      inviter_id: index < 19 ? 1 : 6,
      is_agent: index < 2,
      create_time: fromNow({ days: -5 - index * 9 }),
    }),
  ),
]

/** The id by which shared links name a member. */
export const hashedId = ({ id }: Member) => createHash('sha256').update(`member ${id}`).digest('hex').slice(0, 16)
