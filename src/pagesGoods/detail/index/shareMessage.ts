import type { GoodsDetail, GoodsDetailInfo } from '@/api/records/goods'
import { media } from '@/mall/media'
import { personalised } from '@/mall/shareCard'
import type { ChatShare } from '@/shell'
import { store } from '@/store'
import { createQueryParams } from '@/util'
import { shareCard } from './shareCard'

/** The title and the picture with which a product is shared: the merchant may have set others than its own. */
const own = ({ title, thumb, ext_field }: GoodsDetail) =>
  Number(ext_field.share_title_type)
    ? { title: ext_field.share_title ?? title, imageUrl: media(ext_field.share_wxapp_logo ?? thumb) }
    : { title, imageUrl: media(thumb) }

/** The message that shares a product with a friend. */
export const chatShareOf = async (info: GoodsDetailInfo): Promise<ChatShare> => {
  const { goods } = info.data
  const query = createQueryParams({ goods_id: goods.id, inviter_id: store.state.login.userInfo.id })
  return {
    ...((await personalised(goods.title, (setting) => shareCard(setting, info))) ?? own(goods)),
    desc: goods.sub_title,
    path: `/pagesGoods/detail/index?${query}`,
  }
}
