/** Whether a setting says yes, which the back end and the back office write as "1" or 1. */
export const isOn = (setting: unknown) => Number(setting) === 1

/** Whether the shop has a feature, for which anything may stand but an empty value and the text "0". */
export const isThere = (feature: unknown) => Boolean(feature) && feature !== '0'
