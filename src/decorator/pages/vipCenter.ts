import { api, succeeded } from '@/api'
import { designedPage } from '@/api/records/design/types'
import type { MemberRecord } from '@/api/records/member'
import type { RequestSettings } from '@/api/request/types'
import { store } from '@/store'
import { pageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'
import { decorator } from '../instance'

/** The member centre. Its first block shows the logged-in member, whom other pages load from here too. */
class VipCenterDecoratorPage extends PageMixin {
  constructor() {
    super(
      { store: 'vipcenterPage', pageType: designedPage.memberCentre, routes: ['/pagesMember/index/index'] },
      pageState(),
    )
  }

  override onLoad() {
    super.onLoad()
    decorator.getModule('gotop').onPageOnload(designedPage.memberCentre)
  }

  override onUnload() {
    this.clearForms()
  }

  /** Removes the member's data from the first block. */
  initMember() {
    const info = { avatar: '', nickname: '', levelname: '', money: '', credit: '', gift_card_count: '' }
    this.clearPageInfo(['member', 'bindmobile'])
    void this.setPageInfo({ member: { info: { ...info, ...this.words() }, params: { is_verify: '0' } } })
  }

  /** Loads the logged-in member and updates him in the store. */
  async reqUserInfo(settings?: RequestSettings) {
    const reply = await api.memberApi.getUserInfo({}, settings)
    // 302 marks a reply out of the cache: the store has its data already.
    if (succeeded(reply) && reply.StatusCode !== 302) store.commit('login/setUserInfo', reply.data)
    return reply
  }

  /** Loads the member and shows him in the first block, which stays empty for a guest. */
  async getUserInfo(settings?: RequestSettings) {
    const { isLogin, userInfo } = store.state.login
    // The same member's last figures stay until the new ones are loaded.
    if (!isLogin || String(this.data.pageInfo.member?.info?.id) !== String(userInfo.id)) this.initMember()
    if (!isLogin) return undefined
    // Right after a login the app may know nothing but the member's id.
    if (userInfo.nickname !== undefined) this.showMember(userInfo)
    const reply = await this.reqUserInfo(settings)
    if (!succeeded(reply)) return reply
    const { data, merchant, gift_card, is_verify } = reply
    this.showMember(data)
    void this.setPageInfo({
      member: {
        info: { gift_card_count: gift_card?.active_count ?? 0 },
        params: {
          is_verify: is_verify ?? '0',
          enterMyShop: Boolean(Number(merchant?.is_settled)),
          wxapp_auth_token: merchant?.wxapp_auth_token ?? '',
          wxappid: merchant?.app_id ?? '',
        },
      },
    })
    return reply
  }

  private showMember({
    id,
    avatar,
    nickname,
    mobile,
    level_name,
    balance,
    credit,
    coupon_total,
  }: Partial<MemberRecord>) {
    void this.setPageInfo({
      member: {
        info: {
          id,
          avatar,
          nickname: nickname || mobile || '-',
          levelname: level_name,
          ...this.words(),
          card_title: store.state.setting.giftSetting.card_title,
          money: balance,
          credit,
          coupon: String(coupon_total ?? 0),
        },
      },
      bindmobile: { params: mobile ? { title: `已绑定手机${mobile}`, mobile, show: false } : { mobile } },
    })
  }

  private words() {
    const { balance_text, credit_text } = store.state.setting.systemSetting
    return { textmoney: balance_text || '余额', textcredit: credit_text || '积分' }
  }
}

export const vipCenter = new VipCenterDecoratorPage()
