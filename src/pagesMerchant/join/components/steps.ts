import type { Id } from '@/api/records/common'
import { settleStep, type SettledMerchant } from '@/api/records/settlement'
import { openManager, openPage } from '@/router/open'
import { store } from '@/store/join'

/** Opens the step at which the shopper left his application for a shop. Does nothing if he has a shop. */
export const openStep = ({ step, id, power_id, power_plan_id }: SettledMerchant, invite_code: Id) => {
  if (Number(step) === settleStep.settled) return undefined
  if (Number(step) === settleStep.applied) return openPage('/pagesMerchant/join/step2/index', { merchant_id: id })
  if (Number(step) === settleStep.helped) {
    return openPage('/pagesMerchant/join/step3/index', { merchant_id: id, plan_id: power_plan_id, power_id })
  }
  return openPage('/pagesMerchant/join/step1/index', { invite_code })
}

/** Opens the merchant's back office. Returns false if the mall has none that the app can open. */
export const openBackOffice = async (token: string) => {
  // After a reload, the page that loads the settings may not have been opened.
  if (!store.state.join.settings.wxapp) await store.dispatch('join/getSettledSetting')
  return openManager(store.state.join.settings.wxapp?.app_id, token)
}
