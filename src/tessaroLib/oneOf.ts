/** Whether the list contains the value. For validators of properties. */
export const oneOf = <Value>(value: unknown, list: readonly Value[]): value is Value =>
  list.some((entry) => entry === value)
