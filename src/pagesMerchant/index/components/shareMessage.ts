import type { MerchantRecord } from '@/api/records/merchant'
import { media } from '@/mall/media'
import { homePage } from '@/routes/route'
import type { ChatShare } from '@/shell'
import { store } from '@/store'
import { createQueryParams } from '@/util'

/** The page behind a link of the merchant's own: in the shop's web build it stands after the "#". */
const pageOfLink = (link: string) => {
  if (link.includes('#')) return link.split('#')[1]
  return link.startsWith('/') ? link : homePage
}

/** What a friend gets who is sent a merchant's shop, with the texts that the merchant wrote for it. */
export const chatShareOf = ({ id, name, logo, share }: MerchantRecord): ChatShare => {
  const isOwn = (choice?: string) => String(choice) === '2'
  const query = createQueryParams({ shop: id, inviter_id: store.state.login.userInfo.id })
  return {
    title: (isOwn(share?.title_type) && share?.title) || name,
    imageUrl: media((isOwn(share?.logo_type) && share?.logo) || logo),
    desc: (isOwn(share?.share_description_type) && share?.share_description) || '',
    path: isOwn(share?.link_type) ? pageOfLink(share?.link ?? '') : `/pagesMerchant/index/index?${query}`,
  }
}
