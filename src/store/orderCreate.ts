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

/** The fields that both calls of the checkout send, one to price the order and one to place it. */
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

/** `checkout/requests.ts` of the order pages names the fields that are sent to the mall. */
const emptyOrder = () => ({
  ...choices(),
  dispatch_status: dispatchStatus(),
  /** The address chosen last for each way of dispatch. */
  cacheAddressId: {} as ById<Id>,
  /** The query of the open order page, as JSON: after a reload the page finds by it that these choices are its own. */
  composed: '',
  /** The shopper has chosen another address, or another drop-ship record, on its own page. */
  changeAddress: false,
  changeDropInfo: false,
  /** The e-mail address for the keys of virtual products. */
  virtual_email: '',
  buyer_remark: '',
  merchant_buyer_remark: {} as ById<string>,
  deliveryTime: '',
  merchant_delivery_time: {} as ById<string>,
  /** The delivery times offered on later days, and today. */
  span_detail: [] as string[],
  span_detail_now: [] as string[],
  merchant_span_detail: {} as ById<string[]>,
  merchant_span_detail_now: {} as ById<string[]>,
})
type State = ReturnType<typeof emptyOrder>

/** The ways of dispatch that are on for both the product and the shop, in the shop's order. */
export const usableWays = (status: DispatchStatus) => {
  const sorted = (appStore.state.setting.systemSetting.dispatch_sort ?? '').split(',')
  return sorted.flatMap((code) => ways.filter((way) => way === code && canGo(way, status)))
}

/** Resets the choices, except for the buyer's name and number, which the next order page offers again. */
const clear = (state: State) => {
  const { goods_info, buyer_name, buyer_mobile, dispatch_status, cacheAddressId } = state
  const kept = { goods_info, buyer_name, buyer_mobile, dispatch_status }
  Object.assign(state, emptyOrder(), kept, { cacheAddressId: { ...cacheAddressId, [dispatch.express]: 0 } })
}

/** The order on the order page, before it is placed. */
export const orderCreate = {
  namespaced: true as const,
  state: emptyOrder,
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
    /**
     * Begins a new order. Nothing of a former one stays, such as its coupon, and the first usable way of dispatch is
     * chosen.
     */
    setDispatchStatus(state: State, status: Partial<DispatchStatus>) {
      clear(state)
      Object.assign(state.dispatch_status, status)
      state.dispatch_type = usableWays(state.dispatch_status)[0] ?? dispatch.express
    },
    clearOrder: clear,
    setInvoiceInfo(state: State, invoices: State['invoice_info']) {
      state.invoice_info = { ...invoices }
    },
    /** Sets the fields in the given order: `dispatch_type` has to come before the `address_id` that belongs to it. */
    setOrderCreateInfo(state: State, info: Partial<State>) {
      for (const [name, value] of Object.entries(info)) {
        Object.assign(state, { [name]: value })
        if (name === 'address_id')
          state.cacheAddressId = { ...state.cacheAddressId, [state.dispatch_type]: state.address_id }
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
