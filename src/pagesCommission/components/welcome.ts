import type { CommissionCentre } from '@/api/records/commission'
import { sessionStorage } from '@/shell'
import { readJson } from '@/util/objects'

const name = 'successObj'

/** What greets a new distributor: the mall tells the centre of him once, and the page of the application shows it. */
export type Welcome = Pick<CommissionCentre, 'show_success' | 'is_audit' | 'banner'>

export const keepWelcome = ({ show_success, is_audit, banner }: Welcome) =>
  sessionStorage.setItem(name, encodeURIComponent(JSON.stringify({ show_success, is_audit, banner })))

export const takeWelcome = () => {
  const text = sessionStorage.getItem(name)
  sessionStorage.removeItem(name)
  return text ? readJson<Welcome>(decodeURIComponent(text)) : undefined
}
