import { api, successOf } from '@/api'
import type { GoodsDetail, GoodsDetailInfo } from '@/api/records/goods'
import { isOn } from '@/common/isOn'
import { createQueryParams, media } from '@/common/util'
import { paint, type ChatShare, type TimelineShare } from '@/shell'
import { store } from '@/store'
import { shareCard } from './shareCard'

/** Of the drawn card. */
const pixels = 2000

/** The merchant may give a goods a title and a picture of its own for being shared. */
const own = ({ title, thumb, ext_field }: GoodsDetail) =>
  Number(ext_field.share_title_type)
    ? { title: ext_field.share_title ?? title, imageUrl: media(ext_field.share_wxapp_logo ?? thumb) }
    : { title, imageUrl: media(thumb) }

/** The operator's words and picture for every shared goods; nothing when there are none. */
const personalised = async (info: GoodsDetailInfo) => {
  if (!store.state.setting.pluginsPerms.individuationShare) return undefined
  const setting = (await successOf(api.individuationShareApi.getShare({}, { errorToast: false })))?.data
  if (!setting || !isOn(setting.share_status)) return undefined
  const { title } = info.data.goods
  try {
    return {
      title: Number(setting.share_title_type) === 2 ? setting.marketing_verbal_trick + title : title,
      imageUrl: await paint(shareCard(setting, info), pixels),
    }
  } catch (failure) {
    console.error('The share card could not be drawn', failure)
    return undefined
  }
}

/** What a friend gets who is sent a goods. */
export const chatShareOf = async (info: GoodsDetailInfo): Promise<ChatShare> => {
  const { goods } = info.data
  const query = createQueryParams({ goods_id: goods.id, inviter_id: store.state.login.userInfo.id })
  return {
    ...((await personalised(info)) ?? own(goods)),
    desc: goods.sub_title,
    path: `/pagesGoods/detail/index?${query}`,
  }
}

export const timelineShareOf = ({ data: { goods } }: GoodsDetailInfo, query: string): TimelineShare => ({
  title: goods.title,
  imageUrl: own(goods).imageUrl,
  query,
})
