import type { Id } from '@/api/records/common'
import type { DecorateComponent } from '@/api/records/design/types'
import { hasBindBySence } from '@/mall'
import { askForLogin, openLink, openOwnPage, openPage, toPage } from '@/router/open'
import { store } from '@/store'

/** Events of blocks about the member: account, coupons, points, commission and forms. */
export const memberEvents = {
  'bindmobile/clickBtn'({ params }: DecorateComponent<'bindmobile'>) {
    if (store.state.login.isLogin)
      openPage(params.mobile ? '/pagesMember/bindTel/index' : '/pagesMember/bindTel/mobile')
    else askForLogin()
  },
  'coupon/receiveCoupon'({ id, pick_type }: { id: Id; pick_type: string }) {
    if (Number(pick_type) === 1) openPage('/pagesMember/coupon/detail/index', { id })
    else openPage('/pagesMember/coupon/list/index')
  },
  'credit/clickBtn'({ type }: { type: string }) {
    if (type === 'credit') openPage('/pagesMember/credit/index')
    else if (type === 'order') openPage('/pagesOrder/list')
    else if (type === 'rule') openPage('/pagesMember/rules/index', { type: '2' })
    else openPage('/pagesCreditShop/list')
  },
  'credit/clickMemberInfo': () => openOwnPage('/pagesMember/memberInfo/index'),
  'distributor/checkLevel': toPage('/pagesCommission/level'),
  'distributor/goWithDraw': toPage('/pagesCommission/withdraw/index'),
  'distributor/checkCommission': toPage('/pagesCommission/toAccount'),
  'diyform/formFocus'() {
    if (!store.state.login.isLogin || hasBindBySence('submit_form')) askForLogin()
  },
  'logout/logout': async () => (await import('@/app/logOut')).logOut(),
  'member/clickIcon': ({ value }: { value: { params: { setlink?: string; set_wxappid?: string } } }) =>
    openLink(value.params.setlink, value.params.set_wxappid),
  'member/clickLevelInfo': ({ value }: { value: { params: { levellink?: string; level_wxappid?: string } } }) =>
    openLink(value.params.levellink, value.params.level_wxappid),
  'member/clickMemberInfo': toPage('/pagesMember/memberInfo/index'),
  'member/coupon': toPage('/pagesMember/coupon/list/index', { tabIndex: '2' }),
  'member/credit': toPage('/pagesMember/credit/index'),
  'member/giftCard': toPage('/pagesGiftCard/my/index'),
  'member/money': toPage('/pagesMember/balance/index'),
}
