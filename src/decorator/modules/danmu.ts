import { api, successOf } from '@/api'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

const ownEntries = '2'

/** Loads the shop's recent orders and shows them floating over the page. */
class DanmuModule extends ModuleMixin<'danmu'> {
  override async beforeCreate(block: DecorateComponent<'danmu'>, page: PageKey) {
    const data = await this.getDanmu(block)
    await decorator.getPage(page).setPageInfo({ danmu: { show: data.length > 0, data } })
  }

  private async getDanmu({ params, data }: DecorateComponent<'danmu'>) {
    const { starttime, endtime } = params
    const datatype = String(params.datatype ?? '')
    if (datatype === ownEntries) return data
    const span = datatype === '0' ? { start_second: starttime, end_second: endtime } : {}
    const reply = await successOf(
      api.decorateApi.getNewDanmu({ type: datatype, ...span }, { cache: 10000, errorToast: false }),
    )
    return (reply?.list ?? []).map((order) => ({ ...order, imgurl: order.avatar }))
  }
}

export const danmu = new DanmuModule()
