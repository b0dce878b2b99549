import type { GroupsRecord, OpenTeam } from '@/api/records/activity'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { SaleRowKind } from '@/api/records/design/goodsSale'
import type { Link } from '@/api/records/design/shared'
import type { DecorateComponent } from '@/api/records/design/types'
import type { templateEventTable } from './templateEventTable'

/** A team that the shopper is in. */
interface OwnTeam {
  item: Pick<OpenTeam, 'id'>
}

/** Events that the page with the block has to handle, and their data. */
export interface PageEvents {
  'advs/clickClose': undefined
  'commission_sharecode/clickItem': DecorateComponent<'commission_sharecode'>['params']
  'detail_comment/checkMore': { total: number }
  'detail_comment/previewImage': { urls: string[]; index: number }
  'detail_comment/retry': undefined
  'detail_info/clickShare': undefined
  /** A countdown has ended: "frontStop" that for paying the deposit, "endStop" that of the activity. */
  'detail_info/refresh': 'frontStop' | 'endStop'
  'detail_info/viewReward': undefined
  /** Opens the sheet of a row, or the list of pick-up points. */
  'detail_sale/clickItem': { type: SaleRowKind | 'verify' }
  'detail_sale/clickGroups': { info: GroupsRecord }
  'detail_sale/clickGroupsItem': OwnTeam
  'detail_sale/clickGroupsRebateItem': OwnTeam
  'detail_sale/clickGroupsFissionItem': OwnTeam
  'detail_spec/clickItem': DecorateComponent<'detail_spec'>
  /** `items` are the pictures, without the video. */
  'detail_swipe/clickImg': { items: string[]; index: number }
  'goods/atRowEnd': undefined
  'goods/clickBuyBtn': { value: DecorateGoodsItem; key: number }
  'loginModal/closeModal': { btn: 'yes' | 'no' }
  'member/clickToMyShop': { value: DecorateComponent<'member'> }
  'member/clickToSignPage': { value: DecorateComponent<'member'> }
  'member/goWriteOff': undefined
  'merchantInfo/onShare': DecorateComponent<'merchantInfo'>
  'search/onChange': { value: string }
  /** Sorts by a column, counted from 1. */
  'search/clickCol': { idx: number; increase: boolean }
  /** 1 lists the goods below each other, 0 in two columns. */
  'search/clickRedraw': { status: number }
  'topmenu/clickItem': { value: Link; key: number; data: unknown }
  'video/clickBtn': undefined
}

type DataOf<Answer> = Answer extends (data: infer Data) => unknown ? Data : never

/** The data of all events, by target. */
export type BlockEvents = PageEvents & {
  [Target in keyof typeof templateEventTable]: DataOf<(typeof templateEventTable)[Target]>
}

/** An event of a block. */
export type BlockReport = {
  [Target in keyof BlockEvents]: { target: Target; data?: BlockEvents[Target] }
}[keyof BlockEvents]

/** A page's handlers for the events that it has to handle. */
export type PageAnswers = { [Target in keyof PageEvents]?: (data: PageEvents[Target]) => unknown }
