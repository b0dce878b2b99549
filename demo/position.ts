type Degrees = string | number

const radians = (degrees: Degrees) => (Number(degrees) * Math.PI) / 180

/** The distance between two places, in metres. */
export const metres = (from: { lat: Degrees; lng: Degrees }, to: { lat: Degrees; lng: Degrees }) => {
  const height = Math.sin((radians(to.lat) - radians(from.lat)) / 2) ** 2
  const width = Math.sin((radians(to.lng) - radians(from.lng)) / 2) ** 2
  return Math.round(
    12_742_000 * Math.asin(Math.sqrt(height + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * width)),
  )
}
