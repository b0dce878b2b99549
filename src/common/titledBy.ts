import { defineComponent } from 'vue'
import { nameBar } from './waitingTitle'

/**
 * A mixin that puts the operator's name for a page into its bar: `mixins: [CommonPageMixin, titledBy(() => …)]`. Until
 * it has loaded, the bar shows the title of the route.
 */
export const titledBy = (words: () => string | undefined) =>
  defineComponent({
    mounted() {
      this.$watch(words, (title) => nameBar(this, title), { immediate: true })
    },
  })
