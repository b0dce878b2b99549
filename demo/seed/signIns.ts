import { fromNow } from '../clock'

interface SignIn {
  member_id: number
  /** A date such as "2024-05-01". */
  day: string
  /** Whether the day was missed, and made up for later. */
  isMadeUp?: boolean
}

/** The first member has signed in on the last three days, and now and then before. */
export const signIns = (): SignIn[] =>
  [-1, -2, -3, -6, -7, -11].map((days) => ({ member_id: 1, day: fromNow({ days }).slice(0, 10) }))

interface SignInReward {
  id: number
  day: number
  credit: number
  coupon_id?: number
}

/** The rewards for signing in on so many days in a row. */
export const signInRewards: SignInReward[] = [
  { id: 1, day: 3, credit: 20 },
  { id: 2, day: 7, credit: 60, coupon_id: 3 },
  { id: 3, day: 15, credit: 150, coupon_id: 4 },
  { id: 4, day: 30, credit: 500, coupon_id: 2 },
]
