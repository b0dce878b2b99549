// Plain JavaScript with nothing but Node, as it runs before anything is installed.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { delimiter, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = dirname(dirname(fileURLToPath(import.meta.url)))
const mark = join(root, 'node_modules', '.installed')

export const run = (command, parameters, options = {}) => {
  const { status, error } = spawnSync(command, parameters, {
    cwd: root,
    stdio: 'inherit',
    // On Windows, npm and npx can only be started by the shell.
    shell: process.platform === 'win32',
    ...options,
  })
  if (error) throw error
  if (status !== 0) process.exit(status ?? 1)
}

/** Installs the packages if the lock file has changed since the last time. */
export const installPackages = () => {
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return
  console.log('Installing the packages …')
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])
  mkdirSync(dirname(mark), { recursive: true })
  writeFileSync(mark, wanted)
}

const findChromium = (first) => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  const names = [first, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find((path) => existsSync(path))
}

/**
 * Returns the path of the system's Chromium, and installs it by apt-get if it is missing, with a Chinese font. The
 * version without windows is faster.
 */
export const installChromium = (name = 'chromium-headless-shell') => {
  const found = findChromium(name)
  if (found) return found
  if (!existsSync('/usr/bin/apt-get')) throw new Error('Install Chromium, or name one in the variable CHROMIUM')
  console.log('Installing Chromium …')
  const rights = process.getuid?.() === 0 ? [] : ['sudo']
  const aptGet = (...parameters) => {
    const [command, ...rest] = [...rights, 'apt-get', ...parameters]
    run(command, rest, {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    })
  }
  aptGet('update')
  aptGet('install', '-y', '--no-install-recommends', name, 'fonts-noto-cjk')
  const installed = findChromium(name)
  if (!installed) throw new Error('Chromium could not be installed')
  return installed
}
