import { Decorator } from './Decorator'
import { keepDecorator } from './instance'

export { loadDecoratePage, routePreload } from './loadDecoratePage'

declare module './instance' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface AppDecorator extends Decorator {}
}

keepDecorator(new Decorator())

/** The one decorator of the app. Modules and pages are reached through it, never by their files. */
export { decorator } from './instance'
