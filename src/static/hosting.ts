/** Whether the shop's web build is hosted on the Vexo platform, which writes page addresses behind a "#". */
export const APP_ISVEXO: boolean = false
