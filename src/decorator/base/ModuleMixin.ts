import type { BlockKind, BlockPatch, DecorateComponent, PageInfo, PageKey } from '@/api/records/design/types'
import { store } from '@/store'
import { decorator } from '../instance'

/** Base class of the modules that load data for blocks. Each kind of block has one module, which serves all pages. */
export abstract class ModuleMixin<Kind extends BlockKind> {
  /**
   * Called when a page is about to show the block, and again, with `isShown`, when someone logs in or out while the
   * block is on the page. Once the returned promise resolves, the page checks whether it has room for more blocks.
   */
  beforeCreate?(block: DecorateComponent<Kind>, page: PageKey, isShown: boolean): void | Promise<void>

  /**
   * Called when the shopper comes back to the page: what he did on other pages may have changed the block's data.
   * Blocks without this load their data again after half an hour.
   */
  onReturn?(block: DecorateComponent<Kind>, page: PageKey): void | Promise<void>

  /** Whether the shopper is logged in. Right after the app's start this asks the back end. */
  protected async isMember() {
    if (store.state.login.isLogin === null) await store.dispatch('login/checkLogin').catch(() => undefined)
    return Boolean(store.state.login.isLogin)
  }

  /** Merges loaded data into this block alone, not into others of its kind. */
  protected updateBlock(block: DecorateComponent<Kind>, page: PageKey, change: BlockPatch<Kind>) {
    const patch: PageInfo = { [block._comIndex_]: change }
    return decorator.getPage(page).setPageInfo(patch)
  }

  /** Returns what has been merged into this block so far. */
  protected changesOf({ _comIndex_: key }: DecorateComponent<Kind>, page: PageKey) {
    return decorator.getPage(page).data.pageInfo[key] as BlockPatch<Kind> | undefined
  }

  /** Shows the loaded entries in the block. Without `data`, as after a failed request, earlier entries stay. */
  protected async fillBlock({ _comIndex_: key }: DecorateComponent<Kind>, page: PageKey, data?: unknown[]) {
    const { pageInfo } = decorator.getPage(page).data
    if (data || !pageInfo[key]?.data) await decorator.getPage(page).setPageInfo({ [key]: { data: data ?? [] } })
  }
}
