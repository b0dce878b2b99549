import { defineComponent } from 'vue'
import { nameBar } from './waitingTitle'

/**
 * A mixin that puts the operator's name for a page into its bar: `mixins: [CommonPageMixin, titledBy(() => …)]`. Until
 * it has loaded, the bar shows the title of the route. A text names a property of the page that holds the title.
 */
export const titledBy = (words: string | (() => string | undefined)) =>
  defineComponent({
    mounted() {
      this.$watch(words, (title?: string) => nameBar(this, title), { immediate: true })
    },
  })
