import { Decorator } from './Decorator'
import { keepDecorator } from './instance'

export { loadDecoratePage } from './loadDecoratePage'

declare module './instance' {
  interface AppDecorator extends Decorator {}
}

keepDecorator(new Decorator())

/** The app's only decorator. Other folders reach its modules and pages through it instead of importing their files. */
export { decorator } from './instance'
