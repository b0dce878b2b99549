import { turnWheels } from './wheels'

/** The wheels for date and time; `next` separates a part from the one after it. */
const units = [
  { name: '年', start: 1900, next: '-' },
  { name: '月', start: 1, next: '-' },
  { name: '日', start: 1, next: ' ' },
  { name: '时', start: 0, next: ':' },
  { name: '分', start: 0, next: '' },
]

/** The first wheel that each kind shows, and the one after its last. */
const kinds = { date: [0, 3], time: [3, 5], datetime: [0, 5] } as const

const twoDigits = (value: number) => String(value).padStart(2, '0')

const valuesOf = ([year, month]: number[]) =>
  [200, 12, new Date(year, month, 0).getDate(), 24, 60].map((length, index) =>
    Array.from({ length }, (_, place) => twoDigits(place + units[index].start) + units[index].name),
  )

const present = () => {
  const now = new Date()
  return [now.getFullYear(), now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes()]
}

/** Lets the shopper choose a date ("2026-05-01"), a time ("08:30") or both. Resolves to undefined if he cancels. */
export const pickMoment = async (kind: keyof typeof kinds, value = '', title = ''): Promise<string | undefined> => {
  const [first, end] = kinds[kind]
  const shown = units.slice(first, end)
  const given = value.match(/\d+/g)?.map(Number) ?? []
  const parts = present()
    .slice(first, end)
    .map((part, index) => given[index] ?? part)

  const chosen = await turnWheels({
    title,
    columns: (places) => valuesOf(places.map((place, index) => place + shown[index].start)).slice(first, end),
    selected: parts.map((part, index) => part - shown[index].start),
  })
  return chosen
    ?.map((place, index) => twoDigits(place + shown[index].start))
    .reduce((text, part, index) => text + shown[index - 1].next + part)
}
