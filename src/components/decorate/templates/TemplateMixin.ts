import { defineComponent, type PropType } from 'vue'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import { px2rpx, sizeInRpx } from '@/util'
import type { BlockEvents } from '../templates-shim/blockEvents'

/** For all blocks: their data as a property, shortcuts to its `params` and `style`, and `report` for events. */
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
      sizeInRpx,
      /** Emits an event. `target` consists of the block's kind and the action, such as "banner/clickImg". */
      report<Target extends keyof BlockEvents, Data extends BlockEvents[Target]>(target: Target, data?: Data) {
        this.$emit('custom-event', { target, data })
      },
    },
  })
