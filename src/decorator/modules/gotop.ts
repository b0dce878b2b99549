import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'
import type { PageMixin } from '../base/PageMixin'
import { decorator } from '../instance'

/** Milliseconds after the last scroll event until the button is shown or hidden. */
const quiet = 50

/** Shows the button that scrolls back to the top once the page is scrolled further than the operator chose. */
class GotopModule extends ModuleMixin<'gotop'> {
  private timer?: ReturnType<typeof setTimeout>

  override beforeCreate(block: DecorateComponent<'gotop'>, page: PageKey) {
    void decorator.getPage(page).setPageInfo({ gotop: { ...block, params: { ...block.params, scrolltop: 0 } } })
  }

  onPageScroll({ scrollTop }: { scrollTop: number }, page: PageKey) {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => this.showAt(scrollTop, decorator.getPage(page)), quiet)
  }

  /** Hides the button for a page that opens at its top. */
  onPageOnload(page: PageKey) {
    void decorator.getPage(page).setPageInfo({ gotop: { show: false, params: { scrolltop: 0 } } })
  }

  /** Shows or hides the button for a page that is scrolled this far. */
  showAt(scrollTop: number, page: PageMixin) {
    const { gotop } = page.data.pageInfo
    const height = Number(gotop?.params?.gotopheight ?? -1)
    if (!gotop || !(height >= 0)) return
    const show = scrollTop > height
    if (show !== gotop.show) void page.setPageInfo({ gotop: { show, params: { scrolltop: scrollTop } } })
  }
}

export const gotop = new GotopModule()
