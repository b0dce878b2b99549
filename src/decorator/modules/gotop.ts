import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import type { PageMixin } from '../base/PageMixin'
import { decorator } from '../instance'

/** Milliseconds without a scroll event after which the button is decided. */
const quiet = 50

/** Shows the go-top button below the height that its operator chose. */
class GotopModule extends ModuleMixin<'gotop'> {
  private timer?: ReturnType<typeof setTimeout>

  override beforeCreate(block: DecorateComponent<'gotop'>, page: PageKey) {
    void decorator.getPage(page).setPageInfo({ gotop: { ...block, params: { ...block.params, scrolltop: 0 } } })
  }

  onPageScroll({ scrollTop }: { scrollTop: number }, page: PageKey) {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => this.showAt(scrollTop, decorator.getPage(page)), quiet)
  }

  /** The page shows from its top. */
  onPageOnload(page: PageKey) {
    void decorator.getPage(page).setPageInfo({ gotop: { show: false, params: { scrolltop: 0 } } })
  }

  /** The page shows again where it was left. */
  showAt(scrollTop: number, page: PageMixin) {
    const { gotop } = page.data.pageInfo
    const height = Number(gotop?.params?.gotopheight ?? -1)
    if (!gotop || !(height >= 0)) return
    const show = scrollTop > height
    if (show !== gotop.show) void page.setPageInfo({ gotop: { show, params: { scrolltop: scrollTop } } })
  }
}

export const gotop = new GotopModule()
