import { defineComponent, type PropType } from 'vue'
import type { CommissionApplication } from '@/api/records/commission'
import { store } from '@/store'
import './condition.css'

/** Shared by the components for the conditions of becoming a distributor. */
export const conditionMixin = defineComponent({
  props: {
    application: { type: Object as PropType<CommissionApplication>, required: true },
  },
  computed: {
    labels: () => store.getters['commissionSet/labels'],
    shop: () => store.state.setting.systemSetting.basic?.name ?? '',
  },
})
