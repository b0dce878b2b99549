import { defineConfig, devices } from '@playwright/test'

const port = Number(process.env.TEST_PORT ?? 5180)

/** Walks the built app against the demo mall, on a phone. */
export default defineConfig({
  testDir: 'tests',
  testMatch: '*.test.ts',
  // The demo mall keeps one state for all.
  workers: 1,
  retries: process.env.CI ? 1 : 0,
  timeout: 45_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    ...devices['iPhone 13 mini'],
    defaultBrowserType: 'chromium',
    viewport: { width: 375, height: 812 },
    baseURL: `http://localhost:${port}`,
    launchOptions: { executablePath: process.env.CHROMIUM },
    trace: 'retain-on-failure',
  },
  webServer: {
    command: 'npx tsx demo/serve.ts',
    env: { PORT: String(port) },
    url: `http://localhost:${port}/mall/demo/calls`,
    reuseExistingServer: false,
  },
})
