import { successOf } from '@/api'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { codePicture, type Palette } from '@/shell'
import { store } from '@/store'
import type { Fillings, PosterElement } from './elements'
import { posterKinds, type PosterType } from './kinds'
import { painterJSON } from './painterJSON'

export { joinLink, type PosterType } from './kinds'

/** The shop and the shopper, whom every design may name. */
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

/** A page may show its poster before the app has heard who the member is. */
const loadMember = async () => {
  const { isLogin, userInfo } = store.state.login
  if (isLogin && userInfo.nickname === undefined) await successOf(store.dispatch('member/getBasicInfo'))
}

const fill = (element: PosterElement, fillings: Fillings): PosterElement => ({
  ...element,
  params: { ...element.params, ...fillings[element.id] },
})

/** What "复制链接" copies; a distributor's link is only known with his poster. */
export const posterLink = (type: PosterType, goods?: GoodsDetailInfo) => posterKinds[type].link?.(goods)

/** The elements of a poster with what it shows, and the link to which its code leads. */
const getPoster = async (type: PosterType, goods?: GoodsDetailInfo) => {
  const [poster] = await Promise.all([posterKinds[type].load(goods), loadMember()])
  const { elements, fillings, title, link = posterLink(type, goods) } = poster
  const code: Fillings = link ? { poster_qrcode: { imgurl: await codePicture(link) } } : {}
  const all = { ...commonFillings(), ...fillings, ...code }
  return { elements: elements.map((element) => fill(element, all)), link, title }
}

/** A poster to paint; rejects with a text that the shopper may read. */
export const buildPoster = async (
  type: PosterType,
  goods?: GoodsDetailInfo,
): Promise<{ palette: Palette; link?: string; title?: string }> => {
  const { elements, ...about } = await getPoster(type, goods)
  return { palette: painterJSON(elements), ...about }
}
