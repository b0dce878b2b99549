import { defineComponent } from 'vue'
import type { DropShipRecord } from '@/api/records/dropShip'
import { createTask, leavePage } from '@/common/task'
import { store } from '@/store/orderCreate'

/** A record that is tapped goes out with the order, to which the shopper returns. */
export const ChoiceMixin = defineComponent({
  data: () => ({ leaving: createTask() }),
  methods: {
    choose(record: DropShipRecord) {
      return this.leaving.run(() => {
        store.commit('orderCreate/setDropInfo', record)
        store.commit('orderCreate/setChangeDrop', true)
        return leavePage(this, () => this.$Router.back())
      })
    },
  },
})
