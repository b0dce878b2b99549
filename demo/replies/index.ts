import { address } from './address'
import { asset } from './asset'
import { chainShop } from './chainShop'
import { checkout } from './checkout'
import { coupon } from './coupon'
import { decorate } from './decorate'
import { dropShop } from './dropShop'
import { favorite } from './favorite'
import { giftCard } from './giftCard'
import { good } from './good'
import { login } from './login'
import { member } from './member'
import { order } from './order'
import { others } from './others'
import { refund } from './refund'
import { reward } from './reward'
import { session } from './session'
import { setting } from './setting'
import { signIn } from './signIn'
import { team } from './team'
import { upload } from './upload'

const tables = [address, asset, chainShop, checkout, coupon, favorite, reward, decorate, dropShop, giftCard, good, login, member, order, others, refund, session, setting, signIn, team, upload]

/** Every call that the mall answers, by method and path. */
export const routes = new Map(tables.flat().map((route) => [`${route.method} ${route.path}`, route]))
