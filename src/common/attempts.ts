import { belongings, memberId } from '@/api/request/session'
import { readJson } from '@/util'

/** Something that was sent, and of which nobody knows yet what became of it. */
interface Attempt<Facts> {
  member: string
  /** When the app was started that made it. */
  run: number
  /** What the shopper wanted: the same wish has the same name. */
  name: string
  /** When it was made; tells it from others of its name. */
  time: number
  /** What its outcome can be told by; missing where that could not be had. */
  facts?: Facts
}

/** Milliseconds after which the same wish is a new one. */
const lifetime = 30 * 60_000

const run = Date.now()

/** Those of this member. They are stored, as a phone may end the app at any time. */
const loadAttempts = <Facts>() =>
  (readJson<Attempt<Facts>[]>(belongings.getItem('attempts') ?? '') ?? []).filter(
    ({ member, time }) => member === memberId() && Date.now() < time + lifetime,
  )

const saveAttempts = (attempts: Attempt<unknown>[]) => belongings.setItem('attempts', JSON.stringify(attempts))

export const findAttempt = <Facts>(name: string) =>
  loadAttempts<Facts>().find(
    // What another tab has sent since this one was opened is that tab's business.
    (attempt) => attempt.name === name && (attempt.run === run || attempt.time <= run),
  )

export const forgetAttempt = (name: string) => saveAttempts(loadAttempts().filter((attempt) => attempt.name !== name))

/** Returns the time of the attempt. */
export const keepAttempt = (name: string, facts?: unknown): number => {
  const time = Date.now()
  saveAttempts([...loadAttempts(), { member: memberId(), run, name, time, facts }])
  return time
}
