import type { DateTime } from '@/api/records/common'

const endless = '长期有效'

const dayOf = (time: DateTime) => (time === endless || time.startsWith('0000') ? endless : time.slice(0, 10))

/** The text for the days on which a counting card can be used. */
export const validity = (start?: DateTime, end?: DateTime) =>
  start && end ? `有效期：${dayOf(start)}至${dayOf(end)}` : undefined
