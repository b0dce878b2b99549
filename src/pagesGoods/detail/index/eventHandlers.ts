import { api } from '@/api'
import type { Id, Numeric } from '@/api/records/common'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { DetailNavbarAction } from '@/api/records/design/goodsDetail'
import type { BlockEvent, PageInfo } from '@/api/records/design/types'
import type { GoodsDetailInfo } from '@/api/records/goods'
import type { switchOf } from '@/common/switch'
import type { BlockEvents, PageEvents } from '@/components/decorate/templates-shim/blockEvents'
import type { PickerMode } from '@/components/goods/picker/events'
import { decorator } from '@/decorator'
import { isMultiMerchant } from '@/mall'
import { isAdmitted } from '@/mall/admission'
import { media } from '@/mall/media'
import { positionOrEmpty } from '@/mall/place'
import { openLink, openPage } from '@/router/open'
import type { PagePath } from '@/routes/address'
import { hideToast, previewPictures, showLoading, showToast } from '@/shell'
import { store } from '@/store'
import type { DetailSheet } from '../components/DetailSheets.vue'

/** What the handlers use of the page. */
export interface DetailHost {
  pageInfo: PageInfo
  /** Whether the product is a favourite. */
  star: ReturnType<typeof switchOf>
  /** Patches the blocks of the page. */
  change(patch: PageInfo): void
  refresh(): unknown
  openSheet(sheet: DetailSheet): void
  openPicker(mode: PickerMode, activeName?: DetailNavbarAction['activeName']): void
  sell(action: DetailNavbarAction): unknown
  buyOther(goods: DecorateGoodsItem): unknown
  showPoints(place: { longitude: Numeric; latitude: Numeric }): unknown
}

type Answers = {
  [Target in keyof PageEvents | 'detail_navbar/clickItem']?: (
    page: DetailHost,
    data: BlockEvents[Target],
    info: GoodsDetailInfo,
  ) => unknown
}

type BarAnswer = (page: DetailHost, action: DetailNavbarAction, info: GoodsDetailInfo) => unknown

const openTeam =
  (path: PagePath) =>
  (_page: DetailHost, { item }: { item: { id: Id } }) =>
    openPage(path, { team_id: item.id })

const changeFavor: BarAnswer = async (page, _action, { data }) => {
  const isWanted = !Number(page.pageInfo.detail_navbar?.params?.favor)
  // It may still say that the product was added.
  if (!isWanted) hideToast()
  const isStarred = await page.star.turn(isWanted, (isOn) =>
    api.goodApi.changeFavor({ goods_id: data.goods.id, is_add: isOn ? 1 : 0 }),
  )
  if (isStarred) showToast('收藏成功')
}

const openCustomLink = async ({ url, wxappid }: DetailNavbarAction) => {
  if (url !== 'wx_service') return openLink(url, wxappid)
  if (!store.state.shopWxCode) await store.dispatch('getWxCode')
  if (store.state.shopWxCode) store.commit('changeWxCode', { status: true })
}

/** The buttons of the bar at the foot of the page. "shop" and "customer" are handled for all pages in one place. */
const barAnswers: Partial<Record<DetailNavbarAction['btn'], BarAnswer>> = {
  like: changeFavor,
  tocart: () => openPage('/pagesCart/index'),
  custom: (_page, action) => openCustomLink(action),
  add: (page, action) => page.sell(action),
  buy: (page, action) => page.sell(action),
  bargaining: (page, action) => page.sell(action),
}

const openSaleRow: Answers['detail_sale/clickItem'] = async (page, { type }, { data: { sub_shop_info } }) => {
  if (type === 'samecity') {
    return openPage('/pagesOrder/deliveryArea', isMultiMerchant() ? { sub_shop_id: sub_shop_info?.id } : {})
  }
  if (type !== 'verify') return (type !== 'coupon' || (await isAdmitted())) && page.openSheet(type)
  // Locating the phone may take a while. If it fails, the points are listed without their distances.
  showLoading()
  await page.showPoints(await positionOrEmpty())
}

/** How the page of a product handles the events of its blocks, by their `target`. */
const answers: Answers = {
  'detail_comment/checkMore'(_page, { total }, { data }) {
    if (total) openPage('/pagesGoods/detail/allComments', { goods_id: data.goods.id })
  },
  'detail_comment/previewImage': (_page, { urls, index }) => previewPictures(media(urls), index),
  'detail_comment/retry': () => decorator.getPage('goodDetail').retryComments(),
  'detail_info/clickShare': async (page) => (await isAdmitted('share')) && page.openSheet('share'),
  'detail_info/refresh'(page, ended) {
    if (ended === 'frontStop') page.change({ detail_navbar: { params: { is_buy_disable: true } } })
    else page.refresh()
  },
  'detail_info/viewReward': (page) => page.openSheet('reward'),
  'detail_navbar/clickItem': (page, action, info) => barAnswers[action.btn]?.(page, action, info),
  'detail_sale/clickItem': openSaleRow,
  'detail_sale/clickGroups': (page) => page.openSheet('teams'),
  'detail_sale/clickGroupsItem': openTeam('/pagesGoods/groups/detail'),
  'detail_sale/clickGroupsRebateItem': openTeam('/pagesGoods/groupsRebate/detail'),
  'detail_sale/clickGroupsFissionItem': openTeam('/pagesGoods/groupsFission/detail'),
  async 'detail_spec/clickItem'(page, { params }) {
    if (await isAdmitted('cart', 'buy'))
      page.openPicker(params.activeName ? 'buy' : 'spec', params.activeName || undefined)
  },
  'detail_swipe/clickImg': (_page, { items, index }) => previewPictures(items, index),
  'goods/clickBuyBtn': (page, { value }) => page.buyOther(value),
}

type Answer = { answer(page: DetailHost, data: unknown, info: GoodsDetailInfo): unknown }['answer']

/** Handles an event of a block. Events that `answers` doesn't name have been handled before they get here. */
export const eventHandler = async (page: DetailHost, info: GoodsDetailInfo, { target, data }: BlockEvent) => {
  const answer = (answers as Partial<Record<string, Answer>>)[target]
  try {
    await answer?.(page, data, info)
  } catch (failure) {
    // A call without an answer rejects with something else, and the page frame has told the shopper.
    if (failure instanceof Error) console.error(`The event ${target} could not be answered`, failure)
  }
}
