import { installChromium, installPackages, run } from './environment.mjs'

installPackages()
const environment = { ...process.env, CHROMIUM: installChromium() }

/** In the order in which a fault is cheapest to find. */
const steps = [
  ['vue-tsc', '--noEmit'],
  ['eslint', '.'],
  ['oxfmt', '--check', '.'],
  ['vitest', 'run'],
  ['tsx', 'tests/pictures.ts'],
  ['vite', 'build'],
  ['playwright', 'test'],
]
for (const step of steps) {
  console.log(`\n> ${step.join(' ')}`)
  run('npx', step, { env: environment })
}
