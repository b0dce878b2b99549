import { installPackages, run } from './environment.mjs'

installPackages()
run('npx', ['vite', ...process.argv.slice(2)])
