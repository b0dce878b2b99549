/**
 * The type of the decorator. `index.ts` declares what it extends: importing the class here would be a circular import.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface AppDecorator {}

/** For the decorator's own modules and pages. All other code imports it from `@/decorator`. */
export let decorator: AppDecorator

export const keepDecorator = (made: AppDecorator) => {
  decorator = made
}
