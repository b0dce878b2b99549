import type { MediaPath, Money, Numeric } from './common'

interface Ranked {
  avatar: MediaPath
  nickname: string
}

export type CreditRank = Ranked & { credit: Numeric }

export type ConsumeRank = Ranked & { total: Money }
