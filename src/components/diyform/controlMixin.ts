import { defineComponent, type PropType } from 'vue'
import type { FormParams } from '@/api/records/form'

/** The props of every control of a custom form, and its event, which carries the `params` that the answer changes. */
export const controlMixin = defineComponent({
  props: {
    params: { type: Object as PropType<FormParams>, required: true },
    /** The names of the options, where the field has any. */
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
