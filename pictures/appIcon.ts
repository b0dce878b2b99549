/**
 * Draws the app's icon for browsers, and icon and first screen for the projects of Android and iOS, in the sizes of the
 * files that exist there.
 */
import { readdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'

const projects = fileURLToPath(new URL('..', import.meta.url))

const ground = ['#FF9A7A', '#FB4630']
const face = '#FB5F48'
const defs = `<linearGradient id="ground" x2="0.6" y2="1"><stop stop-color="${ground[0]}"/><stop offset="1" stop-color="${ground[1]}"/></linearGradient>`
/** The bag of the splash in `index.html`, on a square of 90. */
const bag = `<g fill="none" stroke-linecap="round">
  <path d="M36 36v-6a9 9 0 0 1 18 0v6" stroke="#fff" stroke-width="4.5"/>
  <path d="M29 33h32a5 5 0 0 1 5 4l3 28a5 5 0 0 1-5 6H26a5 5 0 0 1-5-6l3-28a5 5 0 0 1 5-4Z" fill="#fff"/>
  <path d="M37 48h.1M53 48h.1" stroke="${face}" stroke-width="5"/>
  <path d="M40 54q5 4 10 0" stroke="${face}" stroke-width="2"/>
</g>`

const drawing = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}"><defs>${defs}</defs>${content}</svg>`
const onGround = (radius: number) => drawing(90, `<rect width="90" height="90" rx="${radius}" fill="url(#ground)"/>${bag}`)

/**
 * The drawing for each file, by its name. Android's launcher cuts its own shape out of the middle two thirds of a
 * foreground.
 */
const icons: Record<string, string> = {
  'ic_launcher.png': onGround(20),
  'ic_launcher_round.png': onGround(45),
  'ic_launcher_foreground.png': drawing(150, `<g transform="translate(30 28)">${bag}</g>`),
  'AppIcon-512@2x.png': onGround(0),
}

const picture = (svg: string, size: number) => sharp(Buffer.from(svg), { density: 1200 }).resize(size, size)

const firstScreen = async (width: number, height: number) => {
  const icon = await picture(onGround(20), Math.round(Math.min(width, height) / 4)).toBuffer()
  const screen = { width, height, channels: 3 as const, background: "#fff" }
  return sharp({ create: screen }).composite([{ input: icon }])
}

const small = { palette: true, quality: 95, effort: 10 }

// Small, as every first visit loads it for the browser's tab.
await writeFile(join(projects, 'src/static/images/icon.svg'), onGround(20).replace(/\n\s*/g, ''))
// For the home screen of an iPhone, which rounds the corners itself.
await picture(onGround(0), 180).png(small).toFile(join(projects, 'src/static/images/icon.png'))

for (const folder of ['android/app/src/main/res', 'ios/App/App/Assets.xcassets']) {
  for (const entry of await readdir(join(projects, folder), { recursive: true })) {
    const name = entry.split('/').pop() ?? ''
    const path = join(projects, folder, entry)
    if (!name.endsWith('.png')) continue
    const { width, height } = await sharp(path).metadata()
    const drawn = name in icons ? picture(icons[name], width) : await firstScreen(width, height)
    // Apple's store refuses icons with transparent pixels.
    if (name.startsWith('AppIcon')) drawn.flatten({ background: ground[1] })
    await writeFile(path, await drawn.png(small).toBuffer())
  }
}
