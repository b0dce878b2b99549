// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { importLate } from './lateFiles'

test('an import is first tried once its files have arrived, and only lost ones are fetched again', async () => {
  document.body.innerHTML = '<script type="module" src="/assets/start.js"></script>'
  let isOnline = false
  const fetched: string[] = []
  vi.stubGlobal('fetch', async (address: string) => {
    fetched.push(address)
    if (isOnline || address.includes('Button')) return new Response('')
    throw new TypeError('Failed to fetch')
  })
  const importNow = vi.fn(async () => 'the sheet')
  const open = () => importLate(importNow, ['assets/start.js', 'assets/Button.js', 'assets/Sheet.js'])

  await expect(open()).rejects.toThrow('Failed to fetch')
  expect(importNow).not.toHaveBeenCalled()
  isOnline = true
  await expect(Promise.all([open(), open()])).resolves.toEqual(['the sheet', 'the sheet'])
  expect(fetched).toEqual(['/assets/Button.js', '/assets/Sheet.js', '/assets/Sheet.js'])
})
