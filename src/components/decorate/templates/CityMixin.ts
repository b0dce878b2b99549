import { defineComponent } from 'vue'

/** A search bar also tells the blocks around it of a change of the shopper's city. */
export const CityMixin = defineComponent({
  created() {
    this.$watch(
      () => this.$store.state.setting.showCity,
      () => this.$decorator.getModule('search').notify(),
      { immediate: true },
    )
  },
})
