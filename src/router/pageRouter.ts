import { createRouter, createWebHistory } from 'vue-router'
import { createPageStack } from '@/shell'
import { createPageOpener } from './interceptors'
import { firstRoutes, learnPages } from './pages'

/** The underlying router of Vue. The app navigates with `router` instead. */
export const pageRouter = createRouter({ history: createWebHistory(), routes: firstRoutes })
learnPages(pageRouter)

export const pageStack = createPageStack(pageRouter)
export const pageOpener = createPageOpener(pageStack)
