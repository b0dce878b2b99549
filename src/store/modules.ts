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
import { setting } from './setting'
import { writeOff } from './writeOff'

/** The modules that the first page needs, named by their files. All others call `addModule`. */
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
  setting,
  writeOff,
}
