import { routeTable } from './route'

export const memberAudit = routeTable([
  { path: '/pagesMemberAudit/index', name: 'memberAudit_index', meta: { title: '加载中...' } },
  { path: '/pagesMemberAudit/audit', name: 'memberAudit_audit', meta: { title: '审核' } },
])
