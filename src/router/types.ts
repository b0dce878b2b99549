import type { RouteLocationNormalized } from 'vue-router'
import type { RouteMeta } from '@/routes/route'
import type { NavigationKind, PageWindow } from '@/shell'

declare module 'vue-router' {
  interface RouteMeta {
    title?: string
    needLogin?: boolean
    noAudit?: boolean
    bindSence?: string
    isUse?: boolean
    customShareInfo?: boolean
    window?: PageWindow
    routeName?: string
  }
}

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
