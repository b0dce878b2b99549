import { chainShop } from './chainShop'
import { clientid } from './clientid'
import { commissionSet } from './commissionSet'
import { coupon } from './coupon'
import { customService } from './customService'
import { decorate } from './decorate'
import { form } from './form'
import { loading } from './loading'
import { login } from './login'
import { member } from './member'
import { network } from './network'
import { order } from './order'
import { orderCreate } from './orderCreate'
import { permit } from './permit'
import { quickPurchase } from './quickPurchase'
import { setting } from './setting'
import { writeOff } from './writeOff'

/** One module a concern, named by its file. */
export const modules = {
  chainShop,
  clientid,
  commissionSet,
  coupon,
  customService,
  decorate,
  form,
  loading,
  login,
  member,
  network,
  order,
  orderCreate,
  permit,
  quickPurchase,
  setting,
  writeOff,
}
