let isUnasked = false
let isUntouched = false

/**
 * Runs what the app does by itself, such as loading a page again when a sale begins. If one of its calls gets lost, the
 * shopper isn't told, as he has asked for nothing. This holds for the calls that are made before the work first waits.
 */
export const unasked = <Result>(work: () => Result): Result => {
  const before = isUnasked
  isUnasked = true
  try {
    return work()
  } finally {
    isUnasked = before
  }
}

/** Set while the shopper has come back to the app, and has done nothing yet. */
export const setUntouched = (value: boolean) => {
  isUntouched = value
}

/** What a call has to know of the moment in which it is made, as its reply may come much later. */
export const moment = () => ({
  isUnasked,
  /** A guest may have declined the login: he isn't asked for it again. */
  asksForLogin: !isUntouched && !isUnasked,
})
