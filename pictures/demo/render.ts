/*
 * Bundles the gallery for the browser, has four browsers render its pictures, and writes them as
 * compressed files. Each studio takes names from one shared queue; the markup it returns is laid
 * out and captured in a separate printer browser, then encoded by sharp. The printer has to stay
 * open until the last studio is done.
 */
import { mkdir, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import { build } from 'esbuild'
import { chromium, type Page } from 'playwright-core'
import sharp from 'sharp'
import { installChromium } from '../../scripts/environment.mjs'
import type * as Gallery from './gallery'

/** Renders the demo mall's pictures, or those whose names begin with one of the arguments. `--draft` is quick and grainy. */
declare const gallery: typeof Gallery

const wanted = process.argv.slice(2).filter((argument) => !argument.startsWith('--'))
const exposures = process.argv.includes('--draft') ? 8 : 32
const results = new URL('../../demo/pictures/', import.meta.url)

/**
 * The bundle stays in memory, and its exports become the global `gallery`, which the callbacks run
 * inside the page rely on.
 */
const bundle = await build({
  entryPoints: [fileURLToPath(new URL('gallery.ts', import.meta.url))],
  bundle: true,
  write: false,
  format: 'iife',
  globalName: 'gallery',
})
const executablePath = installChromium('chromium')
const launch = (...args: string[]) => chromium.launch({ executablePath, args })

// The software renderer draws the same pixels on every machine. It has a browser of its own, as it would block all
// other pages.
const openStudio = async () => {
  const page = await (
    await launch('--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist')
  ).newPage()
  await page.addScriptTag({ content: bundle.outputFiles[0].text })
  return page
}
const printer = await launch()

const take = async (studio: Page, name: string) => {
  // The callback runs in the browser and can't see this module's variables, so name and exposures
  // are passed as arguments.
  const {
    page,
    width,
    height,
    quality = 78,
  } = await studio.evaluate(([picture, count]) => gallery.show(picture, count), [name, exposures] as const)
  const sheet = await printer.newPage({ viewport: { width, height } })
  await sheet.setContent(`<style>body{margin:0}img,svg{display:block}</style>${page}`)
  // Transparency is kept for PNG pictures; JPEG has none, so it is flattened below.
  const shot = sharp(await sheet.screenshot({ omitBackground: true }))
  await sheet.close()
  const bytes = await (
    name.endsWith('.png')
      ? shot.png({ palette: true, quality, effort: 10 })
      : shot.flatten().jpeg({ quality, mozjpeg: true })
  ).toBuffer()
  const path = fileURLToPath(new URL(name, results))
  await mkdir(dirname(path), { recursive: true })
  await writeFile(path, bytes)
  console.log(`${name} ${(bytes.length / 1000).toFixed(1)} kB`)
}

const studios = await Promise.all(Array.from({ length: 4 }, openStudio))
const queue = (await studios[0].evaluate(() => gallery.names)).filter(
  (name) => !wanted.length || wanted.some((start) => name.startsWith(start)),
)
await Promise.all(
  studios.map(async (studio) => {
    // Taking a name is synchronous, so no two studios get the same one. An empty queue yields
    // undefined and ends the loop.
    for (let name = queue.shift(); name; name = queue.shift()) await take(studio, name)
    await studio.context().browser()?.close()
  }),
)
await printer.close()
