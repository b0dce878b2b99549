import { hashedId, type Member } from './seed/members'

/** The address of a page with the id of the member who shares it: he earns commission by those who follow the link. */
export const sharedBy = (sharer: Member | undefined, page: string) =>
  sharer ? `${page}${page.includes('?') ? '&' : '?'}inviter_id=${hashedId(sharer)}` : page
