import { installPackages, run } from './environment.mjs'

installPackages()
run('npx', ['tsx', 'tests/bench/index.ts'])
