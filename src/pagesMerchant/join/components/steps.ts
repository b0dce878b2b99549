import type { Id } from '@/api/records/common'
import type { SettledMerchant } from '@/api/records/settlement'
import { openManager, openPage } from '@/router/open'
import { store } from '@/store/join'

export const settled = 3

/** Opens the page on which the shopper goes on to settle in; whoever has a shop needs none. */
export const openStep = ({ step, id, power_id, power_plan_id }: SettledMerchant, invite_code: Id) => {
  if (Number(step) === settled) return undefined
  if (Number(step) === 1) return openPage('/pagesMerchant/join/step2/index', { merchant_id: id })
  if (Number(step) === 2) {
    return openPage('/pagesMerchant/join/step3/index', { merchant_id: id, plan_id: power_plan_id, power_id })
  }
  return openPage('/pagesMerchant/join/step1/index', { invite_code })
}

/** Leads a merchant to where he manages his shop; false where the mall has no such place. */
export const openSeller = async (token: string) => {
  // A reload may have brought him here without the first page.
  if (!store.state.join.settings.wxapp) await store.dispatch('join/getSettledSetting')
  return openManager(store.state.join.settings.wxapp?.app_id, token)
}
