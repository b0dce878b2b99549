import { defineComponent, type PropType } from 'vue'
import { readTime } from '@/util/time'
import type { ActivityBand } from './activityBand'

/**
 * Milliseconds between two reloads that check whether the activity has begun or ended. Each pause is twice as long as
 * the last.
 */
const shortestPause = 3000
const longestPause = 60_000

/** For the bands of activities: reports `over` at the end of the countdown, and again until the band changes. */
export const bandTurn = defineComponent({
  props: {
    band: { type: Object as PropType<ActivityBand>, required: true },
  },
  emits: ['over'],
  data: () => ({ timer: undefined as ReturnType<typeof setTimeout> | undefined }),
  watch: {
    'band.turn': {
      immediate: true,
      handler(turn?: string) {
        clearTimeout(this.timer)
        const time = readTime(turn)
        if (time && time <= new Date()) this.askAgain()
      },
    },
  },
  beforeUnmount() {
    clearTimeout(this.timer)
  },
  methods: {
    turn(pause?: number) {
      this.$emit('over')
      this.askAgain(pause)
    },
    /** Reloads again after a pause, as the back end's clock may be a little behind the phone's. */
    askAgain(pause = shortestPause) {
      this.timer = setTimeout(() => this.turn(Math.min(2 * pause, longestPause)), pause)
    },
  },
})
