import type { DecorateComponent, DecoratePage, PageInfo, PageType } from '@/api/records/design/types'
import { media } from '@/mall/media'
import { defaultDiymenu } from './designs/diymenu'

/** Error codes of pages that the shopper may not see: a guest has to log in, a member lacks the permission. */
export const refusal = { needsLogin: 321000, noPermission: 321001 }

const refusalTips: Partial<Record<number, string>> = {
  [refusal.needsLogin]: '需要登录后浏览',
  [refusal.noPermission]: '暂无浏览权限，请联系商城管理员',
}

export const isRefusal = (error: number) => error in refusalTips

/** The block that replaces a page that the shopper may not see. */
export const refusalNotice = (error: number, tip = refusalTips[error] ?? ''): DecorateComponent<'notice_modules'> => ({
  id: 'notice_modules',
  _comIndex_: 'notice_modules_refused',
  imgName: 'have_no_browse_perm.png',
  tip,
})

type Place = Pick<DecorateComponent, 'istop' | 'isbottom' | 'isfixed'>

/** Kinds of blocks that don't scroll with the page: above the body, below it or floating over it. */
const places: Partial<Record<string, Place>> = {
  topmenu: { istop: 1 },
  fixedsearch: { istop: 2 },
  followbar: { istop: 3 },
  detail_navbar: { isbottom: 1 },
  diymenu: { isbottom: 1 },
  advs: { isfixed: 1 },
  danmu: { isfixed: 1 },
  gotop: { isfixed: 1 },
  layer: { isfixed: 1 },
}

/** Kinds that stay hidden until their module shows them. */
const hiddenAtFirst: string[] = ['danmu', 'gotop']

const pictureFields = ['imgurl', 'thumb', 'img_url']

const completeEntry = (entry: Record<string, unknown>) => {
  for (const field of pictureFields) {
    const path = entry[field]
    if (path && typeof path === 'string') entry[field] = media(path)
  }
  if (entry.child && !Array.isArray(entry.child)) entry.child = Object.values(entry.child)
}

const complete = (block: DecorateComponent) => {
  if (hiddenAtFirst.includes(block.id)) block.show = false
  if (Array.isArray(block.data)) for (const entry of block.data) completeEntry(entry)
  // The back end leaves out what is empty.
  const { params = {}, style = {}, data = [] } = block
  return Object.assign(block, { params, style, data }, places[block.type ?? ''])
}

/**
 * Returns the blocks of a design in the order of the screen. The blocks are changed in place: what they lack is added,
 * also where they stand, and their key, which is made from `time`.
 */
export const createPageList = (
  model: DecoratePage | undefined,
  pageType?: PageType,
  time = Date.now(),
): DecorateComponent[] => {
  if (!model) return []
  const error = Number(model.error)
  if (isRefusal(error)) return [refusalNotice(error)]
  const blocks = Object.entries(model.page?.content ?? {}).map(([position, block]) => {
    block._comIndex_ ||= ['_com_idx_', pageType ?? 'tab', block.id, position, time].join('_')
    return block
  })
  if (!blocks.some(({ type }) => type === 'diymenu')) blocks.push(defaultDiymenu())
  return blocks.map(complete)
}

/** Adds up the heights, in rpx, of the blocks that are not hidden. */
const heightOf = (heights: Partial<Record<string, number>>) => (blocks: DecorateComponent[], pageInfo: PageInfo) =>
  blocks
    .filter(({ id, _comIndex_ }) => pageInfo[id]?.show !== false && pageInfo[_comIndex_]?.show !== false)
    .reduce((height, { id }) => height + (heights[id] ?? 0), 0)

export const setPageTopHeight = heightOf({ fixedsearch: 92, topmenu: 80, followbar: 96 })
export const setPageBottomHeight = heightOf({ detail_navbar: 96, diymenu: 100 })
