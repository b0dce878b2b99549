import { api, successOf } from '@/api'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'

/** Fills notice blocks with the shop's latest notices. */
class NoticeModule extends ModuleMixin<'notice'> {
  override async beforeCreate(block: DecorateComponent<'notice'>, page: PageKey) {
    const { noticedata, noticenum } = block.params
    if (Number(noticedata)) return
    // Removes the lines of the design, which are only samples.
    await this.fillBlock(block, page)
    const reply = await successOf(api.decorateApi.getNotice({ limit: noticenum || 5 }))
    const data =
      reply?.list.map(({ id, link, title }) => ({ id, linkurl: link, title })) ?? this.changesOf(block, page)?.data
    // Without notices there is nothing to show but an empty bar.
    await this.updateBlock(block, page, { data, show: Boolean(data?.length) })
  }
}

export const notice = new NoticeModule()
