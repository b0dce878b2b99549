import type { Component } from 'vue'

export { routes } from '@/routes'

/** All pages by file. The page `/pagesLogin/forget` is the file `/src/pagesLogin/forget.vue`. */
export const screens = import.meta.glob<{ default: Component }>([
  '/src/pages/**/*.vue',
  '/src/pages[A-Z]*/**/*.vue',
  '!**/components/**',
])
