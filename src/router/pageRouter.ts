import { createRouter, createWebHistory, type RouteRecordRaw } from 'vue-router'
import { createPageStack } from '@/shell'
import { createNavigator } from './interceptors'
import { pageRoutes, unknownPage } from './pages'
import { homePage } from './route'

const isFirst = ({ path }: RouteRecordRaw) => [homePage, '/', location.pathname, unknownPage].includes(path)

/** The page router underneath; the app itself navigates with `router`. */
export const pageRouter = createRouter({ history: createWebHistory(), routes: pageRoutes.filter(isFirst) })

// To build the routes of all pages takes a cheap phone a tenth of a second: those of later pages wait until then.
const laterRoutes = pageRoutes.filter((route) => !isFirst(route))
pageRouter.beforeEach(({ matched, fullPath, path, query, hash }) => {
  if (!laterRoutes.length || matched[0]?.path !== unknownPage) return true
  laterRoutes.splice(0).forEach((route) => pageRouter.addRoute(route))
  // Going back after a reload, the browser stands there already. Otherwise the page opens as it was to.
  const isThere = pageRouter.options.history.location === fullPath
  return { path, query, hash, ...(isThere && { replace: true }) }
})

export const pageStack = createPageStack(pageRouter)
export const navigation = createNavigator(pageStack)
