// Builds the app for a shop's back end and brings it into the projects for Android and iOS.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { installPackages, root, run } from './environment.mjs'

if (Number(process.versions.node.split('.')[0]) < 24) {
  console.error(`The tools for Android and iOS need Node 24 or later; this is ${process.version}.`)
  process.exit(1)
}

installPackages()
run('npx', ['vite', 'build', '--mode', 'phone'])
run('npx', ['cap', 'sync'])

const { readSettings } = await import('../build/settings.ts')
const read = (file) => readFileSync(join(root, file), 'utf8')

const { VITE_APP_NAME } = readSettings('phone')
const name = VITE_APP_NAME.replace(/&/g, '&amp;').replace(/</g, '&lt;')
const { appId } = JSON.parse(read('capacitor.config.json'))
const { version } = JSON.parse(read('package.json'))
const [major, minor, patch] = version.split('.').map(Number)
/** App stores accept an update only with a higher number than the last one's. */
const number = major * 1_000_000 + minor * 1000 + patch

/** The places in both projects that hold name, id and version. */
const places = {
  'android/app/build.gradle': [
    [/(?<=applicationId ")[^"]*/g, appId],
    [/(?<=versionName ")[^"]*/g, version],
    [/(?<=versionCode )\d+/g, number],
  ],
  'android/app/src/main/res/values/strings.xml': [[/(?<="app_name">)[^<]*/g, name.replace(/'/g, "\\'")]],
  'ios/App/App/Info.plist': [[/(?<=CFBundleDisplayName<\/key>\s*<string>)[^<]*/g, name]],
  'ios/App/App.xcodeproj/project.pbxproj': [
    [/(?<=PRODUCT_BUNDLE_IDENTIFIER = )[^;]*/g, appId],
    [/(?<=MARKETING_VERSION = )[^;]*/g, version],
    [/(?<=CURRENT_PROJECT_VERSION = )[^;]*/g, number],
  ],
}
for (const [file, texts] of Object.entries(places)) {
  const written = texts.reduce((content, [place, text]) => {
    if (content.search(place) < 0) throw new Error(`${file} has no place for ${text}`)
    return content.replace(place, () => text)
  }, read(file))
  writeFileSync(join(root, file), written)
}
