import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createTask, createTasks, leavePage, showWaiting } from './task'

const page = await vi.hoisted(async () => {
  const { reactive } = await import('vue')
  return reactive({ isOnScreen: true, isWaiting: false, top: { route: { path: '/form' } } })
})
vi.mock('@/shell', () => ({
  isOnScreen: () => page.isOnScreen,
  topPage: () => page.top,
  showLoading: () => (page.isWaiting = true),
  hideLoading: () => (page.isWaiting = false),
}))

beforeEach(() => {
  vi.useFakeTimers()
  page.isOnScreen = true
})
afterEach(() => void vi.useRealTimers())

/** A form that saves at once and closes a second later. */
const form = () => {
  const saving = createTask()
  const [save, back] = [vi.fn(() => Promise.resolve()), vi.fn(() => Promise.resolve())]
  const tap = () =>
    saving.run(async () => {
      await save()
      await leavePage({ $parent: null }, back, 1000)
    })
  return { saving, save, back, tap }
}

it('sends once and goes back once, however often the shopper taps until the page has closed', async () => {
  const { saving, save, back, tap } = form()
  void tap()
  await vi.advanceTimersByTimeAsync(900)
  void tap()
  expect(saving.running).toBe(true)
  await vi.advanceTimersByTimeAsync(2000)
  expect([save, back].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  expect(saving.running).toBe(false)
})

it('does not close another page that the shopper has opened meanwhile', async () => {
  const { back, tap } = form()
  void tap()
  await vi.advanceTimersByTimeAsync(500)
  page.isOnScreen = false
  await vi.advanceTimersByTimeAsync(1000)
  expect(back).not.toHaveBeenCalled()
})

it('closes the page of a member who had to log in again meanwhile, once he is back', async () => {
  const { back, tap } = form()
  void tap()
  await vi.advanceTimersByTimeAsync(500)
  const { top } = page
  Object.assign(page, { isOnScreen: false, top: { route: { path: '/pagesLogin/index' } } })
  await vi.advanceTimersByTimeAsync(5000)
  expect(back).not.toHaveBeenCalled()
  Object.assign(page, { isOnScreen: true, top })
  await vi.advanceTimersByTimeAsync(0)
  expect(back).toHaveBeenCalledOnce()
})

it('can run again after an error', async () => {
  const { saving, save, tap } = form()
  save.mockRejectedValueOnce({ message: 'timeout', status: 0 })
  await tap()
  expect(saving.running).toBe(false)
})

it('shows the loading note until slow work has ended or failed', async () => {
  const work = (milliseconds: number) =>
    new Promise((_, reject) => {
      setTimeout(reject, milliseconds)
    })
  const quick = showWaiting(work(200)).catch(() => {})
  await vi.advanceTimersByTimeAsync(1000)
  await quick
  expect(page.isWaiting).toBe(false)
  const slow = showWaiting(work(800)).catch(() => {})
  await vi.advanceTimersByTimeAsync(500)
  expect(page.isWaiting).toBe(true)
  await vi.advanceTimersByTimeAsync(500)
  await slow
  expect(page.isWaiting).toBe(false)
})

it('shows no loading note over another page', async () => {
  void showWaiting(new Promise(() => {}))
  page.top = { route: { path: '/home' } }
  await vi.advanceTimersByTimeAsync(1000)
  expect(page.isWaiting).toBe(false)
})

it('runs the tasks of a list side by side, and each of them once', () => {
  const receiving = createTasks()
  const receive = vi.fn(() => new Promise(() => {}))
  for (const id of [1, 1, 2]) void receiving(id).run(receive)
  expect(receive).toHaveBeenCalledTimes(2)
  expect([1, 2, 3].map((id) => receiving(id).running)).toEqual([true, true, false])
})
