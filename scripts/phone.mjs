// Builds the app for a shop's back end and brings it into the projects for Android and iOS.
import { installPackages, root, run } from './environment.mjs'

installPackages()
const { loadEnv } = await import('vite')

// Without a back end of its own the app would look for the demo mall inside the phone.
const needed = ['VITE_BASE_URL', 'VITE_PUBLIC_URL', 'VITE_ATTACHMENT_URL', 'VITE_WAP_URL', 'VITE_WAP_DIST_URL']
const settings = loadEnv('production', root, 'VITE_')
const missing = needed.filter((name) => !settings[name])
if (missing.length) {
  console.error(`The app needs to know its back end: set ${missing.join(', ')} in .env.production`)
  process.exit(1)
}

run('npx', ['vite', 'build'])

const command = 'node_modules/@capacitor/cli/bin/capacitor'
if (Number(process.versions.node.split('.')[0]) >= 24) run('node', [command, 'sync'])
// The command wants a newer Node than the app does.
else
  run('npm', ['exec', '--yes', `--package=node-${process.platform}-${process.arch}@24`, '--', 'node', command, 'sync'])
