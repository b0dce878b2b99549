import { installPackages, run } from './environment.mjs'

installPackages()

/** The quickest steps come first. */
const steps = [
  ['vue-tsc', '--noEmit'],
  ['eslint', '.'],
  ['oxfmt', '--check', '.'],
  ['vitest', 'run'],
  ['tsx', 'tests/pictures.ts'],
  ['vite', 'build', '--mode', 'demo'],
  ['playwright', 'test'],
]
for (const step of steps) {
  console.log(`\n> ${step.join(' ')}`)
  run('npx', step)
}
