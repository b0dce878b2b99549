import type { BlockKind, DecorateComponent } from '@/api/records/design/types'

/** What the height of a block is calculated from. */
interface Measured {
  /** A number of `style`; missing or unreadable counts as 0. */
  style(name: string): number
  text(group: 'style' | 'params', name: string): string
  param(name: string): number
  /** The block's entries: the loaded ones, if any, else those of the design. */
  items: Record<string, unknown>[]
}

type Height = number | ((block: Measured) => number)

const margins = ({ style }: Measured) => style('margintop') + style('marginbottom')
const rows = (count: number, columns: number) => Math.ceil(count / columns)

const goodsRows: Record<string, { scrolling: number; list: (count: number) => number }> = {
  'block two': { scrolling: 440, list: (count) => 472 * rows(count, 2) },
  block: { scrolling: 440, list: (count) => 472 * rows(count, 2) },
  'block three': { scrolling: 320, list: (count) => 346 * rows(count, 3) },
  'block one': { scrolling: 404, list: (count) => 450 * count },
  list: { scrolling: -Infinity, list: (count) => 312 * count },
}

const formFields: Record<string, number> = {
  pictures: 272,
  singlelinetext: 96,
  selector: 96,
  identity: 96,
  timer: 96,
  city: 96,
  datepicker: 96,
  datetime: 96,
  multilinetext: 208,
  timerange: 284,
  daterange: 284,
  datetimerange: 284,
}

const formField = ({ id, data }: Record<string, unknown>) =>
  id === 'radios' || id === 'checkboxes'
    ? 96 + 108 * (Array.isArray(data) ? data.length : 0)
    : (formFields[String(id)] ?? 0)

const groupGoods =
  (row: number): Height =>
  (block) => {
    const { items, text } = block
    if (!items.length) return 0
    const type = text('params', 'listtype')
    const cards = type === 'scroll' ? 0 : type === 'list' ? 252 * items.length : row * rows(items.length, 2)
    return cards + margins(block)
  }

const cubeColumns: Record<string, number> = { cell_two: 2, cell_three: 3 }

/** These blocks have no height while the product isn't for sale: `blockHeight` measures them. */
type SaleKind = 'detail_sale' | 'detail_spec'

/**
 * Estimated heights, in rpx, by kind of block; 0 for one that takes no space in the body of the page. They only decide
 * how many blocks are shown at a time.
 */
