import { defineComponent } from 'vue'
import { decorator } from '@/decorator'
import { store } from '@/store'

/** A search bar also tells the blocks around it of a change of the shopper's city. */
export const CityMixin = defineComponent({
  created() {
    this.$watch(
      () => store.state.setting.showCity,
      () => decorator.getModule('search').notify(),
      { immediate: true },
    )
  },
})
