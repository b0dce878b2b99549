import type { Route } from '../reply'
import { address } from './address'
import { appointment } from './appointment'
import { article } from './article'
import { asset } from './asset'
import { ladder, performanceAward } from './award'
import { chainShop } from './chainShop'
import { checkout } from './checkout'
import { commission } from './commission'
import { coupon } from './coupon'
import { creditShop } from './creditShop'
import { decorate } from './decorate'
import { delivery } from './delivery'
import { draw } from './draw'
import { dropShop } from './dropShop'
import { earnings } from './earnings'
import { favorite } from './favorite'
import { giftCard } from './giftCard'
import { good } from './good'
import { liver } from './liver'
import { login } from './login'
import { member } from './member'
import { merchant } from './merchant'
import { merchantJoin } from './merchantJoin'
import { order } from './order'
import { chain, others } from './others'
import { refund } from './refund'
import { reward } from './reward'
import { session } from './session'
import { setting } from './setting'
import { download, share } from './share'
import { signIn } from './signIn'
import { team } from './team'
import { upload } from './upload'
import { verify, verifyCounting, writeOff } from './verification'

const tables = [
  address,
  appointment,
  article,
  asset,
  chain,
  chainShop,
  checkout,
  commission,
  coupon,
  creditShop,
  decorate,
  delivery,
  download,
  draw,
  dropShop,
  earnings,
  favorite,
  giftCard,
  good,
  ladder,
  liver,
  login,
  member,
  merchant,
  merchantJoin,
  order,
  others,
  performanceAward,
  refund,
  reward,
  session,
  setting,
  share,
  signIn,
  team,
  upload,
  verify,
  verifyCounting,
  writeOff,
]

/** All endpoints of the demo mall, by method and path. */
export const routes = new Map<string, Route>()

for (const route of tables.flat()) {
  const call = `${route.method} ${route.path}`
  if (routes.has(call)) throw new Error(`Two replies answer ${call}`)
  routes.set(call, route)
}
