import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

/** The `showtype` of a bar that stays hidden for a week after a member has closed it. */
const staysClosed = '2'

/** Decides whether a page shows its follow bar. */
class FollowbarModule extends ModuleMixin<'followbar'> {
  override beforeCreate(_block: DecorateComponent<'followbar'>, page: PageKey) {
    this.initFollowbar(page)
  }

  /** Shows the bar when a page's design is set, unless the member has closed it for a week. */
  initFollowbar(page: PageKey) {
    const bar = this.barOf(page)
    if (!bar) return
    if (bar.params.showtype !== staysClosed) localStorage.removeItem(this.closeTimeKey())
    // The week counts for one member. Until the login check the app doesn't know who is looking; then it calls
    // `closeFollowbar`.
    else if (store.state.login.isLogin === null) return
    this.decide(page)
  }

  /** Called when the login state is known: hides the bar here and on the current page if this member has closed it. */
  closeFollowbar(page: PageKey) {
    this.decide(page)
    this.decide(decorator.data.curPageType)
  }

  /**
   * Closes the bar for the shopper: for a week if its `showtype` says so, else until the page's design is set again.
   */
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
    // A bar closed on the home page stays closed on all pages until the app is started again.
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
