import type { Flag, Id, Numeric } from '@/api/records/common'
import type { DropShipRecord } from '@/api/records/dropShip'
import type { InvoiceRecord } from '@/api/records/order'
import { store } from './instance'

export interface OrderedGoods {
  goods_id: Id
  /** 0 for goods without options. */
  option_id: Id
  total: Numeric
}

export interface OrderedSlot {
  /** The day as "2024-05-01". */
  date: string
  appointment_id: Id
  total: Numeric
}

/** The team in which the shopper buys: an open one that he joins, or his own. */
export interface ExtendParams {
  is_join: Flag
  /** "1": the price falls with the size of the team; its level counts from 1. */
  is_ladder?: Flag
  ladder?: Numeric
  team_id?: Id
  activity_id?: Id
}

/** What the goods offer ("1") and the shop has switched on (1), by way of dispatch. */
const dispatchStatus = () => ({
  dispatch_express: '0' as Numeric,
  dispatch_intracity: '0' as Numeric,
  dispatch_verify: '1' as Numeric,
  express_enable: 0 as Numeric,
  intracity_enable: 0 as Numeric,
  verify_enable: 0 as Numeric,
})
export type DispatchStatus = ReturnType<typeof dispatchStatus>

const noInvoice = () => ({
  invoice_title: '',
  invoice_is_electronic: '' as Numeric,
  invoice_is_company: '' as Numeric,
  invoice_number: '',
  invoice_address: '',
})

/** With several merchants most choices are made for each; such records are keyed by `sub_shop_id`. */
type ByShop<Choice> = Record<string, Choice>

const state = () => ({
  /** 10 by express, 20 picked up at a point, 30 within the city; 0 for what is not sent. */
  dispatch_type: '10',
  dispatch_status: dispatchStatus(),
  /** The shipping address, or the pick-up point where one fetches the goods; 0 while none is chosen. */
  address_id: 0 as Id,
  /** The address chosen last, by way of dispatch. */
  cacheAddressId: {} as Record<string, Id>,
  /** Another address, or another drop-ship record, was chosen on a page of its own. */
  changeAddress: false,
  changeDropInfo: false,
  merchant_address_id: {} as ByShop<Id>,
  goods_info: [{ goods_id: '', option_id: '', total: '' }] as OrderedGoods[],
  appointment_info: [] as OrderedSlot[] | ByShop<OrderedSlot[]>,
  extend_params: null as ExtendParams | null,
  /** Where the keys of virtual goods are sent. */
  virtual_email: '',
  buyer_remark: '',
  merchant_buyer_remark: {} as ByShop<string>,
  /** Who picks the goods up. */
  buyer_name: '',
  buyer_mobile: '',
  ...noInvoice(),
  invoice_info: {} as ByShop<InvoiceRecord>,
  deliveryTime: '',
  merchant_delivery_time: {} as ByShop<string>,
  /** The times offered on later days, and today. */
  span_detail: [] as string[],
  span_detail_now: [] as string[],
  merchant_span_detail: {} as ByShop<string[]>,
  merchant_span_detail_now: {} as ByShop<string[]>,
  select_coupon_id: '' as Id,
  merchant_select_coupon_id: {} as ByShop<Id>,
  /** 1: balance and points pay what they can. */
  deduct_balance: 1,
  deduct_credit: 1,
  select_gift_card_id: '' as Id,
  drop_ship_info: null as Partial<DropShipRecord> | null,
  /** How the warehouse sends the order. */
  warehouse_data: { printer_id: '', dispatch_id: '', express_company: '', express_company_text: '' } as Record<
    string,
    Numeric
  >,
  warehouse_id: '' as Id,
})
type State = ReturnType<typeof state>

const ways = [
  { type: '10', offered: 'dispatch_express', enabled: 'express_enable' },
  { type: '20', offered: 'dispatch_verify', enabled: 'verify_enable' },
  { type: '30', offered: 'dispatch_intracity', enabled: 'intracity_enable' },
] as const

/** The first way of dispatch, in the shop's order, that the goods offer and the shop has switched on. */
const firstWay = (status: DispatchStatus) => {
  const sorted = (store.state.setting.systemSetting.dispatch_sort ?? '').split(',')
  const isUsable = (type: string) =>
    ways.some((way) => way.type === type && Number(status[way.offered]) === 1 && Number(status[way.enabled]) === 1)
  return sorted.find(isUsable) ?? '10'
}

/** The order that the shopper is putting together. */
export const orderCreate = {
  namespaced: true as const,
  state,
  mutations: {
    setGoodsInfo(state: State, goods: (Omit<OrderedGoods, 'option_id'> & { option_id?: Id })[]) {
      state.goods_info = goods.map(({ goods_id, option_id, total }) => ({ goods_id, option_id: option_id || 0, total }))
    },
    setappointmentInfo(state: State, slots: State['appointment_info']) {
      state.appointment_info = slots
    },
    setGroupsInfo(state: State, team: ExtendParams | null) {
      state.extend_params = team
    },
    /** Also decides how the order is sent at first. */
    setDispatchStatus(state: State, status: Partial<DispatchStatus>) {
      Object.assign(state.dispatch_status, status)
      state.dispatch_type = firstWay(state.dispatch_status)
    },
    setInvoiceInfo(state: State, invoices: State['invoice_info']) {
      state.invoice_info = { ...invoices }
    },
    /** In the order given: an address belongs to the way of dispatch that is chosen by then. */
    setOrderCreateInfo(state: State, info: Partial<State>) {
      for (const [name, value] of Object.entries(info)) {
        Object.assign(state, { [name]: value })
        if (name === 'address_id') state.cacheAddressId[state.dispatch_type] = state.address_id
      }
    },
    setOrderDeliverTime(state: State, time?: string) {
      state.deliveryTime = time || ''
    },
    clearInvoiceInfo(state: State) {
      Object.assign(state, noInvoice())
    },
    setDropInfo(state: State, record: Partial<DropShipRecord>) {
      state.drop_ship_info = { ...record }
    },
    setChangeDrop(state: State, isChanged: boolean) {
      state.changeDropInfo = isChanged
    },
  },
}
