import { availableParallelism } from 'node:os'
import { defineConfig, devices } from '@playwright/test'
import { installChromium } from './scripts/environment.mjs'

const firstPort = Number(process.env.TEST_PORT ?? 5180)
const workers = Math.min(4, Math.ceil(availableParallelism() / 2))

/** Each worker has a demo mall of its own, as all callers of one share its state. */
export const mallOf = (worker: number) => `http://127.0.0.1:${firstPort + worker}`

/** Runs the built app against the demo mall, on a phone. */
export default defineConfig({
  testDir: 'tests',
  testMatch: '*.test.ts',
  workers,
  retries: process.env.CI ? 1 : 0,
  // Long timeouts, as the machine may be busy.
  timeout: 240_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: {
    ...devices['iPhone 13 Mini'],
    defaultBrowserType: 'chromium',
    viewport: { width: 375, height: 812 },
    launchOptions: { executablePath: installChromium() },
    trace: 'retain-on-failure',
  },
  webServer: Array.from({ length: workers }, (_, worker) => ({
    command: 'npx tsx demo/serve.ts',
    env: { PORT: String(firstPort + worker) },
    url: `${mallOf(worker)}/mall/demo/calls`,
    reuseExistingServer: false,
  })),
})
