import type { CommissionLabel } from '@/api/records/commission'
import { titledBy as titledByWords } from '@/common/titledBy'
import { store } from '@/store'

/** Has the bar of a page read what the operator calls it: `mixins: [CommonPageMixin, titledBy('my_down_line')]`. */
export const titledBy = (label: CommissionLabel) =>
  titledByWords(() => store.state.commissionSet.commissionSetting && store.getters['commissionSet/labels'][label])
