import { api, succeeded, type ApiResult } from '@/api'
import type { Answer } from '@/api/endpoint'
import type { JsonText, MediaPath, Money } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import { media } from '@/common/util/media'
import { readJson } from '@/common/util/objects'
import { staticImg } from '@/common/util/staticPicture'
import { config } from '@/static/settings'
import { store } from '@/store'
import { articlePoster, groupsPoster, merchantPoster } from './builtIn'
import type { Fillings, PosterElement } from './elements'
import { goodsFillings } from './goodsFillings'

interface TeamSubject {
  title: string
  thumb: MediaPath
  groups_price: Money
  original_price: Money
  /** Leads friends into the team. */
  invite_url: string
}

/** What each kind of poster is about. */
export interface PosterSubjects {
  goods: GoodsDetailInfo
  creditGoods: Record<'thumb' | 'title' | 'price' | 'original_price' | 'poster_url', string>
  group: TeamSubject
  groupsRebate: TeamSubject
  groupsFission: TeamSubject
  merchant: { name: string; logo: MediaPath; background_image: MediaPath; wap_url: string }
  article: Record<'thumb' | 'title' | 'digest' | 'poster_url', string>
  /** The shopper as distributor. */
  commission: undefined
  /** An invitation to open a merchant shop. */
  join: undefined
  /** The shop's own account, to follow. */
  follow: undefined
}
export type PosterType = keyof PosterSubjects

export interface Poster {
  elements: PosterElement[]
  fillings?: Fillings
  /** What its code leads to; without one the design shows a code of its own. */
  link?: string
}

interface PosterKind<Subject> {
  /** What "复制链接" copies, where it is known without a call. */
  link?(subject: Subject): string
  load(subject: Subject): Poster | Promise<Poster>
}

/** The reply of a call that the poster needs; rejects with what the shopper is to read. */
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

const team: PosterKind<TeamSubject> = {
  link: ({ invite_url }) => invite_url,
  load: ({ title, thumb, groups_price, original_price }) => ({
    elements: groupsPoster(Number.parseFloat(original_price) > 0),
    fillings: {
      poster_bgimg: { imgurl: staticImg('activity/group/poster_bg.png') },
      poster_goodimg: { imgurl: thumb },
      poster_img: { imgurl: staticImg('activity/group/groups_label.png') },
      // The label stands in the first line.
      poster_goodname: { content: `${' '.repeat(9)}${title}` },
      poster_price: { content: groups_price },
      poster_delprice: { content: original_price },
    },
  }),
}

const shorten = (text: string, length = 40) => (text.length > length ? `${text.slice(0, length)}...` : text)

export const posterKinds: { [Type in PosterType]: PosterKind<PosterSubjects[Type]> } = {
  goods: {
    link: ({ poster_url }) => poster_url,
    load: async (info) => ({ elements: await goodsDesign(), fillings: goodsFillings(info) }),
  },
  creditGoods: {
    link: ({ poster_url }) => poster_url,
    load: async ({ thumb, title, price, original_price }) => ({
      elements: await goodsDesign(),
      fillings: {
        poster_goodimg: { imgurl: thumb },
        poster_goodname: { content: title },
        // Points and money in words.
        poster_price: { content: price, currency: '' },
        poster_sellprice: { content: price, currency: '' },
        poster_delprice: { content: original_price },
        poster_commission: { commission: '0' },
      },
    }),
  },
  group: team,
  groupsRebate: team,
  groupsFission: team,
  merchant: {
    link: ({ wap_url }) => wap_url,
    load: ({ name, logo, background_image }) => ({
      elements: merchantPoster,
      fillings: {
        poster_bgimg: { imgurl: staticImg('merchant/poster_bg.png') },
        poster_img: { imgurl: background_image || staticImg('decorate/shop_top_bg.png') },
        poster_shoplogo: { imgurl: logo || staticImg('decorate/merchant_logo_default.png') },
        poster_shopname: { content: name },
      },
    }),
  },
  article: {
    link: ({ poster_url }) => poster_url,
    load: ({ thumb, title, digest }) => ({
      elements: articlePoster,
      fillings: {
        poster_img: { imgurl: thumb },
        poster_articletitle: { content: shorten(title) },
        poster_articledigest: { content: shorten(digest) },
      },
    }),
  },
  commission: {
    async load() {
      const [{ data }, { url, avatar }] = await Promise.all([
        replyOf(api.decorateApi.getCommissionPoster({}, silent)),
        replyOf(api.commissionApi.getQrcode({}, silent)),
      ])
      return { elements: read(data?.content), fillings: { poster_avatar: { imgurl: avatar } }, link: url }
    },
  },
  join: {
    link: () => `${config.wap_url}/pagesMerchant/join/index/index?invite_code=${store.state.login.userInfo.id ?? ''}`,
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
