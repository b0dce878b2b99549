/** Lists all pictures and glyphs that the code or the data of the demo mall names and that don't exist. */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { themePresets } from '../src/store/themePresets.ts'

/** The folders of code, and where each has its pictures. */
const places = [
  { code: 'src', pictures: 'src/static/images' },
  { code: 'demo', pictures: 'demo/pictures' },
]

const filesOf = (folder: string) => readdirSync(folder, { recursive: true }).map((name) => `${folder}/${String(name)}`)

/** Finds the names of pictures, also as templates: `login/style${style}.png` stands for every style. */
const pictureName = /(['"`])((?!_)(?:[\w/-]|\$\{[^}]*\})+\.(?:png|jpe?g|gif|svg))\1/g
const comment = /\/\*[\s\S]*?\*\/|(?<![:'"`])\/\/.*/g
const themedName = /themeImg\('([^']+)'\)/g
const glyphName = /\bicon-(?:m|def)-[\w-]*\w/g

const glyphs = JSON.parse(readFileSync('src/static/icons.json', 'utf8')) as Record<string, string>
const missing = new Set<string>()

const check = (folder: string, name: string, file: string) => {
  const path = `${folder}/${name.replace(/^\//, '')}`
  const pattern = new RegExp(`^${path.replace(/\./g, '\\.').replace(/\$\{[^}]*\}/g, '.*')}$`)
  const isThere = path.includes('${') ? filesOf(folder).some((picture) => pattern.test(picture)) : existsSync(path)
  if (!isThere) missing.add(`${path}  (${file})`)
}

for (const { code, pictures } of places) {
  for (const file of filesOf(code).filter((path) => /(?<!\.test)\.(ts|vue)$/.test(path))) {
    const text = readFileSync(file, 'utf8').replace(comment, '')
    for (const [, , name] of text.matchAll(pictureName)) check(pictures, name, file)
    for (const [, name] of text.matchAll(themedName)) {
      const themes = Object.keys(themePresets).filter((theme) => theme !== 'default')
      for (const theme of themes) check(pictures, name.replace('.png', `_${theme}.png`), file)
    }
    for (const [glyph] of text.matchAll(glyphName)) if (!glyphs[glyph]) missing.add(`${glyph}  (${file})`)
  }
}

if (missing.size) {
  console.error(`These pictures and glyphs are missing:\n${[...missing].join('\n')}`)
  process.exit(1)
}
console.log('Every picture and glyph is there')
