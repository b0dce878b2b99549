import { randomUUID } from 'node:crypto'
import { accountLog } from './seed/accountLog'
import { activities } from './seed/activities'
import { addresses } from './seed/addresses'
import { articles } from './seed/articles'
import { blank } from './seed/blank'
import { categories, onFloors } from './seed/categories'
import { chainShops } from './seed/chainShops'
import { cart, favorites, footprints, reducedCart, staleCart } from './seed/choices'
import { commissionWithdrawals } from './seed/commissionWithdrawals'
import { contacts } from './seed/contacts'
import { sentAwards } from './seed/contests'
import { coupons, heldCoupons } from './seed/coupons'
import { creditGoods } from './seed/creditGoods'
import { flagship } from './seed/flagship'
import { giftCardLog, giftCards } from './seed/giftCards'
import { goods } from './seed/goods'
import { history } from './seed/history'
import { liveRooms } from './seed/liveRooms'
import { members } from './seed/members'
import { merchants } from './seed/merchants'
import { merchantWithdrawals } from './seed/merchantWithdrawals'
import { messages } from './seed/messages'
import { notices } from './seed/notices'
import { orders } from './seed/orders'
import { pickUpPoints } from './seed/pickUpPoints'
import { prizes } from './seed/prizes'
import { redPackets } from './seed/redPackets'
import { reductions } from './seed/reductions'
import { refunds } from './seed/refunds'
import { senders } from './seed/senders'
import { settings } from './seed/settings'
import { signIns } from './seed/signIns'
import { specialActivities } from './seed/specialActivities'
import { specialGoods } from './seed/specialGoods'
import { specialOrders, specialRefunds } from './seed/specialOrders'
import { specialTeams } from './seed/specialTeams'
import { teams } from './seed/teams'
import { withdrawals } from './seed/withdrawals'
import type { ShopId } from './shopId'
import type { Speech } from './speech'

export interface Session {
  id: string
  memberId?: number
  /** Two accounts that this shopper may merge, as he has proved that the number of both is his. */
  mergeable?: { ids: number[]; mobile: string }
}

const seedShop = (shop: ShopId) => {
  const onSale = goods(shop)
  const sales = activities(onSale)
  const addressBook = addresses()
  const everything = [...onSale, ...specialGoods(shop)]
  const purchases = orders(onSale, addressBook)
  const specialPurchases = specialOrders(everything, addressBook)
  const past = history(everything)
  const people = members()
  const ownShop = shop === 2 ? flagship(onSale, categories(onSale)) : { goods: [], groups: [] }
  const goodsForAll = [...everything, ...ownShop.goods]
  return {
    shop,
    sessions: new Map<string, Session>(),
    settings: settings(shop),
    members: people,
    addresses: [...addressBook, ...past.addresses],
    ...blank(),
    giftCardOrders: past.giftCardOrders,
    merchantWithdrawals: [...merchantWithdrawals(), ...past.merchantWithdrawals],
    notices: notices(),
    pickUpPoints: pickUpPoints(),
    prizes: prizes(),
    merchants: shop === 2 ? merchants() : [],
    merchantGroups: ownShop.groups,
    goods: goodsForAll,
    /** The products of each store of a chain. A store is added when somebody first enters it. */
    shelves: new Map([[1, goodsForAll]]),
    categories: shop === 3 ? onFloors(categories(onSale)) : categories(onSale),
    activities: [...sales, ...specialActivities()],
    reductions: reductions(everything),
    teams: [...teams(sales), ...specialTeams(), ...past.teams],
    coupons: coupons(onSale),
    heldCoupons: heldCoupons(),
    accountLog: accountLog(people, [...purchases, ...specialPurchases]),
    withdrawals: withdrawals(),
    redPackets: redPackets(),
    sentAwards: sentAwards(),
    messages: messages(),
    articles: articles(onSale),
    liveRooms: liveRooms(onSale),
    giftCards: [...giftCards(), ...past.giftCards],
    giftCardLog: [...giftCardLog(), ...past.giftCardLog],
    senders: [...senders(), ...past.senders],
    commissionWithdrawals: commissionWithdrawals(),
    creditGoods: creditGoods(onSale),
    signIns: signIns(),
    chainShops: shop === 3 ? chainShops() : [],
    // Newest first.
    orders: [...purchases, ...specialPurchases, ...past.orders].sort((one, other) =>
      one.create_time < other.create_time ? 1 : -1,
    ),
    refunds: [...refunds(purchases), ...specialRefunds(specialPurchases), ...past.refunds],
    contacts: [...contacts(), ...past.contacts],
    cart: [...cart(onSale), ...reducedCart(), ...staleCart()],
    favorites: favorites(onSale),
    footprints: footprints(onSale),
  }
}

/** The state of one shop. */
export type State = ReturnType<typeof seedShop>

/** A reply that a test or a developer has planned for the next calls of a path. */
export interface PlannedReply {
  path: string
  error?: number | string
  message?: string
  data?: unknown
  status?: number
  lost?: boolean
  /** Milliseconds, or the range between which they vary. */
  delay?: number | [least: number, most: number]
  seed?: number
  times: number
}

interface Call {
  method: string
  path: string
  headers: Record<string, string>
  data: unknown
}

const start = () => ({
  shops: { 1: seedShop(1), 2: seedShop(2), 3: seedShop(3) } satisfies Record<ShopId, State>,
  /** Uploads, by the path at which they are served. */
  uploads: new Map<string, File>(),
  plannedReplies: [] as PlannedReply[],
  /** How replies are written: see `speeches`. */
  speech: 'plain' as Speech,
  calls: [] as Call[],
})

type Memory = ReturnType<typeof start>

/** Kept on the global object, as the development server loads this module again after every change. */
const holder = globalThis as typeof globalThis & { demoMall?: Memory }

export const memory = (): Memory => (holder.demoMall ??= start())

export const reset = () => {
  holder.demoMall = start()
}

// After a change of the code, parts that are new in the state come from the seed. What shoppers did stays.
if (holder.demoMall)
  for (const shop of [1, 2, 3] as const) holder.demoMall.shops[shop] = { ...seedShop(shop), ...memory().shops[shop] }

/** The state of a shop. A call that names no shop belongs to the one for which the app was started. */
export const shopOf = (id = process.env.SHOP): State => memory().shops[id === '2' ? 2 : id === '3' ? 3 : 1]

export const newSession = (state: State): Session => {
  const session = { id: randomUUID() }
  state.sessions.set(session.id, session)
  return session
}

/** The session with this id. A session from before a restart goes on as a guest's. */
export const sessionOf = (state: State, id: string | undefined): Session => {
  if (!id) return { id: '' }
  const session = state.sessions.get(id) ?? { id }
  state.sessions.set(id, session)
  return session
}
