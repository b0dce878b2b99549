import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { compressedFiles } from './build/compressed.ts'
import { demoMall } from './build/demoMall.ts'
import { iconPlugin } from './build/icons.ts'
import { lateFiles } from './build/lateFiles.ts'
import { replyShapes } from './build/replyShapes.ts'
import { rpxStyles } from './build/rpx.ts'
import { readSettings } from './build/settings.ts'
import { startFiles } from './build/startFiles.ts'
import { storeWithoutTools } from './build/storeWithoutTools.ts'

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url))

const port = Number(process.env.PORT ?? 5173)

/** Packages that the app imports only when it needs them. */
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
    // The app expects its pictures at the root of the web build.
    publicDir: 'src/static/images',
    // Each port has a cache of its own, so that several shops can run at the same time.
    cacheDir: `node_modules/.vite/${port}`,
    // `readSettings` has read the settings already.
    envDir: false,
    resolve: { alias: { '@': path('./src') } },
    plugins: [
      vue(),
      iconPlugin(path('./src/static/icons.json')),
      replyShapes(),
      demoMall(),
      storeWithoutTools(),
      startFiles(),
      lateFiles(),
      mode !== 'phone' && compressedFiles(),
    ],
    // If Vite only found them during the first visit of a page that needs one, it would reload the app.
    optimizeDeps: { include: lazyPackages },
    css: { postcss: { plugins: [rpxStyles] } },
    server: { port, strictPort: true, host: true },
    build: {
      // A folder of its own, so that nobody deploys the demo mall by mistake.
      outDir: VITE_BASE_URL ? 'dist' : 'dist-demo',
      // The web views of older phones.
      target: ['chrome87', 'ios16'],
    },
  }
})
