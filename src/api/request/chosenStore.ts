import { localStorage } from '@/shell/storage'

const key = 'sub_shop_id'

/** The id of the store in which the shopper buys, in a chain; empty until he has chosen one. Each call names it. */
export const chosenStore = () => localStorage.getItem(key) ?? ''

/** Only keeps the id: `keepChainShop` of the router also drops what was loaded from the former store. */
export const chooseStore = (id: string) => localStorage.setItem(key, id)
