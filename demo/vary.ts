/** A number between the two bounds, which looks random and is always the same for the same seed. */
export const vary = (seed: number, from: number, to: number) => {
  const mixed = Math.imul((seed + 1) ^ 0x9e3779b9, 0x85ebca6b) >>> 0
  const fraction = ((mixed ^ (mixed >>> 13)) >>> 0) / 2 ** 32
  return from + Math.floor(fraction * (to - from + 1))
}

export const money = (value: number) => value.toFixed(2)

/** Repeats the items until there are `count` of them. */
export const repeated = <Item>(items: Item[], count: number): Item[] =>
  Array.from({ length: count }, (_, index) => items[index % items.length])
