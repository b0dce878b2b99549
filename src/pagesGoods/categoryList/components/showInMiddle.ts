/** Scrolls an entry of a row or a column to the middle, so that its neighbours are in reach. */
export const showInMiddle = (entry: unknown) => {
  if (entry instanceof Element) entry.scrollIntoView({ block: 'center', inline: 'center', behavior: 'smooth' })
}
