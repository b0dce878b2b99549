import { defineComponent, type PropType } from 'vue'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import { px2rpx } from '@/util'
import type { BlockEvents } from '../templates-shim/blockEvents'

/** What all blocks have in common: their record, its two main parts by name, and the word to the page. */
export const TemplateMixin = <Block extends DecorateComponent>() =>
  defineComponent({
    props: {
      componentData: { type: Object as PropType<Block>, required: true },
    },
    emits: { 'custom-event': (_event: BlockEvent) => true },
    computed: {
      params(): Block['params'] {
        return this.componentData.params
      },
      style(): Block['style'] {
        return this.componentData.style
      },
    },
    methods: {
      px2rpx,
      /** Reports what happened: `target` is the kind and the action, such as "banner/clickImg". */
      report<Target extends keyof BlockEvents, Data extends BlockEvents[Target]>(target: Target, data?: Data) {
        this.$emit('custom-event', { target, data })
      },
    },
  })
