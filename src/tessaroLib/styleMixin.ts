import { defineComponent, type PropType } from 'vue'

export type ClassNames = string | string[]

/** Lets a page add classes and an inline style to the root element of a component of the kit. */
export const styleMixin = defineComponent({
  props: {
    classNames: { type: [String, Array] as PropType<ClassNames>, default: '' },
    styles: { type: String, default: undefined },
  },
  methods: {
    /** Joins the component's own classes, without those that are false, and the page's. */
    rootClass(...own: (string | false)[]) {
      return [...own, ...[this.classNames].flat()].filter(Boolean).join(' ')
    },
  },
})
