import { mkdir, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import sharp, { type Sharp } from 'sharp'
import { vectorFile } from './definitions.ts'
import { families, resultPath, type Picture } from './family.ts'

/** How many bytes a picture may have. Icons are shown at up to 48 points. */
const limit = ({ width, height }: Picture) => (Math.max(width, height) <= 48 ? 5_000 : 40_000)

const photograph = async (page: Page, { width, height, pixels = 3 }: Picture, svg: string) => {
  const size = { width: Math.round(width * pixels), height: Math.round(height * pixels) }
  await page.setViewportSize(size)
  // The size was rounded to whole pixels: without stretching, an edge would be transparent.
  const drawing = vectorFile(width, height, svg).replace('<svg', '<svg preserveAspectRatio="none"')
  await page.setContent(`<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${drawing}`)
  return page.screenshot({ omitBackground: true })
}

const smaller = (one: Buffer, other: Buffer) => (other.length < one.length ? other : one)

const shrink: Record<string, (image: Sharp, picture: Picture) => Promise<Buffer>> = {
  // Straight gradients are smaller in full colour, all other pictures with a palette.
  png: async (image, { quality = 90, grain = 1 }) =>
    smaller(
      await image.clone().png({ palette: true, quality, dither: grain, effort: 10 }).toBuffer(),
      await image.clone().png({ compressionLevel: 9, adaptiveFiltering: true }).toBuffer(),
    ),
  jpg: (image, { quality = 80 }) => image.flatten({ background: '#fff' }).jpeg({ quality, mozjpeg: true }).toBuffer(),
  gif: (image, { svg, delay = 100 }) =>
    image.gif({ delay: [svg].flat().map(() => delay), loop: 0, effort: 10 }).toBuffer(),
}

const render = async (page: Page, name: string, picture: Picture) => {
  const frames = [picture.svg].flat()
  const format = name.slice(name.lastIndexOf('.') + 1)
  if (format === 'svg') return Buffer.from(vectorFile(picture.width, picture.height, frames[0]))
  const shots: Buffer[] = []
  for (const frame of frames) shots.push(await photograph(page, picture, frame))
  return shrink[format](shots.length > 1 ? sharp(shots, { join: { animated: true } }) : sharp(shots[0]), picture)
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
const page = await browser.newPage()
for (const family of await families(process.argv.slice(2))) {
  let total = 0
  for (const [name, picture] of Object.entries(family.pictures)) {
    const bytes = await render(page, name, picture)
    const path = resultPath(name)
    await mkdir(dirname(path), { recursive: true })
    await writeFile(path, bytes)
    total += bytes.length
    if (bytes.length > limit(picture)) console.warn(`too large: ${name} takes ${Math.ceil(bytes.length / 1000)} kB`)
  }
  console.log(`${family.name}: ${Object.keys(family.pictures).length} pictures, ${Math.ceil(total / 1000)} kB`)
}
await browser.close()
