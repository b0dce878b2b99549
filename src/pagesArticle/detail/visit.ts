import type { LocationQuery } from 'vue-router'

/** Which article a link shows, and who shared it. */
export interface Visit {
  id: string
  /** Not empty if the reader comes by a shared link. */
  f: string
  inviter_id: string
}

/** Reads the address of the page. The code on a poster has all values in `scene`: "id=12&f=1&inviter_id=7". */
export const visitOf = ({ id, f, inviter_id, scene }: LocationQuery): Visit => {
  const parts = scene ? decodeURIComponent(String(scene)).split('&') : []
  const valueOf = (isMeant: (part: string) => boolean) => parts.find(isMeant)?.split('=')[1]
  return {
    id: valueOf((part) => part.includes('id') && !part.includes('inviter_id')) ?? String(id ?? 0),
    f: valueOf((part) => part.includes('f=')) ?? String(f ?? ''),
    inviter_id: valueOf((part) => part.includes('inviter_id=')) ?? String(inviter_id ?? 0),
  }
}
