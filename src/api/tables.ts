import { articleApi } from './article'
import { chainApi } from './chain'
import { chainShopApi } from './chainShop'
import { commissionApi } from './commission'
import { consumeDrawApi } from './consumeDraw'
import { creditShopApi } from './creditShop'
import { decorateApi } from './decorate'
import { downloadApi } from './download'
import { dropShopApi } from './dropShip'
import type { EndpointTable } from './endpoint'
import { giftCardApi } from './giftCard'
import { goodApi } from './good'
import { individuationShareApi } from './individuationShare'
import { ladderApi } from './ladder'
import { liverApi } from './liver'
import { loginApi } from './login'
import { memberApi } from './member'
import { merchantsApi } from './merchants'
import { orderApi } from './order'
import { othersApi } from './others'
import { performanceAwardApi } from './performanceAward'
import { settingApi } from './setting'
import { signInApi } from './signIn'
import { verifyApi } from './verify'
import { verifyCountingApi } from './verifyCounting'
import { writeOffApi } from './writeoff'

/** Every endpoint of the back end, by area. */
export const tables = {
  articleApi,
  chainApi,
  chainShopApi,
  commissionApi,
  consumeDrawApi,
  creditShopApi,
  decorateApi,
  downloadApi,
  dropShopApi,
  giftCardApi,
  goodApi,
  individuationShareApi,
  ladderApi,
  liverApi,
  loginApi,
  memberApi,
  merchantsApi,
  orderApi,
  othersApi,
  performanceAwardApi,
  settingApi,
  signInApi,
  verifyApi,
  verifyCountingApi,
  writeOffApi,
} satisfies Record<string, EndpointTable>
