import type { VerifyDetail } from '@/api/records/verification'

/** What the look-up of a verification code gave, by code; only the last one is kept. */
type Info = Record<string, VerifyDetail>

const state = () => ({ info: {} as Info })

export const writeOff = {
  namespaced: true as const,
  state,
  mutations: {
    setInfo(of: ReturnType<typeof state>, info: Info) {
      of.info = info
    },
  },
}
