export { agreesToSum } from './agreesToSum'
export { begunBill } from './begunBill'
export { awaitMoney, enabledTypes, paidWhen, settle, type Bill, type PaymentEnd } from './payment'
