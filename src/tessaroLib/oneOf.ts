/** Whether a value is one of those that a property allows. */
export const oneOf = <Value>(value: unknown, list: readonly Value[]): value is Value =>
  list.some((entry) => entry === value)
