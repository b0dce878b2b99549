import { readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { installChromium } from '../scripts/environment.mjs'
import { families, resultPath } from './family.ts'

/** Puts the rendered pictures of each family side by side on a contact sheet, in the size of the app. */
const browser = await chromium.launch({ executablePath: installChromium() })
const page = await browser.newPage({ viewport: { width: 1500, height: 400 }, deviceScaleFactor: 1.2 })
for (const family of await families(process.argv.slice(2))) {
  const byHeight = Object.entries(family.pictures).sort(([, one], [, other]) => one.height - other.height)
  const figures = byHeight.map(([name, { width, height, on = '#f5f6f8' }]) => {
    const bytes = readFileSync(resultPath(name))
    const type = name.endsWith('.svg') ? 'svg+xml' : name.slice(name.lastIndexOf('.') + 1).replace('jpg', 'jpeg')
    return `<figure><img style="width:${width}px;height:${height}px;background:${on}" src="data:image/${type};base64,${bytes.toString('base64')}">
      <figcaption>${name}<br>${width}×${height} · ${(bytes.length / 1000).toFixed(1)} kB</figcaption></figure>`
  })
  await page.setContent(
    `<style>body{margin:12px;display:flex;flex-wrap:wrap;gap:12px;align-items:end;font:10px sans-serif;background:#fff;color:#666}figure{margin:0}</style>${figures.join('')}`,
  )
  const path = join(tmpdir(), `pictures-${family.name}.png`)
  await page.screenshot({ path, fullPage: true })
  console.log(path)
}
await browser.close()
