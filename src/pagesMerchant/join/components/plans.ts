import type { SettledPlan } from '@/api/records/settlement'
import { media } from '@/mall/media'
import { cssUrl } from '@/util'
import { cardStyleOf } from '../../components/cardStyle'

/** Whether help from friends can replace the fee. */
export const isHelpPlan = ({ type }: SettledPlan) => type === '0'

/** The id of the campaign in which friends help, or undefined if it hasn't been started. */
export const campaignOf = ({ power }: SettledPlan) => (power ? power.id : undefined)

export const helpText = (plan: SettledPlan) => (campaignOf(plan) ? '继续助力' : '开店助力')

/** Colours of a plan's card; `isPreset` is false if the operator uploaded a picture as its background. */
export const lookOf = ({ extend_field: { background_type, background_content } }: SettledPlan) => {
  if (Number(background_type) !== 0) {
    // A pale layer keeps the text readable on any picture.
    const veil = 'linear-gradient(90deg, rgb(255 255 255 / 90%), rgb(255 255 255 / 72%) 60%, transparent)'
    const background = `${veil}, ${cssUrl(media(background_content))} center / cover no-repeat`
    return { isPreset: false, background, color: '#212121' }
  }
  return { isPreset: true, ...(cardStyleOf(background_content) ?? cardStyleOf('1')!) }
}
