import { appointment } from './appointment'
import { article } from './article'
import { cart } from './cart'
import { chain } from './chain'
import { chainShop } from './chainShop'
import { commission } from './commission'
import { consumeDraw } from './consumeDraw'
import { creditShop } from './creditShop'
import { custom } from './custom'
import { customer } from './customer'
import { customService } from './customService'
import { download } from './download'
import { dropShip } from './dropShip'
import { giftCard } from './giftCard'
import { good } from './good'
import { home } from './home'
import { ladder } from './ladder'
import { login } from './login'
import { member } from './member'
import { memberAudit } from './memberAudit'
import { merchant } from './merchant'
import { order } from './order'
import { others } from './others'
import { performanceAward } from './performanceAward'
import { signIn } from './signIn'
import { verify } from './verify'
import { verifyCounting } from './verifyCounting'
import { writeoff } from './writeoff'

export const routes = [
  ...appointment,
  ...article,
  ...cart,
  ...chain,
  ...chainShop,
  ...commission,
  ...consumeDraw,
  ...creditShop,
  ...custom,
  ...customService,
  ...customer,
  ...download,
  ...dropShip,
  ...giftCard,
  ...good,
  ...home,
  ...ladder,
  ...login,
  ...member,
  ...memberAudit,
  ...merchant,
  ...order,
  ...others,
  ...performanceAward,
  ...signIn,
  ...verify,
  ...verifyCounting,
  ...writeoff,
]
