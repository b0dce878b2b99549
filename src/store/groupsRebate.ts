import { addModule, store as appStore } from '.'
import { groups } from './groups'

export const store = addModule(appStore, 'groupsRebate', groups)
