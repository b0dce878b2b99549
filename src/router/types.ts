import type { RouteLocationNormalized } from 'vue-router'
import type { RouteMeta as PageMeta } from '@/routes/route'
import type { NavigationKind } from '@/shell'

declare module 'vue-router' {
  interface RouteMeta extends PageMeta {}
}

/** A route as the navigation's steps see it. */
export interface AppRoute {
  path: string
  query: RouteLocationNormalized['query']
  meta?: PageMeta
}

/** Where a step sends the shopper instead. */
export interface Redirect {
  path: string
  query?: Record<string, string>
  /** How the page opens; as the navigation in progress when absent. */
  NAVTYPE?: Exclude<NavigationKind, 'back'>
}
