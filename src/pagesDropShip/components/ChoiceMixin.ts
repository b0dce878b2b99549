import { defineComponent } from 'vue'
import type { DropShipRecord } from '@/api/records/dropShip'
import { createTask, leavePage } from '@/common/task'
import { store } from '@/store/orderCreate'

/** Puts the record that is tapped into the order that is being created, and returns there. */
export const ChoiceMixin = defineComponent({
  data: () => ({ leaving: createTask() }),
  methods: {
    choose(record: DropShipRecord) {
      store.commit('orderCreate/setDropInfo', record)
      store.commit('orderCreate/setChangeDrop', true)
      return this.leaving.run(() => leavePage(this, () => this.$Router.back()))
    },
  },
})
