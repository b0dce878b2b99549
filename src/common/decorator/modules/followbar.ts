import { localStorage } from '@/shell'
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../index'
import type { DecorateComponent, PageKey } from '../types'

/** With this `showtype` a bar once closed stays away for days. */
const staysClosed = '2'

/** Decides whether a page shows its follow bar. */
export class FollowbarModule extends ModuleMixin<'followbar'> {
  override beforeCreate(_block: DecorateComponent<'followbar'>, page: PageKey) {
    this.initFollowbar(page)
  }

  /** Shows the bar again on a new load, unless it is to stay away for days. */
  initFollowbar(page: PageKey) {
    const bar = this.barOf(page)
    if (!bar || bar.params.showtype === staysClosed) return
    localStorage.removeItem(this.closeTimeKey())
    this.show(page, true)
  }

  /** Hides the bar while the member's close lasts, and shows it otherwise. */
  closeFollowbar(page: PageKey) {
    const closedUntil = store.state.login.userInfo.id ? Number(localStorage.getItem(this.closeTimeKey())) : 0
    this.show(page, this.barOf(page)?.params.showtype !== staysClosed || closedUntil <= Date.now())
  }

  /** The bar closes on this page; where it stays away, for a week. */
  close(page: PageKey, showtype?: string) {
    if (showtype === staysClosed && store.state.login.userInfo.id) {
      localStorage.setItem(this.closeTimeKey(), String(Date.now() + 7 * 24 * 60 * 60 * 1000))
    }
    void decorator.getPage(page).setPageInfo({ followbar: { show: false } })
  }

  private show(page: PageKey, show: boolean) {
    // Closed on the home page it stays closed everywhere until the app starts anew.
    if (decorator.getPage('index').data.pageInfo.followbar?.show === false) return
    void decorator.getPage(page).setPageInfo({ followbar: { show } })
  }

  private barOf(page: PageKey) {
    return decorator.getPage(page).data.isTop.find((block) => block.id === 'followbar')
  }

  private closeTimeKey() {
    return `bar_closetime${store.state.login.userInfo.id ?? ''}`
  }
}

export const followbar = new FollowbarModule()
