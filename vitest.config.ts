import { mergeConfig, defineConfig } from 'vitest/config'
import app from './vite.config.ts'

export default defineConfig((environment) =>
  mergeConfig(app(environment), {
    test: {
      restoreMocks: true,
      // Prints only the logs of failed tests.
      silent: 'passed-only',
      // A long timeout, as the machine may be busy.
      testTimeout: 30_000,
      projects: [
        { extends: true, test: { name: 'app', environment: 'node', include: ['src/**/*.test.ts'] } },
        { extends: true, test: { name: 'tools', environment: 'node', include: ['{build,demo}/**/*.test.ts'] } },
      ],
    },
  }),
)
