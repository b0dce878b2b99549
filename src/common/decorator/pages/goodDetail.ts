import { api, succeeded } from '@/api'
import type { Id } from '@/api/records/common'
import { sessionStorage } from '@/shell'
import { store } from '@/store'
import { goodDetailPageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'
import { decorator } from '../instance'
import { parametersOf } from '../parameters'
import type { DecorateComponent } from '../types'

const withoutPictures = (block: DecorateComponent<'detail_swipe'>) => ({
  ...block,
  params: { ...block.params, video: '', video_thumb: '' },
  data: [],
})

/** The detail of one goods. */
export class GoodDetailPage extends PageMixin<ReturnType<typeof goodDetailPageState>> {
  constructor() {
    super({ store: 'goodDetailPage', pageType: 11, routes: ['/pagesGoods/detail/index'] }, goodDetailPageState())
  }

  override onUnload() {
    this.setData({ detailInfo: {}, showSkeleten: true })
    this.clearForms()
  }

  /** The page has a bar of its own in place of the menu, and never shows the designer's sample pictures. */
  override setPageList(list: DecorateComponent[]) {
    const blocks = list.filter(({ id }) => id !== 'diymenu')
    super.setPageList(blocks.map((block) => (block.id === 'detail_swipe' ? withoutPictures(block) : block)))
  }

  /** Reads the address of the page, and keeps the inviter that it names. */
  getUrlParams({ query }: { path: string; query: Record<string, unknown> }) {
    const { goods_id = '', liverId = '', inviter_id, i_id, iid } = parametersOf(query)
    const inviter = String(inviter_id || i_id || iid || '')
    // It travels in a header, which takes no other characters.
    if (/^[\x21-\x7e]+$/.test(inviter)) sessionStorage.setItem('inviter-id', inviter)
    return { goods_id: String(goods_id), liverId: String(liverId) }
  }

  /** Loads the goods of the page for the member at hand. */
  async getDetail(goodsId: Id, room_id?: Id) {
    if (store.state.login.isLogin) {
      await decorator
        .getPage('vipCenter')
        .getUserInfo()
        .catch(() => undefined)
    }
    const reply = await this.getGoodDetail({ goodId: goodsId, room_id }).catch(() => undefined)
    return reply && !succeeded(reply) ? Promise.reject(reply) : reply
  }

  /** Loads a goods; without an id there is none. */
  async getGoodDetail({ goodId, ...terms }: { goodId: Id; team_id?: Id; room_id?: Id }) {
    if (!goodId) throw new Error('The goods have no id')
    const reply = await api.goodApi.goodDetail({ id: Number(goodId), ...terms }, { cache: 2000 })
    if (succeeded(reply)) this.setData({ detailInfo: { ...this.data.detailInfo, ...reply }, showSkeleten: false })
    return reply
  }
}

export const goodDetail = new GoodDetailPage()
