import { defineComponent } from 'vue'
import type { CommissionLabel } from '@/api/records/commission'
import { pageOf } from '@/shell'
import { store } from '@/store'

/**
 * Has the bar of a page read what the operator calls it: `mixins: [CommonPageMixin, titledBy('my_down_line')]`. Until
 * his words are there, the title of its route stands.
 */
export const titledBy = (label: CommissionLabel) =>
  defineComponent({
    computed: {
      operatorTitle: () => store.state.commissionSet.commissionSetting?.[label],
    },
    mounted() {
      this.$watch(
        () => this.operatorTitle,
        (title) => {
          const page = pageOf(this)
          if (page && title) page.bar.title = title
        },
        { immediate: true },
      )
    },
  })
