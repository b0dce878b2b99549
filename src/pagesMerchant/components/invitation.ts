import type { Id } from '@/api/records/common'
import { joinPath } from '@/mall/poster/kinds'
import type { ChatShare } from '@/shell'
import { staticImg } from '@/util'

/**
 * The chat message that invites a friend to open a shop in the mall. With a campaign, it asks him to help the shopper
 * open his own.
 */
export const invitation = (campaign?: Id): ChatShare => ({
  title: campaign ? '您的好友发来了助力邀请' : '您的好友发来入驻邀请，马上入驻吧~',
  path: joinPath(campaign),
  imageUrl: staticImg('merchant/setup_invite.jpg'),
})
