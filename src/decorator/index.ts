import { Decorator } from './Decorator'
import { keepDecorator } from './instance'

export { loadDecoratePage, routePreload } from './loadDecoratePage'

declare module './instance' {
  interface AppDecorator extends Decorator {}
}

keepDecorator(new Decorator())

/** The one decorator of the app. Modules and pages are reached through it, never by their files. */
export { decorator } from './instance'
