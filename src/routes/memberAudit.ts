import { routeTable } from './route'

export const memberAudit = routeTable([
  { path: '/pagesMemberAudit/index', meta: { title: '加载中...' } },
  { path: '/pagesMemberAudit/audit', meta: { title: '审核' } },
])
