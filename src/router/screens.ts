import type { Component } from 'vue'

export { routes } from '@/routes'

/** The pages by their place: `/pagesLogin/forget` is `src/pagesLogin/forget.vue`. */
export const screens = import.meta.glob<{ default: Component }>([
  '/src/pages/**/*.vue',
  '/src/pages[A-Z]*/**/*.vue',
  '!**/components/**',
])
