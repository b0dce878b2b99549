import { shallowReactive } from 'vue'

export interface ToastRecord {
  message: string
  /** Milliseconds. */
  duration: number
  /** Class of the glyph above the text. */
  icon: string
}

export type ToastMessage = string | Partial<ToastRecord>
type Target = (message?: ToastMessage | null) => void

const targets: Target[] = []

/** What the page on screen says by itself, in place of its content. */
export const statements = shallowReactive(new Set<() => string>())

/** A toast doesn't say it again. */
export const isStated = (text: string) => [...statements].some((statement) => statement() === text)

/** Where `$message` leads: every page has a toast that takes each message, and the page on screen shows it. */
export const messageTargets = {
  push(target: Target) {
    targets.push(target)
  },
  send(message?: ToastMessage | null) {
    for (const target of [...targets].reverse()) target(message)
  },
  pop() {
    targets.pop()
  },
  /** Pages need not close in the order in which they opened. */
  remove(target: Target) {
    const index = targets.indexOf(target)
    if (index >= 0) targets.splice(index, 1)
  },
}
