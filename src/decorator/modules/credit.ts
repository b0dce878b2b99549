import { fresh, succeeded } from '@/api'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import type { RequestSettings } from '@/api/request/types'
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

/** Shows the member's name and points at the top of the points mall. */
class CreditModule extends ModuleMixin<'credit'> {
  override beforeCreate(_block: DecorateComponent<'credit'>, page: PageKey) {
    return this.showMember(page)
  }

  override onReturn(_block: DecorateComponent<'credit'>, page: PageKey) {
    return this.showMember(page, fresh)
  }

  private async showMember(page: PageKey, settings?: RequestSettings) {
    if (!(await this.isMember())) return
    const reply = await decorator.getPage('vipCenter').reqUserInfo({ ...settings, errorToast: false })
    if (!succeeded(reply)) return
    const { avatar, nickname, mobile, credit } = reply.data
    const textcredit = store.state.setting.systemSetting.credit_text || '积分'
    const info = { avatar, nickname: nickname || mobile || '-', textcredit, credit }
    await decorator.getPage(page).setPageInfo({ credit: { info } })
  }
}

export const credit = new CreditModule()
