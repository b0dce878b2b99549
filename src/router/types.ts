import type { RouteLocationNormalized } from 'vue-router'
import type { NavigationKind } from '@/shell'
import type { RouteMeta } from './route'

/** A route as the navigation's steps see it. */
export interface AppRoute {
  path: string
  query: RouteLocationNormalized['query']
  meta?: RouteMeta
}

/** Where a step sends the shopper instead. */
export interface Redirect {
  path: string
  query?: Record<string, string>
  /** How the page opens; as the navigation in progress when absent. */
  NAVTYPE?: Exclude<NavigationKind, 'back'>
}
