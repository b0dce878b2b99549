import { fromNow } from '../clock'

export interface SignIn {
  member_id: number
  /** As "2024-05-01". */
  day: string
  /** Signed afterwards. */
  isMadeUp?: boolean
}

/** The first member signed on the last three days and now and then before. */
export const signIns = (): SignIn[] =>
  [-1, -2, -3, -6, -7, -11].map((days) => ({ member_id: 1, day: fromNow({ days }).slice(0, 10) }))

/** What signing on so many days running earns. */
export const signInRewards = [
  { id: 1, day: 3, credit: 20 },
  { id: 2, day: 7, credit: 60 },
  { id: 3, day: 15, credit: 150 },
]
