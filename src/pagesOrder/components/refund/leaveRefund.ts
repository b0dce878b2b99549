import type { Id } from '@/api/records/common'
import { router } from '@/router'
import { pagePaths } from '@/shell'

const isPartOfRequest = (path: string) => path.startsWith('pagesOrder/refund/') && path !== 'pagesOrder/refund/list'

/** Goes back to the page from which the shopper came to this case; opens the order if there is none. */
export const leaveRefund = (order_id: Id) => {
  const paths = pagePaths()
  const pages = [...paths].reverse().findIndex((path) => !isPartOfRequest(path))
  return pages < 0
    ? router.replaceAll({ path: '/pagesOrder/detail', query: { order_id: String(order_id) } })
    : router.back(pages)
}
