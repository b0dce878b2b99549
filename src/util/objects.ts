const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null
const isRecord = (value: unknown): value is Record<string, unknown> =>
  Object.prototype.toString.call(value) === '[object Object]'

/**
 * A deep copy of lists and records; functions are shared. Dates and other objects don't survive: they become empty
 * records.
 */
export const deepCopy = <T>(source: T, target?: object): T => {
  if (typeof source !== 'object') return source
  const copy = (target ?? (Array.isArray(source) ? [] : {})) as Record<string, unknown>
  for (const [key, value] of Object.entries(source ?? {})) copy[key] = isObject(value) ? deepCopy(value) : value
  return copy as T
}

/** Whether two values are equal, down to the last level of their lists and records. */
export const deepCompare = (a: unknown, b: unknown): boolean => {
  if (a === b) return true
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((entry, index) => deepCompare(entry, b[index]))
  }
  if (!isRecord(a) || !isRecord(b)) return false
  const keys = Object.keys(a)
  return keys.length === Object.keys(b).length && keys.every((key) => key in b && deepCompare(a[key], b[key]))
}

/** Merges the source into the target, also within nested records; lists and plain values are replaced. */
export const deepMerge = <T>(target: T, source: unknown): T => {
  if (target === source || !isObject(source) || typeof target !== 'object') return target
  if (target === null) return source as T
  const merged = target as Record<string, unknown>
  for (const key in source) {
    // Data from outside must not change the prototype of all objects.
    if (key === '__proto__') continue
    const value = (source as Record<string, unknown>)[key]
    merged[key] = isRecord(merged[key]) ? deepMerge(merged[key], value) : value
  }
  return target
}

/** Like `deepCopy`, but copies dates too, and throws for other objects. */
export const clone = <T>(source: T): T => {
  if (!isObject(source)) return source
  if (source instanceof Date) return new Date(source) as T & Date
  if (!Array.isArray(source) && !isRecord(source)) throw new Error("Unable to clone obj! Its type isn't supported.")
  const copy = (Array.isArray(source) ? [] : {}) as Record<string, unknown>
  for (const [key, value] of Object.entries(source)) copy[key] = clone(value)
  return copy as T
}

/** The named fields of a record, in the record's own order. */
export const pick = <Source extends object, Name extends string & keyof Source>(
  source: Source,
  names: readonly Name[],
) => {
  const isNamed = ([name]: [string, unknown]) => (names as readonly string[]).includes(name)
  return Object.fromEntries(Object.entries(source).filter(isNamed)) as Pick<Source, Name>
}

export const isEmptyObject = (record: object) => !Object.keys(record).length

/** Parses a list or record that was written as JSON; returns undefined if there is none, or the text is damaged. */
export const readJson = <Value>(text: string): Value | undefined => {
  // While the app starts, an error would cost a tenth of the time: for its trace the browser parses the whole file again.
  if (!text) return undefined
  try {
    const value = JSON.parse(text) as Value
    return typeof value === 'object' ? (value ?? undefined) : undefined
  } catch {
    return undefined
  }
}
