import { h, type Component } from 'vue'
import type { RouteRecordRaw } from 'vue-router'
import PageMissing, { type MissingReason } from '@/components/PageMissing.vue'
import { asPage } from '@/shell'
import { entrySteps } from './entrySteps'
import type { RouteRecord } from './route'
import { routes } from './routes'

/** The pages by their place: `/pagesLogin/forget` is `src/pagesLogin/forget.vue`. */
const files = import.meta.glob<{ default: Component }>([
  '/src/pages/**/*.vue',
  '/src/pages[A-Z]*/**/*.vue',
  '!**/components/**',
])

const missing = (reason: MissingReason) => asPage({ render: () => h(PageMissing, { reason }) })

const screen = (path: string) => async () => {
  const load = files[`/src${path}.vue`]
  if (!load) return missing('notBuilt')
  try {
    return asPage((await load()).default)
  } catch (error) {
    console.error(`The page ${path} could not be loaded`, error)
    return missing('notLoaded')
  }
}

const toRoute = ({ path, name, meta, entry, window }: RouteRecord): RouteRecordRaw => ({
  path,
  component: screen(path),
  meta: { ...meta, routeName: name, window },
  beforeEnter: entry && ((to, from) => entrySteps[entry](to, from)),
})

export const pageRoutes: RouteRecordRaw[] = [
  ...routes.map(toRoute),
  ...routes.flatMap(({ path, aliasPath }) =>
    aliasPath ? [{ path: aliasPath, redirect: ({ query }: { query: object }) => ({ path, query: { ...query } }) }] : [],
  ),
  { path: '/:unknown(.*)*', component: missing('unknown') },
]
