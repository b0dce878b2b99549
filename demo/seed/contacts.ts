import type { ContactRecord } from '@/api/records/contact'

/** The people who pick up members' orders. */
export const contacts = (): (ContactRecord & { member_id: number })[] => [
  { id: 1, member_id: 1, name: '林小满', mobile: '13800000001', is_default: 1 },
  { id: 2, member_id: 1, name: '林建国', mobile: '13900002266', is_default: 0 },
]
