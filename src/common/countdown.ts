import { defineComponent, onScopeDispose, shallowRef, watch, type SlotsType } from 'vue'
import { unasked } from '@/api/request/unasked'
import { useSight } from '@/shell'
import { countDown, readTime } from '@/util/time'

const listeners = new Set<() => void>()
let timer: ReturnType<typeof setTimeout> | undefined

const tick = () => {
  clearTimeout(timer)
  // Just after the next full second, so that none is skipped or shown twice.
  timer = setTimeout(tick, 1000 - (Date.now() % 1000))
  for (const listener of listeners) listener()
}

/**
 * Calls the listener once a second while somebody looks, and at once when he looks again: otherwise all phones that lie
 * aside would ask the mall in the second in which a sale or a day begins. All countdowns share one timer. Ends with its
 * component, or by the function that it returns.
 */
export const onSecond = (listener: () => void, isSeen = useSight()) => {
  const look = () => {
    if (isSeen()) unasked(listener)
  }
  if (!listeners.size) timer = setTimeout(tick, 1000 - (Date.now() % 1000))
  listeners.add(look)
  const stopWatching = watch(isSeen, look)
  const stop = () => {
    stopWatching()
    if (listeners.delete(look) && !listeners.size) clearTimeout(timer)
  }
  onScopeDispose(stop, true)
  return stop
}

/** A time of the back end, such as "2026-05-01 12:00:00", or whole seconds since the epoch as a number or text. */
type End = string | number | undefined

export interface TimeLeft {
  days: number
  /** Hours, minutes and seconds have two digits each. */
  hours: string
  minutes: string
  seconds: string
}

const secondsOf = (end: End) => Number(end) || Math.floor((readTime(String(end ?? ''))?.getTime() ?? 0) / 1000)

const timeLeft = (end: number): TimeLeft | undefined => {
  const parts = countDown(end)
  if (!parts) return undefined
  const [days, hours, minutes, seconds] = parts
  return { days, hours: String(hours), minutes: String(minutes), seconds: String(seconds) }
}

/**
 * A countdown for a component's `data`: `countdown: createCountdown()`, then `this.countdown.start(order.end_time, …)`
 * and `countdown.left` in the template. It rests while nobody sees the page, unless `isSeen` says otherwise; it stops
 * with its component, and doesn't start after it.
 */
export const createCountdown = (isSeen = useSight()) => {
  const left = shallowRef<TimeLeft>()
  let stopTicking = () => {}
  let isClosed = false
  const stop = () => {
    stopTicking()
    left.value = undefined
  }
  onScopeDispose(() => {
    isClosed = true
    stop()
  }, true)
  return {
    /** Undefined before the start, and when the time is up. */
    get left() {
      return left.value
    },
    /** Replaces a running countdown. `over` is called when the time is up, but not if `end` is already in the past. */
    start(end: End, over?: () => void) {
      stop()
      if (isClosed) return
      const target = secondsOf(end)
      left.value = timeLeft(target)
      if (!left.value) return
      stopTicking = onSecond(() => {
        left.value = timeLeft(target)
        if (left.value) return
        stop()
        over?.()
      }, isSeen)
    },
    stop,
  }
}

/**
 * Milliseconds between two reloads after a turn, at most. Each pause is twice as long as the last, and differs from phone
 * to phone: they all follow the same time, and would overload the mall together.
 */
const shortestPause = 3000
const longestPause = 60_000

/**
 * For what the mall changes at a certain time, such as a sale that ends, for a component's `data`: `turn: createTurn()`,
 * then `this.turn.follow(sale.end_time, reload)`. Reloads at that time, and again until it follows another one, as the
 * mall's clock may be behind the phone's.
 */
export const createTurn = () => {
  const isSeen = useSight()
  const countdown = createCountdown()
  let next: ReturnType<typeof setTimeout> | undefined
  onScopeDispose(() => clearTimeout(next), true)
  return {
    follow(time: End, reload: () => void) {
      const reloadAfter = (pause: number) => {
        next = setTimeout(
          () => {
            // Nobody looks: it can wait until he is back.
            if (!isSeen()) return reloadAfter(pause)
            reloadAfter(Math.min(2 * pause, longestPause))
            unasked(reload)
          },
          pause * (0.5 + Math.random() / 2),
        )
      }
      clearTimeout(next)
      countdown.start(time, () => {
        reloadAfter(shortestPause)
        reload()
      })
      if (secondsOf(time) && !countdown.left) reloadAfter(shortestPause)
    },
  }
}

/**
 * A list that removes each entry when its `end_time` has passed, for a component's `data`: `teams:
 * createRunningList<OpenTeam>()`, then `this.teams.follow(activity.team)` and `teams.list` in the template.
 */
export const createRunningList = <Entry extends { end_time: string }>() => {
  const isSeen = useSight()
  const list = shallowRef<Entry[]>([])
  let stop = () => {}
  const dropEnded = () => {
    const running = list.value.filter(({ end_time }) => timeLeft(secondsOf(end_time)))
    if (running.length < list.value.length) list.value = running
    if (!running.length) stop()
  }
  onScopeDispose(() => stop(), true)
  return {
    get list() {
      return list.value
    },
    follow(entries: Entry[] = []) {
      stop()
      list.value = entries
      stop = onSecond(dropEnded, isSeen)
      dropEnded()
    },
  }
}

/**
 * A countdown inside a `v-for`: `<Countdown v-slot="{ left }" :end="order.end_time" @over="reload">{{ left?.days }}天…`.
 */
export const Countdown = defineComponent({
  name: 'Countdown',
  props: {
    end: { type: [String, Number], default: undefined },
  },
  emits: ['over'],
  slots: Object as SlotsType<{ default: { left?: TimeLeft } }>,
  data: () => ({ countdown: createCountdown() }),
  watch: {
    end: {
      immediate: true,
      handler(end: End) {
        this.countdown.start(end, () => this.$emit('over'))
      },
    },
  },
  render() {
    return this.$slots.default?.({ left: this.countdown.left })
  },
})

interface Activity {
  start_time?: string
  end_time?: string
  is_preheat?: string | number
}

/** The stage of an activity; undefined if its times don't tell. */
export const activityStage = ({ start_time, end_time, is_preheat }: Activity) => {
  const now = new Date()
  const start = readTime(start_time)
  const end = readTime(end_time)
  if (end && end <= now) return 'over'
  if (start && start <= now) return 'running'
  return start && Number(is_preheat) === 1 ? 'announced' : undefined
}

/** The time that the countdown of an activity ends at: its start while it is announced, its end while it runs. */
export const activityTurn = (activity: Activity) =>
  ({ announced: activity.start_time, running: activity.end_time, over: undefined })[activityStage(activity) ?? 'over']
