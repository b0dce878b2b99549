/** Whether a setting says yes, which the back end and the back office write as "1" or 1. */
export const isOn = (setting: unknown) => Number(setting) === 1
