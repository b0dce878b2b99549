import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import { commentSettings } from '../designs/comment'
import { decorator } from '../instance'

/** Gives comments that no operator has designed the look of the built-in ones. */
class DetailCommentModule extends ModuleMixin<'detail_comment'> {
  override beforeCreate({ style, params }: DecorateComponent<'detail_comment'>, page: PageKey) {
    if (params.showtype) return
    const { showtype } = commentSettings.params
    const { detail_comment } = decorator.getPage(page).data.pageInfo
    return decorator.getPage(page).setPageInfo({
      detail_comment: {
        style: { ...commentSettings.style, ...style },
        // The page itself writes how many comments there are.
        params: { ...commentSettings.params, ...params, showtype, ...detail_comment?.params },
      },
    })
  }
}

export const detail_comment = new DetailCommentModule()
