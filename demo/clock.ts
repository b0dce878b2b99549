const pad = (value: number) => String(value).padStart(2, '0')

/** A time as the back end writes it: 2026-05-01 09:30:00. */
export const written = (moment: Date) =>
  `${moment.getFullYear()}-${pad(moment.getMonth() + 1)}-${pad(moment.getDate())} ` +
  `${pad(moment.getHours())}:${pad(moment.getMinutes())}:${pad(moment.getSeconds())}`

interface Distance {
  days?: number
  hours?: number
  minutes?: number
}

/** The time at this distance from now. Negative distances lie in the past. */
export const fromNow = ({ days = 0, hours = 0, minutes = 0 }: Distance = {}) =>
  written(new Date(Date.now() + ((days * 24 + hours) * 60 + minutes) * 60_000))
