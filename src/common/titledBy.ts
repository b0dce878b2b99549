import { defineComponent } from 'vue'
import { nameBar } from './waitingTitle'

/**
 * Has the bar of a page read what the operator calls it: `mixins: [CommonPageMixin, titledBy(() => …)]`. Until his words
 * are there, the title of its route stands.
 */
export const titledBy = (words: () => string | undefined) =>
  defineComponent({
    mounted() {
      this.$watch(words, (title) => nameBar(this, title), { immediate: true })
    },
  })
