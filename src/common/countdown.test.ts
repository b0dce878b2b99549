// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { defineComponent, effectScope, nextTick, shallowRef } from 'vue'
import { pageOnScreen } from '@/tessaroLib/covers'
import { activityTurn, Countdown, createCountdown, createRunningList, createTurn, onSecond } from './countdown'

const now = new Date(2026, 4, 1, 12, 0, 0, 700)

beforeEach(() => {
  vi.useFakeTimers({ now })
})
afterEach(() => {
  vi.useRealTimers()
})

/** Puts the app away, or takes it up again. */
const hide = (isHidden: boolean) => {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(isHidden)
  document.dispatchEvent(new Event('visibilitychange'))
  return nextTick()
}

describe('a countdown', () => {
  it('shows the time left at once, updates on full seconds, and reports the end once', () => {
    const countdown = createCountdown()
    const over = vi.fn()
    countdown.start('2026-05-01 12:00:02', over)
    expect(countdown.left).toEqual({ days: 0, hours: '00', minutes: '00', seconds: '02' })
    vi.advanceTimersByTime(300)
    expect(countdown.left?.seconds).toBe('01')
    vi.advanceTimersByTime(1000)
    expect(countdown.left).toBeUndefined()
    vi.advanceTimersByTime(5000)
    expect(over).toHaveBeenCalledTimes(1)
    expect(vi.getTimerCount()).toBe(0)
  })

  it('is right again after the web view was hidden', async () => {
    const countdown = createCountdown()
    countdown.start('2026-05-01 13:00:00')
    await hide(true)
    vi.setSystemTime(new Date(2026, 4, 1, 12, 59, 30))
    await hide(false)
    expect(countdown.left).toEqual({ days: 0, hours: '00', minutes: '00', seconds: '30' })
    countdown.stop()
  })

  it('never starts for an end that is past or missing', () => {
    const countdown = createCountdown()
    const over = vi.fn()
    for (const end of ['2026-05-01 11:00:00', '0000-00-00 00:00:00', '', undefined]) countdown.start(end, over)
    expect(vi.getTimerCount()).toBe(0)
    expect(over).not.toHaveBeenCalled()
  })

  it('can be started again when its time is up', () => {
    const countdown = createCountdown()
    countdown.start('2026-05-01 12:00:01', () => countdown.start('2026-05-01 12:00:09'))
    vi.advanceTimersByTime(300)
    expect(countdown.left?.seconds).toBe('08')
    countdown.stop()
  })

  it('stops with its component', async () => {
    const page = mount(
      defineComponent({
        data: () => ({ countdown: createCountdown() }),
        mounted() {
          this.countdown.start('2026-05-01 12:01:00')
        },
        template: '<p>{{ countdown.left?.seconds }}</p>',
      }),
    )
    await vi.advanceTimersByTimeAsync(1300)
    expect(page.text()).toBe('58')
    page.unmount()
    expect(vi.getTimerCount()).toBe(0)
  })
})

it('counts for each entry of a list, and follows a new end', async () => {
  const entry = mount(Countdown, {
    props: { end: '2026-05-01 12:00:03' },
    slots: { default: '<template #default="{ left }">{{ left?.seconds ?? "over" }}</template>' },
  })
  expect(entry.text()).toBe('03')
  await entry.setProps({ end: '2026-05-01 12:00:02' })
  expect(entry.text()).toBe('02')
  await vi.advanceTimersByTimeAsync(1300)
  expect(entry.text()).toBe('over')
  expect(entry.emitted('over')).toHaveLength(1)
  entry.unmount()
})

describe('a turn', () => {
  beforeEach(() => {
    vi.spyOn(Math, 'random').mockReturnValue(1)
  })

  /** How often it has reloaded after each number of seconds. */
  const countReloads = (time: string, steps: number[]) => {
    const reload = vi.fn()
    const scope = effectScope()
    const turn = scope.run(createTurn)!
    turn.follow(time, reload)
    const counts = steps.map((seconds) => {
      vi.advanceTimersByTime(seconds * 1000)
      return reload.mock.calls.length
    })
    turn.follow('2026-06-01 12:00:00', reload)
    vi.advanceTimersByTime(600_000)
    expect(reload).toHaveBeenCalledTimes(counts.at(-1)!)
    turn.follow(time, reload)
    scope.stop()
    expect(vi.getTimerCount()).toBe(0)
    return counts
  }

  it('reloads at its time, then less and less often until there is another time', () => {
    expect(countReloads('2026-05-01 12:00:01', [1, 3, 3, 3, 600])).toEqual([1, 2, 2, 3, 14])
  })

  it('that is past already reloads, too', () => {
    expect(countReloads('2026-05-01 11:00:00', [2, 1, 5, 1])).toEqual([0, 1, 1, 2])
  })

  it('waits while nobody looks', async () => {
    await hide(true)
    expect(countReloads('2026-05-01 11:00:00', [3600])).toEqual([0])
    await hide(false)
  })
})

it('rests while the app or the page is hidden, and then catches up at once', async () => {
  const isShown = shallowRef(true)
  const over = vi.fn()
  const page = mount(Countdown, {
    props: { end: '2026-05-01 12:00:03', onOver: over },
    global: { provide: { [pageOnScreen]: () => isShown.value } },
  })
  isShown.value = false
  await vi.advanceTimersByTimeAsync(5000)
  await hide(true)
  isShown.value = true
  await vi.advanceTimersByTimeAsync(5000)
  expect(over).not.toHaveBeenCalled()
  await hide(false)
  expect(over).toHaveBeenCalledOnce()
  page.unmount()
})

it('runs all listeners with one timer', () => {
  const stops = [vi.fn(), vi.fn(), vi.fn()].map((listener) => onSecond(listener))
  expect(vi.getTimerCount()).toBe(1)
  for (const stop of stops) stop()
  expect(vi.getTimerCount()).toBe(0)
})

it.each([
  [{ is_preheat: '1', start_time: '2026-05-02 00:00:00', end_time: '2026-05-03 00:00:00' }, '2026-05-02 00:00:00'],
  [{ is_preheat: '1', start_time: '2026-05-01 00:00:00', end_time: '2026-05-03 00:00:00' }, '2026-05-03 00:00:00'],
  [{ is_preheat: '0', start_time: '2026-05-02 00:00:00', end_time: '2026-05-03 00:00:00' }, undefined],
  [{ start_time: '2026-04-01 00:00:00', end_time: '2026-05-01 00:00:00' }, undefined],
  [{}, undefined],
])('the countdown of the activity %j ends at %s', (activity, turn) => {
  expect(activityTurn(activity)).toBe(turn)
})

it('a running list removes each entry when its time is up', () => {
  const teams = createRunningList<{ id: number; end_time: string }>()
  const given = ['12:00:03', '11:59:59', '12:00:02'].map((time, id) => ({ id, end_time: `2026-05-01 ${time}` }))
  const running = () => teams.list.map(({ id }) => id)
  teams.follow(given)
  expect(running()).toEqual([0, 2])
  vi.advanceTimersByTime(1300)
  expect(running()).toEqual([0])
  vi.advanceTimersByTime(1000)
  expect(running()).toEqual([])
  expect(given).toHaveLength(3)
  expect(vi.getTimerCount()).toBe(0)
})
