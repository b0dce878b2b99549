import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import { commentSettings } from '../designs/comment'
import { decorator } from '../instance'

/** Applies the default settings to a comments block for which the operator has chosen none. */
class DetailCommentModule extends ModuleMixin<'detail_comment'> {
  override beforeCreate({ style, params }: DecorateComponent<'detail_comment'>, page: PageKey) {
    if (String(params.showtype ?? '')) return
    const { showtype } = commentSettings.params
    const { detail_comment } = decorator.getPage(page).data.pageInfo
    return decorator.getPage(page).setPageInfo({
      detail_comment: {
        style: { ...commentSettings.style, ...style },
        // Last, as the page has already written the number of comments there.
        params: { ...commentSettings.params, ...params, showtype, ...detail_comment?.params },
      },
    })
  }
}

export const detail_comment = new DetailCommentModule()
