/**
 * Milliseconds after which designs, and the data of their blocks, are loaded again when their page shows: the app may
 * stay open for days.
 */
export const lifetime = 30 * 60_000
