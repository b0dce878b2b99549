// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest'

/** What the app is built on. Each file must work whoever imports it first: the test of a new module, or a page. */
const files = import.meta.glob([
  './{api,common,decorator,interceptors,mall,routes,store,util}/**/*.ts',
  '!**/*.test.ts',
])

afterEach(() => vi.resetModules())

// The first of them waits until the whole app is compiled.
test.each(Object.keys(files))('%s can be imported first', { timeout: 60_000 }, async (file) => {
  await expect(files[file]()).resolves.toBeDefined()
})
