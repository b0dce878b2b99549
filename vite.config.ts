import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { demoMall } from './build/demoMall.ts'
import { iconPlugin } from './build/icons.ts'
import { rpxStyles } from './build/rpx.ts'
import { startFiles } from './build/startFiles.ts'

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

export default defineConfig({
  // Pictures stand at the root of the web build, where the app asks for them.
  publicDir: 'src/static/images',
  // One for each port, so that several shops can run side by side.
  cacheDir: process.env.VITE_CACHE ?? `node_modules/.vite/${port}`,
  resolve: { alias: { '@': path('./src') } },
  plugins: [vue(), iconPlugin(path('./src/static/icons.json')), demoMall(), startFiles()],
  // Known ahead, or the first visit of a page that needs one reloads the app.
  optimizeDeps: { include: lazyPackages },
  css: { postcss: { plugins: [rpxStyles] } },
  define: { 'import.meta.env.VITE_SHOP_ID': JSON.stringify(process.env.SHOP ?? process.env.VITE_SHOP_ID ?? '1') },
  server: { port, strictPort: true, host: true },
  build: {
    // Web views of older phones.
    target: ['chrome87', 'ios16'],
  },
})
