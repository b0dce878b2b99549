import { successOf } from '@/api'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { codePicture, type Palette } from '@/shell'
import { store } from '@/store'
import type { Fillings, PosterElement } from './elements'
import { posterKinds, type PosterType } from './kinds'
import { painterJSON } from './painterJSON'

export type { PosterType } from './kinds'

/** The content that every design may use: the shop and the shopper. */
const commonFillings = (): Fillings => {
  const { logo, name } = store.state.setting.systemSetting.basic ?? {}
  const { avatar, nickname } = store.state.login.userInfo
  const { avatar: distributor } = store.state.setting
  return {
    poster_shoplogo: { imgurl: logo },
    poster_shopname: { content: name },
    poster_avatar: { imgurl: distributor || avatar },
    poster_nickname: { content: nickname ?? '' },
  }
}

/** Loads the member, if a page shows its poster before that has happened. */
const loadMember = async () => {
  const { isLogin, userInfo } = store.state.login
  if (isLogin && userInfo.nickname === undefined) await successOf(store.dispatch('member/getBasicInfo'))
}

const fill = (element: PosterElement, fillings: Fillings): PosterElement => ({
  ...element,
  params: { ...element.params, ...fillings[element.id] },
})

/** The link that "复制链接" copies; undefined for a distributor, whose link only comes with his poster. */
export const posterLink = (type: PosterType, goods?: GoodsDetailInfo) => posterKinds[type].link?.(goods)

/** The elements of a poster with their content, and the link in its QR code. */
const getPoster = async (type: PosterType, goods?: GoodsDetailInfo) => {
  const [poster] = await Promise.all([posterKinds[type].load(goods), loadMember()])
  const { elements, fillings, title, link = posterLink(type, goods) } = poster
  const code: Fillings = link ? { poster_qrcode: { imgurl: await codePicture(link) } } : {}
  const all = { ...commonFillings(), ...fillings, ...code }
  return { elements: elements.map((element) => fill(element, all)), link, title }
}

/** Returns a poster ready to be painted; rejects with a message for the shopper. */
export const buildPoster = async (
  type: PosterType,
  goods?: GoodsDetailInfo,
): Promise<{ palette: Palette; link?: string; title?: string }> => {
  const { elements, ...about } = await getPoster(type, goods)
  return { palette: painterJSON(elements), ...about }
}
