import type { ArticleDetail } from '@/api/records/article'
import type { Id, MediaPath } from '@/api/records/common'
import type { MerchantRecord } from '@/api/records/merchant'
import { shorten } from '@/util/display'
import { addModule, store as appStore } from '.'

type ShopPoster = Pick<MerchantRecord, 'id' | 'name' | 'logo' | 'background_image' | 'description' | 'wap_url'>
type ArticlePoster = Pick<ArticleDetail, 'id' | 'title' | 'digest' | 'poster_url'> & { thumb: MediaPath }

const state = () => ({
  /** The poster data of the merchant's shop or the article that the shopper shares. */
  posterData: {} as { id?: Id } & Partial<Omit<ShopPoster, 'id'> & Omit<ArticlePoster, 'id'>>,
})
type State = ReturnType<typeof state>

const posterData = {
  namespaced: true as const,
  state,
  mutations: {
    setPosterData(state: State, poster: ShopPoster | ArticlePoster) {
      state.posterData = { ...poster }
    },
  },
}

export const store = addModule(appStore, 'posterData', posterData)

/**
 * The poster data of a merchant's shop. Merchants may have set texts, a picture and a link of their own for sharing.
 */
export const posterOfShop = ({ share, ...merchant }: MerchantRecord): ShopPoster => {
  const { id, name, logo, background_image, description, wap_url } = merchant
  const own = (choice: string | undefined, text: string | undefined, usual: string) =>
    String(choice) === '2' ? (text ?? '') : usual
  return {
    id,
    background_image,
    name: own(share?.title_type, share?.title, name),
    logo: own(share?.logo_type, share?.logo, logo),
    description: own(share?.share_description_type, share?.share_description, description),
    wap_url: own(share?.link_type, share?.link, wap_url),
  }
}

export const posterOfArticle = ({ id, cover, title, digest, poster_url }: ArticleDetail): ArticlePoster => ({
  id,
  thumb: cover,
  title: shorten(title, 40, '...'),
  digest: shorten(digest, 40, '...'),
  poster_url,
})
