export const platformName = (): 'ios' | 'android' => {
  const { userAgent, maxTouchPoints } = navigator
  // A tablet of Apple gives itself out for a Mac.
  return /iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1) ? 'ios' : 'android'
}
