import type { Id } from '@/api/records/common'
import type { MemberLevel } from '@/api/records/member'

export interface LevelEntry {
  id: Id
  name: string
  /** What the level is, in a sentence. */
  explanation: string
  condition: string
  /** The part of a price that is left to pay, in tenths: 9.5 is 5% off. Undefined without a discount. */
  discount?: number
  /** Ids of products: who buys one of them reaches the level. */
  goods: Id[]
}

const wordsOf = ({ is_default, update_condition, update_text = '', level_name, discount }: MemberLevel) => {
  if (is_default === '1') return { explanation: '系统默认会员等级。', condition: '无' }
  if (update_condition === '0') {
    return { explanation: '商城用户不可自动升级成为该等级下的用户。', condition: '不自动升级' }
  }
  const explanation = `${update_text}可升级到该等级(${level_name})，可享受${Number(discount)}折权益哦`
  return { explanation, condition: update_text }
}

/** The shop's levels, the lowest first. */
export const levelEntries = (levels: MemberLevel[]): LevelEntry[] =>
  [...levels]
    .sort((one, other) => Number(one.level) - Number(other.level))
    .map((level) => ({
      id: level.id,
      name: level.level_name,
      ...wordsOf(level),
      discount: level.is_discount === '1' ? Number(level.discount) : undefined,
      goods: level.update_condition === '3' ? level.goods_ids : [],
    }))
