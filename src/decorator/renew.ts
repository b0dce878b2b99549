type Members = Record<string, unknown>

const isObject = (value: unknown): value is Members => typeof value === 'object' && value !== null

/** Copies a value deeply, but reuses the parts of the old copy that are equal, so that Vue redraws only the others. */
export const renew = <Value>(old: unknown, value: Value): Value => {
  if (!isObject(value)) return value
  const isList = Array.isArray(value)
  const before = isObject(old) && Array.isArray(old) === isList ? old : undefined
  const names = Object.keys(value)
  const copy = (isList ? [] : {}) as Members
  for (const name of names) copy[name] = renew(before?.[name], value[name])
  const isSame =
    before && names.length === Object.keys(before).length && names.every((name) => copy[name] === before[name])
  return (isSame ? before : copy) as Value
}
