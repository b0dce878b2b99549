import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { compressedFiles } from './build/compressed.ts'
import { demoMall } from './build/demoMall.ts'
import { iconPlugin } from './build/icons.ts'
import { replyShapes } from './build/replyShapes.ts'
import { rpxStyles } from './build/rpx.ts'
import { readSettings } from './build/settings.ts'
import { startFiles } from './build/startFiles.ts'
import { storeWithoutTools } from './build/storeWithoutTools.ts'

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url))

const port = Number(process.env.PORT ?? 5173)

/** Packages that the app loads on demand. */
const lazyPackages = [
  '@capacitor/app',
  '@capacitor/camera',
  '@capacitor/geolocation',
  'dompurify',
  'embla-carousel',
  'embla-carousel-autoplay',
  'lean-qr',
  'leaflet',
]

export default defineConfig(({ mode }) => {
  const { VITE_BASE_URL } = readSettings(mode)
  return {
    // Pictures stand at the root of the web build, where the app asks for them.
    publicDir: 'src/static/images',
    // One for each port, so that several shops can run side by side.
    cacheDir: `node_modules/.vite/${port}`,
    // The settings are read already.
    envDir: false,
    resolve: { alias: { '@': path('./src') } },
    plugins: [
      vue(),
      iconPlugin(path('./src/static/icons.json')),
      replyShapes(),
      demoMall(),
      storeWithoutTools(),
      startFiles(),
      mode !== 'phone' && compressedFiles(),
    ],
    // Known ahead, or the first visit of a page that needs one reloads the app.
    optimizeDeps: { include: lazyPackages },
    css: { postcss: { plugins: [rpxStyles] } },
    server: { port, strictPort: true, host: true },
    build: {
      // Nobody puts the demo mall on a shop's server by mistake.
      outDir: VITE_BASE_URL ? 'dist' : 'dist-demo',
      // Web views of older phones.
      target: ['chrome87', 'ios16'],
    },
  }
})
