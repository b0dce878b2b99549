// Builds the app for a shop's back end and brings it into the projects for Android and iOS.
import { installPackages, run } from './environment.mjs'

if (Number(process.versions.node.split('.')[0]) < 24) {
  console.error(`The tools for Android and iOS need Node 24 or later; this is ${process.version}.`)
  process.exit(1)
}

installPackages()
run('npx', ['vite', 'build', '--mode', 'phone'])
run('npx', ['cap', 'sync'])
