import { sessionStorage } from '@/shell'

/** Keeps who invited the shopper, as a header can carry it; anything else would make every call fail. */
export const storeInviter = (inviter: string) => {
  if (/^[\x21-\x7e]*$/.test(inviter)) sessionStorage.setItem('inviter-id', inviter)
}

/** The one whom an address names, if it does. */
export const keepInviter = ({ inviter_id }: Record<string, unknown>) => {
  if (inviter_id) storeInviter(String(inviter_id))
}