const blockHeights: Record<Exclude<BlockKind, SaleKind>, Height> = {
  advs: 0,
  customer: 0,
  danmu: 0,
  detail_navbar: 0,
  diymenu: 0,
  gotop: 0,
  groupsgoods: 0,
  layer: 0,
  notice_modules: 0,
  richtext: 122,
  member: 280,
  distributor: 516,
  detail_swipe: 750,
  detail_info: 200,
  detail_pullup: 80,
  fixedsearch: 92,
  topmenu: 88,
  followbar: 96,
  liver: 120,
  credit: 494,
  notice: 66,
  banner: ({ style }) => (style('imgheight') > 0 ? style('imgheight') : 284),
  title: ({ style }) => 80 + 2 * style('paddingtop'),
  search: ({ style }) => 60 + 2 * style('paddingtop'),
  line: ({ style }) => style('height') + 2 * style('padding'),
  blank: ({ style }) => style('height'),
  menu: ({ items, style }) => (style('pagenum') === 2 ? 346 : 173) + (items.length > style('rownum') ? 30 : 0),
  menu2: ({ style }) => 80 + style('margintop'),
  picture({ items, style }) {
    const width = 750 - 2 * style('paddingleft')
    const heights = items.map(({ imgheight }) => Math.min((Number(imgheight) * width) / 750 || 0, 423))
    return heights.reduce((sum, height) => sum + height + 2 * style('paddingtop'), 0)
  },
  pictures: ({ style }) => 292 + 2 * style('paddingtop'),
  goods(block) {
    const look = goodsRows[block.text('params', 'liststyle') || block.text('style', 'liststyle')]
    if (!look) return 0
    const isScrolling = block.param('goodsscroll') === 1
    return Math.max(0, (isScrolling ? look.scrolling : look.list(block.items.length)) + margins(block))
  },
  listmenu: ({ items }) => 96 * items.length,
  icongroup: ({ items, param }) => 170 * rows(items.length, param('rownum')),
  bindmobile: (block) => 102 + margins(block),
  logout: (block) => 80 + margins(block),
  video: ({ text }) => ({ 0: 394, 1: 526, 2: 702 })[text('style', 'ratio')] ?? 0,
  commission_sharecode: (block) => 96 + margins(block),
  blockgroup: ({ items, param }) => 232 * rows(items.length, param('rownum')),
  detail_comment: ({ items }) => Math.max(192, 180 * items.length + 60),
  merchgroup: (block) => block.items.length * (364 + block.style('betweenmargin')) + margins(block),
  coupon: ({ items, param }) => (items.length ? 224 * rows(items.length, param('num_row')) + 26 : 0),
  tabbar: ({ items, style }) => 88 * (style('showtype') === 1 ? 1 : Math.min(rows(items.length, 4), 2)),
  diyform: ({ items }) => items.reduce((sum, field) => sum + formField(field), 0),
  hot_area(block) {
    const { style } = block
    if (!(style('imgheight') > 0)) return 0
    return ((750 - 2 * style('marginleft')) * style('imgheight')) / style('imgwidth') + margins(block)
  },
  cube({ style, param, text }) {
    const columns = cubeColumns[text('params', 'cubestyle')]
    if (!columns) return 750
    const cell = (750 - 2 * style('marginleft') - style('margininside') * (columns - 1)) / columns
    return Math.trunc((param('imgheight') * cell) / param('imgwidth'))
  },
  presell(block) {
    const type = block.text('style', 'listtype')
    if (type === 'block three') return 152 + margins(block) + 448 * rows(block.items.length, 3)
    return type === 'list' ? 312 * block.items.length + margins(block) : 0
  },
  merchshopentrance: (block) => 128 + margins(block),
  merchantInfo: ({ param }) => (param('styletype') === 1 ? 372 : 432),
  seckill(block) {
    if (!block.items.length) return 0
    const isScrolling = block.text('style', 'listtype') === 'scroll'
    return (isScrolling ? 474 : 80 + 272 * block.items.length) + margins(block)
  },
  groups: groupGoods(596),
  groupsRebate: groupGoods(598),
  groupsFission: (block) => (block.items.length ? 252 * block.items.length + margins(block) : 0),
  chainswitch: (block) => 70 + margins(block),
  chainlist: (block) => block.items.length * (126 + block.style('betweenmargin')) + margins(block),
  detail_chainInfo: (block) => 60 + margins(block),
  article(block) {
    const count = block.items.length
    if (block.text('style', 'listtype') === '0') return 130 * count + margins(block)
    return 230 * (count % 2 ? (count + 1) / 2 : count) + margins(block)
  },
}

const heights: Record<string, Height | undefined> = blockHeights

/** Kinds that designs may contain, but the app doesn't draw. */
const undrawn = new Set(
  (
    'picturew diymod wxcard verify commission_block detail_tab detail_shop detail_buyshow detail_store detail_package ' +
    'detail_seckill audio seckillgroup seckill_times seckill_rooms seckill_advs seckill_list exchange_banner ' +
    'exchange_input exchange_rule flowmain'
  ).split(' '),
)

/** The parts of `pageInfo` that the estimates read. */
export type LoadedEntries = Record<string, { data?: unknown; params?: unknown } | undefined>

const isOffSale = (pageInfo: LoadedEntries) => {
  const params = pageInfo.detail_sale?.params as Record<string, unknown> | undefined
  if (!params) return false
  return !Object.keys(params).length || Boolean(params.buy_button_status && !params.isBargain)
}

const measure = (block: DecorateComponent, pageInfo: LoadedEntries): Measured => {
  const groups = {
    style: (block.style ?? {}) as Record<string, unknown>,
    params: (block.params ?? {}) as Record<string, unknown>,
  }
  // Some modules load the entries of one block, others those of all blocks of their kind.
  const items = pageInfo[block._comIndex_]?.data ?? pageInfo[block.id]?.data ?? block.data
  return {
    style: (name) => Number(groups.style[name]) || 0,
    param: (name) => Number(groups.params[name]),
    text: (group, name) => String(groups[group][name] ?? ''),
    items: Array.isArray(items) ? items : Object.values(items ?? {}),
  }
}

/** Returns the estimated height of a block in rpx. */
export const blockHeight = (block: DecorateComponent, pageInfo: LoadedEntries): number => {
  const id: string = block.id
  if (undrawn.has(id)) return 0
  if (id === 'detail_sale' || id === 'detail_spec') {
    if (isOffSale(pageInfo)) return 0
    const measured = measure(block, pageInfo)
    return id === 'detail_sale' ? 70 * measured.items.length : 70 + margins(measured)
  }
  const height = heights[id]
  if (height === undefined) {
    console.error(`请完善组件：${id}`)
    return 0
  }
  const estimate = typeof height === 'number' ? height : height(measure(block, pageInfo))
  // NaN would make the sum useless, and all blocks below would show at once.
  return Number.isFinite(estimate) ? estimate : 0
}
