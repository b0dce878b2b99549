import { hashedId, type Member } from './seed/members'

/** A page as a member shares it: he earns what those bring who follow the link. */
export const sharedBy = (sharer: Member | undefined, page: string) =>
  sharer ? `${page}${page.includes('?') ? '&' : '?'}inviter_id=${hashedId(sharer)}` : page
