import { defineComponent, type PropType } from 'vue'

export type ClassNames = string | string[]

/** Lets a screen add classes and inline style to the root element of a kit component. */
export const styleMixin = defineComponent({
  props: {
    classNames: { type: [String, Array] as PropType<ClassNames>, default: '' },
    styles: { type: String, default: undefined },
  },
  methods: {
    /** The component's own classes, as far as they hold, then the screen's. */
    rootClass(...own: (string | false)[]) {
      return [...own, ...[this.classNames].flat()].filter(Boolean).join(' ')
    },
  },
})
