import type { Flag, Id, Switch } from '@/api/records/common'

/** A flag of the back office, which writes it as a text or as a number. */
export type Choice = Flag | Switch

/** The kinds of designed pages. */
export const designedPage = {
  custom: 0,
  home: 10,
  goods: 11,
  memberCentre: 12,
  commission: 20,
  merchant: 'merchant',
  /** All other pages, which have no design. */
  none: -1,
} as const
export type PageType = (typeof designedPage)[keyof typeof designedPage]

/** How the engine is told a page: by its route or by its kind. */
export type PageKey = PageType | { path: string }

type Mark = number | string

/** The fields that blocks of all kinds have. */
interface BlockFrame<Kind extends string> {
  /** The kind of block. It picks the component that draws the block and the module that loads its data. */
  id: Kind
  /** The same as `id`; missing for the notice that replaces a refused page. */
  type?: string
  /** The key of the block on its page; `PageInfo` uses it to change this block alone. */
  _comIndex_: string
  /** With one of these flags the block is placed above, below or over the scrolling body. */
  istop?: Mark
  isbottom?: Mark
  isfixed?: Mark
  /** True while `data` only has the ids of the design, and the block's module is still loading the rest. */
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
 * own. The other files of this folder declare them.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface DecorateKinds {}

export type BlockKind = keyof DecorateKinds

/** One block of a designed page. Without a kind: any block, told apart by its `id`. */
export type DecorateComponent<Kind extends BlockKind = BlockKind> = {
  [Id in Kind]: BlockFrame<Id> & DecorateKinds[Id]
}[Kind]

type Change<Value> = Value extends readonly unknown[] ? Value : Value extends object ? Partial<Value> : Value

/** A change to a block while the page is open: records are merged into those of the design, lists replace them. */
export type BlockPatch<Kind extends BlockKind = BlockKind> = {
  [Field in keyof DecorateComponent<Kind>]?: Change<DecorateComponent<Kind>[Field]>
}

/** All changes to the blocks of a page: by kind for all blocks of that kind, or by the key of a single block. */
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

/** A designed page as the back end sends it; the app's built-in designs have the same form. */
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

/** What the data modules can do with the lazy list of a page. */
export interface ListLoader {
  /** Shows further blocks if there is room; called when the data of a block has arrived, which changes its height. */
  checkPageList(): void
}
