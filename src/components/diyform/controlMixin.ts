import { defineComponent, type PropType } from 'vue'
import type { FormParams } from '@/api/records/form'

/** What every control of a custom form takes, and how it tells the shopper's answer: as changed settings of its field. */
export const controlMixin = defineComponent({
  props: {
    params: { type: Object as PropType<FormParams>, required: true },
    /** What there is to choose from. */
    options: { type: Array as PropType<string[]>, default: () => [] },
  },
  emits: { change: (_answer: Partial<FormParams>) => true },
  computed: {
    text(): string {
      return String(this.params.value ?? '')
    },
    list(): string[] {
      return Array.isArray(this.params.value) ? this.params.value : []
    },
  },
})
