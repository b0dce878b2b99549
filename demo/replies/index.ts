import { address } from './address'
import { article } from './article'
import { asset } from './asset'
import { chainShop } from './chainShop'
import { checkout } from './checkout'
import { commission } from './commission'
import { coupon } from './coupon'
import { creditShop } from './creditShop'
import { decorate } from './decorate'
import { draw } from './draw'
import { dropShop } from './dropShop'
import { favorite } from './favorite'
import { giftCard } from './giftCard'
import { good } from './good'
import { liver } from './liver'
import { login } from './login'
import { member } from './member'
import { merchant } from './merchant'
import { order } from './order'
import { others } from './others'
import { refund } from './refund'
import { reward } from './reward'
import { session } from './session'
import { setting } from './setting'
import { signIn } from './signIn'
import { team } from './team'
import { upload } from './upload'
import { verify, verifyCounting, writeOff } from './verification'

const tables = [
  address,
  article,
  asset,
  chainShop,
  checkout,
  commission,
  coupon,
  creditShop,
  decorate,
  draw,
  dropShop,
  favorite,
  giftCard,
  good,
  liver,
  login,
  member,
  merchant,
  order,
  others,
  refund,
  reward,
  session,
  setting,
  signIn,
  team,
  upload,
  verify,
  verifyCounting,
  writeOff,
]

/** Every call that the mall answers, by method and path. */
export const routes = new Map(tables.flat().map((route) => [`${route.method} ${route.path}`, route]))
