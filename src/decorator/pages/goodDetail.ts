import { api, succeeded, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import { designedPage, type DecorateComponent, type PageInfo, type PageSettings } from '@/api/records/design/types'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { chosenStore } from '@/api/request/chosenStore'
import { getActivityName } from '@/common/activity'
import { storeInviter } from '@/common/inviter'
import { isChainShop } from '@/mall'
import { showToast } from '@/shell'
import { store } from '@/store'
import { goodDetailPageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'
import { decorator } from '../instance'
import { parametersOf } from '../parameters'

/** What turns a product into the data of its blocks. Loaded with the first product, not when the app starts. */
const loadTools = () => import('@/decorator/goodsDetail/goodDetail')

const withoutPictures = (block: DecorateComponent<'detail_swipe'>) => ({
  ...block,
  params: { ...block.params, video: '', video_thumb: '' },
  data: [],
})

/** Returns the product's id from `wxref`, in which the chat app names the page that the shopper came from. */
const goodsInReference = (reference: unknown) => {
  const text = String(reference ?? '')
  if (text.indexOf('?goods_id=') < 1) return ''
  return /goods_id=(\d+)/.exec(text)?.[1] ?? ''
}

/**
 * Returns the id of the inviter in a link that was shared from a live room: an empty text if nobody invited, undefined
 * if the link says nothing about it or can't be read.
 */
const inviterOfShare = (parameters: unknown): string | undefined => {
  if (!parameters) return undefined
  try {
    return String(JSON.parse(decodeURIComponent(String(parameters))).inviter_id ?? '')
  } catch {
    return undefined
  }
}

const firstComments = (goods_id: Id) => successOf(api.goodApi.getComments({ goods_id }))

interface GoodsRequest {
  goodId: Id
  /** The team that the shopper joins. */
  team_id?: Id
  /** The live room that the shopper came from. */
  room_id?: Id
}

/** Milliseconds for which a reply is cached, so that all calls of a visit share it. */
const visitTime = 2000
const storedReply = 302

/** Holds the product requested last. An open product page keeps a copy of its own when another one opens. */
class GoodDetailPage extends PageMixin<ReturnType<typeof goodDetailPageState>> {
  /** The designs shown so far, by the activity of their products. */
  private readonly designs = new Map<string, { list: DecorateComponent[]; settings: PageSettings }>()
  private wanted = ''
  /** A newer reply about the product that is shown came while another one was wanted. */
  private isOutdated = false

  constructor() {
    super(
      { store: 'goodDetailPage', pageType: designedPage.goods, routes: ['/pagesGoods/detail/index'] },
      goodDetailPageState(),
    )
  }

  override onUnload(_navigation?: unknown, to?: { path: string }) {
    this.clearForms()
    // If the shopper goes on to another product, that one is loaded here by now.
    if (to?.path !== this._config.routes[0]) this.setData({ detailInfo: null, goodId: '', showSkeleten: true })
  }

  /** Leaves out the bottom menu, as the page has a bar of its own, and the design's sample pictures. */
  override setPageList(list: DecorateComponent[]) {
    const blocks = list
      .filter(({ id }) => id !== 'diymenu')
      .map((block) => (block.id === 'detail_swipe' ? withoutPictures(block) : block))
    const { designedFor, pageSettings } = this.data
    if (blocks.length) this.designs.set(designedFor, { list: blocks, settings: pageSettings })
    super.setPageList(blocks)
  }

  override setPageSettings(settings: PageSettings) {
    const design = this.designs.get(this.data.designedFor)
    if (design) design.settings = settings
    super.setPageSettings(settings)
  }

  /** Reads the product's id from the address of the page, and remembers the inviter named there. */
  getUrlParams({ query }: { path: string; query: Record<string, unknown> }) {
    const { goods_id = goodsInReference(query.wxref), liverId = '', inviter_id, i_id, iid } = parametersOf(query)
    const inviter = inviter_id || i_id || iid || inviterOfShare(query.custom_params)
    if (inviter !== undefined) storeInviter(String(inviter))
    return { goods_id: String(goods_id), liverId: String(liverId) }
  }

  /**
   * Loads the page's product. Rejects with the reply if the back end refuses, returns undefined if the request fails.
   */
  async getDetail(goodId: Id, room_id?: Id) {
    if (store.state.login.isLogin) this.showLevel().catch(() => undefined)
    const reply = await this.getGoodDetail({ goodId, room_id }).catch(() => undefined)
    return reply && !succeeded(reply) ? Promise.reject(reply) : reply
  }

  /** Loads a product. Throws without an id, and in a chain of stores until the shopper has chosen one. */
  async getGoodDetail({ goodId, ...terms }: GoodsRequest) {
    if (!goodId) throw new Error('The goods have no id')
    if (isChainShop() && !chosenStore()) throw new Error('No store is chosen')
    const id = String(goodId)
    this.wanted = id
    const comments = firstComments(goodId)
    const [reply, { blocksOf }] = await Promise.all([
      api.goodApi.goodDetail({ id: Number(goodId), ...terms }, { cache: visitTime }),
      loadTools(),
    ])
    if (!succeeded(reply)) {
      if (!reply.message) showToast('请求错误')
      return reply
    }
    const isHeld = this.data.goodId === id
    if (isHeld && !this.isOutdated && reply.StatusCode === storedReply) return reply
    // The shopper may have opened another product meanwhile.
    if (this.wanted !== id) {
      this.isOutdated ||= isHeld
      return reply
    }
    this.show(id, reply, blocksOf(reply))
    void this.showComments(id, comments)
    return reply
  }

  /** Loads the comments again after a failure. */
  retryComments() {
    const { goodId } = this.data
    void this.setPageInfo({ detail_comment: { params: { isLost: false } } })
    return this.showComments(goodId, firstComments(goodId))
  }

  private async showComments(id: string, comments: ReturnType<typeof firstComments>) {
    const [reply, { commentsOf }] = await Promise.all([comments, loadTools()])
    if (this.wanted === id) void this.setPageInfo({ detail_comment: commentsOf(reply) })
  }

  private show(goodId: string, info: GoodsDetailInfo, blocks: PageInfo) {
    const { data } = this
    const activity = getActivityName(info.activity)
    this.changeDesign(activity)
    const { detail_navbar, detail_comment } = data.pageInfo
    // Replaced, not merged: nothing of the previous product may remain.
    Object.assign(data.pageInfo, blocks)
    if (data.goodId !== goodId && detail_comment) detail_comment.data = []
    this.setData({ detailInfo: info, goodId, showSkeleten: false })
    this.isOutdated = false
    void this.setPageInfo({
      detail_navbar: { params: { badge: detail_navbar?.params?.badge ?? 0 } },
      detail_comment: { params: { isActiveGood: Boolean(activity) } },
    })
    if (isChainShop()) void store.dispatch('chainShop/getChainInfo', info.data.goods.sub_shop_id)
  }

  /** Changes to the design for this activity. The page is empty if that design is still being loaded. */
  private changeDesign(activity: typeof this.data.designedFor) {
    if (activity === this.data.designedFor) return
    this.setData({ designedFor: activity })
    const { list, settings } = this.designs.get(activity) ?? { list: [], settings: {} }
    super.setPageList(list)
    super.setPageSettings(settings)
  }

  /** Loads the name of the member's level, for which the product does not wait. */
  private async showLevel() {
    await decorator
      .getPage('vipCenter')
      .getUserInfo()
      .catch(() => undefined)
    const { levelName } = await loadTools()
    if (this.data.pageInfo.detail_info) void this.setPageInfo({ detail_info: { params: { level_name: levelName() } } })
  }
}

export const goodDetail = new GoodDetailPage()
