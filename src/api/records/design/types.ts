import type { Flag, Id, Switch } from '@/api/records/common'

/** A yes or no of the back office, which writes it both ways. */
export type Choice = Flag | Switch

/** The designed page that a page object serves. */
export const designedPage = {
  custom: 0,
  home: 10,
  goods: 11,
  memberCentre: 12,
  commission: 20,
  merchant: 'merchant',
  /** All pages without a design. */
  none: -1,
} as const
export type PageType = (typeof designedPage)[keyof typeof designedPage]

/** What names a page to the engine: a route or a page type. */
export type PageKey = PageType | { path: string }

type Mark = number | string

/** What a block carries whatever its kind. */
interface BlockFrame<Kind extends string> {
  /** The kind of block. It picks the component that draws the block and the module that loads its data. */
  id: Kind
  /** The kind again; a notice in place of a refused page has none. */
  type?: string
  /** The block's key on its page, also under which the running page changes it. */
  _comIndex_: string
  /** With one of these marks the block stands above, below or over the scrolling body. */
  istop?: Mark
  isbottom?: Mark
  isfixed?: Mark
  /** The entries are those of the design, which only name what the block's module is loading. */
  isLoading?: boolean
  /** False hides the block. */
  show?: boolean | Choice
  name?: string
  params?: unknown
  style?: unknown
  data?: unknown
  items?: unknown
}

/**
 * The record of each kind of block: `params` (settings), `style` (colours, sizes), `data` (entries) and fields of its
 * own. A kind adds itself, in `kinds/<kind>.ts`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface DecorateKinds {}

export type BlockKind = keyof DecorateKinds

/** One block of a designed page. Without a kind: any block, told apart by its `id`. */
export type DecorateComponent<Kind extends BlockKind = BlockKind> = {
  [Id in Kind]: BlockFrame<Id> & DecorateKinds[Id]
}[Kind]

type Change<Value> = Value extends readonly unknown[] ? Value : Value extends object ? Partial<Value> : Value

/** What the running page lays over a block: records are merged, lists replaced. */
export type BlockPatch<Kind extends BlockKind = BlockKind> = {
  [Field in keyof DecorateComponent<Kind>]?: Change<DecorateComponent<Kind>[Field]>
}

/** The changes of a running page: under a kind for all its blocks, under a block's key for that block alone. */
export type PageInfo = { [Kind in BlockKind]?: BlockPatch<Kind> } & { [key: string]: AnyPatch | undefined }

interface AnyPatch extends Partial<BlockFrame<string>> {
  [field: string]: unknown
}

export interface PageSettings {
  /** Title of the navigation bar. */
  title?: string
  page_name?: string
  background_color?: string
  params?: {
    /** 1 hides the bottom menu of a custom page. */
    showmenu?: Choice
    shareimg?: string
    navbgcolor?: string
    funbtncolor?: 'white' | 'black'
  }
  description?: string
  keywords?: string
  thumb?: string
}

/** A page as the operator designed it. */
export interface DesignedPage {
  id?: Id
  type?: string
  common?: PageSettings
  /** The blocks in screen order. */
  content?: DecorateComponent[] | Record<string, DecorateComponent>
}

/** A designed page as the back end answers it; the built-in designs have the same form. */
export interface DecoratePage {
  error?: Id
  /** Absent when the page does not exist. */
  page?: DesignedPage
}

/** What a block reports to its page: `target` is the kind and the action, such as "banner/clickImg". */
export interface BlockEvent<Data = unknown> {
  target: string
  data?: Data
}

/** The lazy list of a page, as the data modules see it. */
export interface ListLoader {
  /** Shows further blocks when there is room after a block's data has arrived. */
  checkPageList(): void
}
