import { belongings, memberId } from '@/api/request/session'
import { readJson } from '@/util'

interface Attempt<Facts> {
  member: string
  /** When the run began that made it. */
  run: number
  name: string
  /** By which this run knows it too. */
  time: number
  /** What its outcome is told by; missing where that could not be had. */
  facts?: Facts
}

/** Milliseconds after which the same wish is a new one. */
const memory = 30 * 60_000

const run = Date.now()

/** The member's own. A phone may end the app at any time, and with it all that lives for one run. */
const attempts = <Facts>() =>
  (readJson<Attempt<Facts>[]>(belongings.getItem('attempts') ?? '') ?? []).filter(
    ({ member, time }) => member === memberId() && Date.now() < time + memory,
  )

const keep = (list: Attempt<unknown>[]) => belongings.setItem('attempts', JSON.stringify(list))

/** What the member has begun under this name, and of which nobody knows yet what became of it. */
export const attemptOf = <Facts>(name: string) =>
  attempts<Facts>().find(
    // Another tab that is open meanwhile speaks for itself.
    (attempt) => attempt.name === name && (attempt.run === run || attempt.time <= run),
  )

export const forgetAttempt = (name: string) => keep(attempts().filter((attempt) => attempt.name !== name))

/** Gives the time by which this run knows it. */
export const keepAttempt = (name: string, facts?: unknown): number => {
  const time = Date.now()
  keep([...attempts(), { member: memberId(), run, name, time, facts }])
  return time
}
