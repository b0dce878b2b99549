import type { RouteLocationNormalized } from 'vue-router'
import type { RouteMeta as PageMeta } from '@/routes/route'
import type { NavigationKind } from '@/shell'

declare module 'vue-router' {
  interface RouteMeta extends PageMeta {}
}

/** The parts of a route that the steps of a navigation use. */
export interface AppRoute {
  path: string
  query: RouteLocationNormalized['query']
  meta?: PageMeta
}

/** The page that a step opens instead of the wanted one. */
export interface Redirect {
  path: string
  query?: Record<string, string>
  /** How to open the page; if absent, as the wanted page would have opened. */
  NAVTYPE?: Exclude<NavigationKind, 'back'>
}
