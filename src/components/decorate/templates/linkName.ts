import type { Link } from '@/api/records/design/shared'
import { leadsOn } from '@/router/open'
import { titleOf } from '@/router/pages'
import { analyseWapPath } from '@/util/link'

/**
 * For screen readers: the name of a picture or an icon that has no text but a link. It is the operator's, or else the
 * title of the page that opens. Pictures without a link have none, and are passed over.
 */
export const linkName = ({ linkurl, linkurl_name }: Link): string => {
  if (!leadsOn(linkurl)) return ''
  if (linkurl_name) return linkurl_name
  if (linkurl.includes('tel:')) return '拨打电话'
  const page = analyseWapPath(linkurl.trim())
  return (typeof page === 'object' && titleOf(page.path)) || '查看详情'
}
