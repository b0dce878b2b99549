// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { reloadForLostFiles } from './lostFiles'

test('the app reloads once for a file that the browser can fetch again, but not import', async () => {
  const reload = vi.fn()
  vi.stubGlobal('location', { reload })
  const file = 'https://mall.test/assets/Sheet.js'
  const fetched = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response()).mockRejectedValueOnce(new TypeError())
  reloadForLostFiles()
  const reloads: number[] = []
  for (const _try of ['offline', 'back', 'refused', 'refused']) {
    const payload = new TypeError(`Failed to fetch dynamically imported module: ${file}`)
    dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload }))
    await new Promise((resolve) => setTimeout(resolve))
    reloads.push(reload.mock.calls.length)
  }
  expect(reloads).toEqual([0, 0, 1, 1])
  expect(fetched).toHaveBeenCalledWith(file)
})
