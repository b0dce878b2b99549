import type { VerifyDetail } from '@/api/records/verification'

/** The order that belongs to a verification code, by code; only the last one is kept. */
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
