import type { ById, InvoiceRequest, OrderChoices, OrderedGoods, TeamParameters } from '@/api/records/checkout'
import type { Id } from '@/api/records/common'
import type { DropShipRecord } from '@/api/records/dropShip'
import { dispatch } from '@/api/records/order'
import { canGo, ways, type DispatchStatus } from '@/common/dispatch'
import { addModule, store as appStore } from '.'

const dispatchStatus = (): DispatchStatus => ({
  dispatch_express: '0',
  dispatch_intracity: '0',
  dispatch_verify: '1',
  express_enable: 0,
  intracity_enable: 0,
  verify_enable: 0,
})

export const noInvoice = (): InvoiceRequest => ({
  invoice_title: '',
  invoice_is_electronic: '',
  invoice_is_company: '',
  invoice_number: '',
  invoice_address: '',
})

/** What the confirmation and the creation of the order are sent. */
const choices = (): OrderChoices => ({
  ...noInvoice(),
  dispatch_type: dispatch.express,
  address_id: 0,
  merchant_address_id: {},
  goods_info: [{ goods_id: '', option_id: '', total: '' }],
  appointment_info: [],
  extend_params: null,
  buyer_name: '',
  buyer_mobile: '',
  invoice_info: {},
  select_coupon_id: '',
  merchant_select_coupon_id: {},
  deduct_credit: 1,
  deduct_balance: 1,
  select_gift_card_id: '',
  drop_ship_info: null,
  warehouse_data: { printer_id: '', dispatch_id: '', express_company: '', express_company_text: '' },
  warehouse_id: '',
})

const fresh = () => ({
  ...choices(),
  dispatch_status: dispatchStatus(),
  /** The address chosen last, by way of dispatch. */
  cacheAddressId: {} as ById<Id>,
  /** The address of the order page that is open, until it closes. */
  composed: '',
  /** Another address, or another drop-ship record, was chosen on a page of its own. */
  changeAddress: false,
  changeDropInfo: false,
  /** Where the keys of virtual goods are sent. */
  virtual_email: '',
  buyer_remark: '',
  merchant_buyer_remark: {} as ById<string>,
  deliveryTime: '',
  merchant_delivery_time: {} as ById<string>,
  /** The times offered on later days, and today. */
  span_detail: [] as string[],
  span_detail_now: [] as string[],
  merchant_span_detail: {} as ById<string[]>,
  merchant_span_detail_now: {} as ById<string[]>,
})
type State = ReturnType<typeof fresh>

/** The ways of dispatch, in the shop's order, that the goods offer and the shop has switched on. */
export const usableWays = (status: DispatchStatus) => {
  const sorted = (appStore.state.setting.systemSetting.dispatch_sort ?? '').split(',')
  return sorted.flatMap((code) => ways.filter((way) => way === code && canGo(way, status)))
}

/** Whoever picked up the last order is offered for the next one. */
const clear = (state: State) => {
  const { goods_info, buyer_name, buyer_mobile, dispatch_status, cacheAddressId } = state
  const kept = { goods_info, buyer_name, buyer_mobile, dispatch_status }
  Object.assign(state, fresh(), kept, { cacheAddressId: { ...cacheAddressId, [dispatch.express]: 0 } })
}

/** The order that the shopper is putting together. */
export const orderCreate = {
  namespaced: true as const,
  state: fresh,
  mutations: {
    setGoodsInfo(state: State, goods: (Omit<OrderedGoods, 'option_id'> & { option_id?: Id })[]) {
      state.goods_info = goods.map(({ goods_id, option_id, total }) => ({ goods_id, option_id: option_id || 0, total }))
    },
    setappointmentInfo(state: State, slots: State['appointment_info']) {
      state.appointment_info = slots
    },
    setGroupsInfo(state: State, team: TeamParameters | null) {
      state.extend_params = team
    },
    /** Begins an order, without the coupon and the gift card of one that was left, and decides how it is sent at first. */
    setDispatchStatus(state: State, status: Partial<DispatchStatus>) {
      clear(state)
      Object.assign(state.dispatch_status, status)
      state.dispatch_type = usableWays(state.dispatch_status)[0] ?? dispatch.express
    },
    clearOrder: clear,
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

export const store = addModule(appStore, 'orderCreate', orderCreate)
