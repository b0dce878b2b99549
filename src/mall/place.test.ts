import { afterEach, beforeEach, expect, it, vi } from 'vitest'

const { state, commit, currentPosition } = vi.hoisted(() => ({
  state: { chainShop: { auth_location: true }, setting: { locationPosition: { lng: '', lat: '' } } },
  commit: vi.fn(),
  currentPosition: vi.fn(),
}))
vi.mock('@/store/instance', () => ({ store: { state, commit } }))
vi.mock('@/shell', () => ({ currentPosition }))
vi.mock('@/api', () => ({}))

beforeEach(() => {
  vi.resetModules()
  vi.resetAllMocks()
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

it.each([
  [999.9, '999m'],
  [1000, '1km'],
  ['1234', '1.23km'],
  [2000, '2km'],
  [100001, '>100km'],
  ['', ''],
])('shows %j metres as %j', async (metres, text) => {
  state.setting.locationPosition = { lng: '120.15', lat: '30.27' }
  const { formatDistance } = await import('./place')
  expect(formatDistance(metres)).toBe(text)
})

it('shows no distance while the position is unknown', async () => {
  const { formatDistance } = await import('./place')
  state.chainShop.auth_location = false
  expect(formatDistance(5)).toBe('')
  state.chainShop.auth_location = true
  state.setting.locationPosition = { lng: '', lat: '' }
  expect(formatDistance(5)).toBe('')
})

it('asks the phone once in half a minute, even if that was refused', async () => {
  const { getMapLocation } = await import('./place')
  currentPosition.mockRejectedValueOnce(new Error('refused')).mockResolvedValueOnce({ longitude: 120, latitude: 30 })
  expect(await getMapLocation()).toBe(-1)
  expect(commit).toHaveBeenLastCalledWith('chainShop/setAuthLocation', false)

  vi.advanceTimersByTime(29999)
  expect(await getMapLocation()).toEqual({ longitude: '', latitude: '' })
  expect(currentPosition).toHaveBeenCalledTimes(1)

  vi.advanceTimersByTime(1)
  expect(await getMapLocation()).toEqual({ longitude: 120, latitude: 30 })
  expect(commit).toHaveBeenLastCalledWith('chainShop/setAuthLocation', true)
})
