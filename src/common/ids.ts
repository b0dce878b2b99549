import type { Id } from '@/api/records/common'

/** The ids in a field that some malls write as a list or a record, others as a text with commas. */
export const idsOf = (ids: Id[] | Id = ''): Id[] =>
  typeof ids === 'object' ? Object.values(ids) : String(ids).split(',').filter(Boolean)
