import { home } from './home'

export { menus } from './menus'

/** The designed pages of each shop. */
export const designs = { 1: [home], 2: [home], 3: [home] }
