import { defineComponent } from 'vue'
import { decorator } from '@/decorator'
import { store } from '@/store'

/** For search bars: when the shopper's city changes, blocks that depend on the location are reloaded. */
export const CityMixin = defineComponent({
  created() {
    this.$watch(
      () => store.state.setting.showCity,
      () => decorator.getModule('search').notify(),
      { immediate: true },
    )
  },
})
