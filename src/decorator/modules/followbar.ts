import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

/** With this `showtype` a bar once closed stays away for days. */
const staysClosed = '2'

/** Decides whether a page shows its follow bar. */
class FollowbarModule extends ModuleMixin<'followbar'> {
  override beforeCreate(_block: DecorateComponent<'followbar'>, page: PageKey) {
    this.initFollowbar(page)
  }

  /** Shows the bar again on a new load, unless it is to stay away for days. */
  initFollowbar(page: PageKey) {
    const bar = this.barOf(page)
    if (!bar) return
    if (bar.params.showtype !== staysClosed) localStorage.removeItem(this.closeTimeKey())
    // Whose close counts is known after the login check, which decides then.
    else if (store.state.login.isLogin === null) return
    this.decide(page)
  }

  /** The member is known: hides the bar of the page, and of the one on screen, while his close lasts. */
  closeFollowbar(page: PageKey) {
    this.decide(page)
    this.decide(decorator.data.curPageType)
  }

  /** The bar closes on this page; where it stays away, for a week. */
  close(page: PageKey, showtype?: string) {
    if (showtype === staysClosed && store.state.login.userInfo.id) {
      localStorage.setItem(this.closeTimeKey(), String(Date.now() + 7 * 24 * 60 * 60 * 1000))
    }
    void decorator.getPage(page).setPageInfo({ followbar: { show: false } })
  }

  private decide(page: PageKey) {
    const bar = this.barOf(page)
    if (!bar) return
    const closedUntil = store.state.login.userInfo.id ? Number(localStorage.getItem(this.closeTimeKey())) : 0
    this.show(page, bar.params.showtype !== staysClosed || closedUntil <= Date.now())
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
