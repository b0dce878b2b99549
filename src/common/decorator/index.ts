import { Decorator } from './Decorator'

export { loadDecoratePage, routePreload } from '@/store/decorate/tools/loadDecoratePage'

/** The one decorator of the app. Modules and pages are reached through it, never by their files: they import it. */
export const decorator = new Decorator()
