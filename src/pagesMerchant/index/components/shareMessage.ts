import type { MerchantRecord } from '@/api/records/merchant'
import { media } from '@/mall/media'
import { homePage } from '@/routes/route'
import type { ChatShare } from '@/shell'
import { store } from '@/store'
import { createQueryParams } from '@/util'

/** The page to which a link written by the merchant leads. Links to the shop's web build name it after the "#". */
const pageOfLink = (link: string) => {
  if (link.includes('#')) return link.split('#')[1]
  return link.startsWith('/') ? link : homePage
}

/** The chat message that shares a merchant's shop, with the merchant's own texts if he wrote any. */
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
