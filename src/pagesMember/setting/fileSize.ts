const units = ['KB', 'MB', 'GB']

/** Formats a number of bytes: 512B, 1.00KB. */
export const fileSize = (bytes: number) => {
  if (bytes < 1024) return `${Math.floor(bytes)}B`
  const power = Math.min(units.length, Math.floor(Math.log2(bytes) / 10))
  return (bytes / 1024 ** power).toFixed(2) + units[power - 1]
}
