import type { DecorateGoodsItem } from '@/common/decorator/kinds/goods'
import type { Link } from '@/common/decorator/kinds/shared'
import type { templateEventTable } from './templateEventTable'

/** What blocks leave to their page. */
interface PageEvents {
  'advs/clickClose': undefined
  'goods/clickBuyBtn': { value: DecorateGoodsItem; key: number }
  'topmenu/clickItem': { value: Link; key: number; data: unknown }
  'video/clickBtn': undefined
}

type DataOf<Answer> = Answer extends (data: infer Data) => unknown ? Data : never

/** The data of every event that a block may report, by its target. */
export type BlockEvents = PageEvents & {
  [Target in keyof typeof templateEventTable]: DataOf<(typeof templateEventTable)[Target]>
}
