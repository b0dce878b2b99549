import { api, succeeded, type ApiResult } from '@/api'
import type { Answer } from '@/api/endpoint'
import type { Id, JsonText } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { media } from '@/mall/media'
import { config } from '@/static/settings'
import { store } from '@/store'
import { store as creditShop } from '@/store/creditShop'
import { store as groups, type TeamPoster } from '@/store/groups'
import { store as groupsFission } from '@/store/groupsFission'
import { store as groupsRebate } from '@/store/groupsRebate'
import { store as posterData } from '@/store/posterData'
import { readJson } from '@/util/objects'
import { staticImg } from '@/util/staticPicture'
import { articlePoster, groupsPoster, merchantPoster } from './builtIn'
import type { Fillings, PosterElement } from './elements'
import { goodsFillings } from './goodsFillings'

export type PosterType =
  | 'goods'
  | 'creditGoods'
  | 'group'
  | 'groupsRebate'
  | 'groupsFission'
  | 'merchant'
  | 'article'
  /** The shopper as distributor. */
  | 'commission'
  /** An invitation to open a merchant shop. */
  | 'join'
  /** The shop's own account, to follow. */
  | 'follow'

interface Poster {
  elements: PosterElement[]
  fillings?: Fillings
  /** The link in its QR code; without one, the design has a code of its own. */
  link?: string
  /** The title of the message that it is sent with, if its page has none. */
  title?: string
}

/** Posters take their content from the store. Only a product is passed in, as several product pages can be open. */
interface PosterKind {
  /** The link that "复制链接" copies, if it is known without a call. */
  link?(goods?: GoodsDetailInfo): string | undefined
  load(goods?: GoodsDetailInfo): Poster | Promise<Poster>
}

/** Returns the reply of a call; throws a message for the shopper if the mall refuses it. */
const replyOf = async <Reply>(call: Answer<ApiResult<Reply>>) => {
  const reply = await call
  if (!succeeded(reply)) throw reply.message || '海报获取错误'
  return reply
}

const read = (content?: JsonText) => {
  if (!content) throw '无可用海报'
  const elements = readJson<PosterElement[]>(content)
  if (!elements) throw '海报模板出错啦'
  return elements
}

const silent = { errorToast: false } as const
const goodsDesign = async () => read((await replyOf(api.decorateApi.getGoodPoster({}, silent))).data?.content)

const team = (read: () => Partial<TeamPoster>): PosterKind => ({
  link: () => read().invite_url,
  load() {
    const { title = '', thumb, groups_price, original_price } = read()
    return {
      title,
      elements: groupsPoster,
      fillings: {
        poster_bgimg: { imgurl: staticImg('activity/group/poster_bg.png') },
        poster_goodimg: { imgurl: thumb },
        poster_img: { imgurl: staticImg('activity/group/groups_label.png') },
        // Leaves room for the label at the beginning of the first line.
        poster_goodname: { content: `${' '.repeat(9)}${title}` },
        poster_price: { content: groups_price },
        poster_delprice: { content: original_price },
      },
    }
  },
})

/** The page that invites to open a merchant shop; with `power_id`, to help this shopper pay the fee for his own. */
export const joinPath = (power_id?: Id) => {
  const invitation = `/pagesMerchant/join/index/index?invite_code=${store.state.login.userInfo.id ?? ''}`
  return power_id ? `${invitation}&power_id=${power_id}` : invitation
}
export const joinLink = (power_id?: Id) => config.wap_url + joinPath(power_id)

export const posterKinds: Record<PosterType, PosterKind> = {
  goods: {
    link: (goods) => goods?.poster_url,
    load: async (goods) => ({ elements: await goodsDesign(), fillings: goods && goodsFillings(goods) }),
  },
  creditGoods: {
    link: () => creditShop.state.creditShop.creditPosterData.poster_url,
    async load() {
      const elements = await goodsDesign()
      const { thumb, title, price, original_price } = creditShop.state.creditShop.creditPosterData
      return {
        elements,
        fillings: {
          poster_goodimg: { imgurl: thumb },
          poster_goodname: { content: title },
          poster_price: { content: price, currency: '' },
          poster_sellprice: { content: price, currency: '' },
          poster_delprice: { content: original_price },
          poster_commission: { commission: '0' },
        },
      }
    },
  },
  group: team(() => groups.state.groups.groupPosterData),
  groupsRebate: team(() => groupsRebate.state.groupsRebate.groupPosterData),
  groupsFission: team(() => groupsFission.state.groupsFission.groupPosterData),
  merchant: {
    link: () => posterData.state.posterData.posterData.wap_url,
    load() {
      const { name, logo, background_image } = posterData.state.posterData.posterData
      return {
        elements: merchantPoster,
        fillings: {
          poster_bgimg: { imgurl: staticImg('merchant/poster_bg.png') },
          poster_img: { imgurl: background_image || staticImg('decorate/shop_top_bg.png') },
          poster_shoplogo: { imgurl: logo || staticImg('decorate/merchant_logo_default.png') },
          poster_shopname: { content: name },
        },
      }
    },
  },
  article: {
    link: () => posterData.state.posterData.posterData.poster_url,
    load() {
      const { thumb, title, digest } = posterData.state.posterData.posterData
      return {
        elements: articlePoster,
        fillings: {
          poster_img: { imgurl: thumb },
          poster_articletitle: { content: title },
          poster_articledigest: { content: digest },
        },
      }
    },
  },
  commission: {
    async load() {
      const [{ data }, { url, avatar }] = await Promise.all([
        replyOf(api.decorateApi.getCommissionPoster({}, silent)),
        replyOf(api.commissionApi.getQrcode({}, silent)),
      ])
      store.commit('setting/setAvatar', avatar)
      return { elements: read(data?.content), link: url }
    },
  },
  join: {
    link: () => joinLink(),
    load: async () => ({
      elements: read((await replyOf(api.merchantsApi.getCommissionPosterIndex({}, silent))).data),
    }),
  },
  follow: {
    async load() {
      const { data } = await replyOf(api.decorateApi.getFollowPoster({}, silent))
      return {
        elements: read(data?.content),
        fillings: { poster_qrcode: { imgurl: media(data.qr_code) }, poster_exptime: { content: data.deadline } },
      }
    },
  },
}
