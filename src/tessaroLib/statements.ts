import { shallowReactive } from 'vue'

/** Titles of the messages that stand on the current page in place of its content. */
export const statements = shallowReactive(new Set<() => string>())

/** Whether the page itself already shows this text, so that a toast need not repeat it. */
export const isStated = (text: string) => [...statements].some((statement) => statement() === text)
