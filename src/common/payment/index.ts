export { begunBill } from './begunBill'
export { awaitMoney, enabledTypes, settle, type Bill, type PaymentEnd } from './payment'
export { requestPayment } from './requestPayment'
