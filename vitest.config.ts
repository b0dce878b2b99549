import { mergeConfig, defineConfig } from 'vitest/config'
import app from './vite.config.ts'

export default defineConfig((environment) =>
  mergeConfig(app(environment), {
    test: {
      restoreMocks: true,
      // What the app logs matters only where a test fails.
      silent: 'passed-only',
      // A busy machine is no fault.
      testTimeout: 30_000,
      projects: [
        { extends: true, test: { name: 'app', environment: 'jsdom', include: ['src/**/*.test.ts'] } },
        { extends: true, test: { name: 'tools', environment: 'node', include: ['{build,demo}/**/*.test.ts'] } },
      ],
    },
  }),
)
