/**
 * Whether a flag is set. The back end and the back office write it as "1" or 1; the text "0" would be true in an `if`.
 */
export const isOn = (setting: unknown) => Number(setting) === 1

/** Whether the shop has a feature: any value means yes, except for an empty one and the text "0". */
export const isThere = (feature: unknown) => Boolean(feature) && feature !== '0'
