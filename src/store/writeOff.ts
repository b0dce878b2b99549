/** What the look-up of a verification code gave, by code. */
type Info = Record<string, Record<string, unknown>>

export const writeOff = {
  namespaced: true as const,
  state: () => ({ info: {} as Info }),
}
