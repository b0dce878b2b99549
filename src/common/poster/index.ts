import { codePicture, type Palette } from '@/shell'
import { store } from '@/store'
import type { Fillings, PosterElement } from './elements'
import { posterKinds, type PosterSubjects, type PosterType } from './kinds'
import { painterJSON } from './painterJSON'

export type { PosterSubjects, PosterType } from './kinds'

/** The shop and the shopper, whom every design may name. */
const commonFillings = (): Fillings => {
  const { logo, name } = store.state.setting.systemSetting.basic ?? {}
  const { avatar, nickname } = store.state.login.userInfo
  return {
    poster_shoplogo: { imgurl: logo },
    poster_shopname: { content: name },
    poster_avatar: { imgurl: avatar },
    poster_nickname: { content: nickname ?? '' },
  }
}

const fill = (element: PosterElement, fillings: Fillings): PosterElement => ({
  ...element,
  params: { ...element.params, ...fillings[element.id] },
})

/** What "复制链接" copies; a distributor's link is only known with his poster. */
export const posterLink = <Type extends PosterType>(type: Type, subject: PosterSubjects[Type]) =>
  posterKinds[type].link?.(subject)

/** A poster to paint, and the link to which its code leads; rejects with a text that the shopper may read. */
export const buildPoster = async <Type extends PosterType>(
  type: Type,
  subject: PosterSubjects[Type],
): Promise<{ palette: Palette; link?: string }> => {
  const { elements, fillings, link = posterLink(type, subject) } = await posterKinds[type].load(subject)
  const code: Fillings = link ? { poster_qrcode: { imgurl: await codePicture(link) } } : {}
  const all = { ...commonFillings(), ...fillings, ...code }
  return { palette: painterJSON(elements.map((element) => fill(element, all))), link }
}
