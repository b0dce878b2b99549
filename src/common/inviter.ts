import { sessionStorage } from '@/shell/storage'

/**
 * Stores the id of the member who invited the shopper. Every call sends it in a header, which allows only these
 * characters.
 */
export const storeInviter = (inviter: string) => {
  if (/^[\x21-\x7e]*$/.test(inviter)) sessionStorage.setItem('inviter-id', inviter)
}

/** Stores the inviter that the query of a page names, if any. */
export const keepInviter = ({ inviter_id }: Record<string, unknown>) => {
  if (inviter_id) storeInviter(String(inviter_id))
}
