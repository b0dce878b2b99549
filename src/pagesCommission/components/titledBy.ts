import type { CommissionLabel } from '@/api/records/commission'
import { titledBy as titledByWords } from '@/common/titledBy'
import { store } from '@/store'

/**
 * Sets the title of a page to the operator's own word for it: `mixins: [CommonPageMixin, titledBy('my_down_line')]`.
 */
export const titledBy = (label: CommissionLabel) =>
  titledByWords(() => store.state.commissionSet.commissionSetting && store.getters['commissionSet/labels'][label])
