import { memberId } from '@/api/request/session'
import { localStorage } from '@/shell/storage'
import { readJson } from '@/util'

/** A call that was sent and whose outcome isn't known yet. */
interface Attempt<Facts> {
  member: string
  /** When the run of the app started that sent it. */
  run: number
  /** What the shopper wanted, as "withdrawal of 20". */
  name: string
  /** When it was sent; tells it from others of the same name. */
  time: number
  /** Data for finding out the outcome; missing if it could not be loaded. */
  facts?: Facts
}

/** Milliseconds after which an attempt is forgotten: whoever wants the same again by then means another one. */
const lifetime = 30 * 60_000

const run = Date.now()

/** The member's attempts. They are stored because a phone may close the app at any time. */
const loadAttempts = <Facts>() =>
  (readJson<Attempt<Facts>[]>(localStorage.getItem('attempts') ?? '') ?? []).filter(
    ({ member, time }) => member === memberId() && Date.now() < time + lifetime,
  )

const saveAttempts = (attempts: Attempt<unknown>[]) => localStorage.setItem('attempts', JSON.stringify(attempts))

export const findAttempt = <Facts>(name: string) =>
  loadAttempts<Facts>().find(
    // Attempts that another tab has made since this one was opened are left to that tab.
    (attempt) => attempt.name === name && (attempt.run === run || attempt.time <= run),
  )

export const forgetAttempt = (name: string) => saveAttempts(loadAttempts().filter((attempt) => attempt.name !== name))

/** Returns the time of the attempt. */
export const keepAttempt = (name: string, facts?: unknown): number => {
  const time = Date.now()
  saveAttempts([...loadAttempts(), { member: memberId(), run, name, time, facts }])
  return time
}
