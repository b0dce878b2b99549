import { sessionStorage } from '@/shell'

/** Keeps who invited the shopper to an address, as a header can carry it; anything else would make every call fail. */
export const keepInviter = ({ inviter_id }: Record<string, unknown>) => {
  const inviter = String(inviter_id ?? '')
  if (/^[\x21-\x7e]+$/.test(inviter)) sessionStorage.setItem('inviter-id', inviter)
}
