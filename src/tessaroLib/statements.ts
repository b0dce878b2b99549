import { shallowReactive } from 'vue'

/** What the page on screen says by itself, in place of its content. */
export const statements = shallowReactive(new Set<() => string>())

/** A toast doesn't say it again. */
export const isStated = (text: string) => [...statements].some((statement) => statement() === text)
