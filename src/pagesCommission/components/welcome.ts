import type { CommissionCentre } from '@/api/records/commission'
import { sessionStorage } from '@/shell'
import { readJson } from '@/util/objects'

const name = 'successObj'

/**
 * The mall reports that a shopper has become a distributor only once, when the distributor's centre opens. The centre
 * passes the report on to the application page, which congratulates him.
 */
export type Welcome = Pick<CommissionCentre, 'show_success' | 'is_audit' | 'banner'>

export const keepWelcome = ({ show_success, is_audit, banner }: Welcome) =>
  sessionStorage.setItem(name, encodeURIComponent(JSON.stringify({ show_success, is_audit, banner })))

export const takeWelcome = () => {
  const text = sessionStorage.getItem(name)
  sessionStorage.removeItem(name)
  return text ? readJson<Welcome>(decodeURIComponent(text)) : undefined
}

/** Whether a report waits: the shopper may have left the centre, or reloaded the app, before he was congratulated. */
export const hasWelcome = () => sessionStorage.getItem(name) !== null
