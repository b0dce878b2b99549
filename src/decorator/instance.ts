/** `index.ts` tells what it is. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface AppDecorator {}

/** The decorator as its own modules and pages reach it. All others import it from `@/decorator`. */
export let decorator: AppDecorator

export const keepDecorator = (made: AppDecorator) => {
  decorator = made
}
