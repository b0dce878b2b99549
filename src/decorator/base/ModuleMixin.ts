import type { BlockKind, BlockPatch, DecorateComponent, PageInfo, PageKey } from '@/api/records/design/types'
import { store } from '@/store'
import { decorator } from '../instance'

/** Loads what the blocks of one kind show. One object serves all pages for the app's life. */
export abstract class ModuleMixin<Kind extends BlockKind> {
  /**
   * Runs when a page is about to show the block, and again when someone logs in or out while it `isShown`. The list
   * shows further blocks where the loaded data leaves room.
   */
  beforeCreate?(block: DecorateComponent<Kind>, page: PageKey, isShown: boolean): void | Promise<void>

  /** Runs when the shopper comes back to the block: what he did on the pages between may count here. */
  onReturn?(block: DecorateComponent<Kind>, page: PageKey): void | Promise<void>

  /** Whether the shopper is logged in; right after the start the app has to ask. */
  protected async isMember() {
    if (store.state.login.isLogin === null) await store.dispatch('login/checkLogin').catch(() => undefined)
    return Boolean(store.state.login.isLogin)
  }

  /** Lays what was loaded over that one block. */
  protected updateBlock(block: DecorateComponent<Kind>, page: PageKey, change: BlockPatch<Kind>) {
    const patch: PageInfo = { [block._comIndex_]: change }
    return decorator.getPage(page).setPageInfo(patch)
  }

  /** What the running page laid over that one block. */
  protected changesOf({ _comIndex_: key }: DecorateComponent<Kind>, page: PageKey) {
    return decorator.getPage(page).data.pageInfo[key] as BlockPatch<Kind> | undefined
  }

  /** Fills the block with the entries loaded. Without an answer those of an earlier load stay. */
  protected async fillBlock({ _comIndex_: key }: DecorateComponent<Kind>, page: PageKey, data?: unknown[]) {
    const { pageInfo } = decorator.getPage(page).data
    if (data || !pageInfo[key]?.data) await decorator.getPage(page).setPageInfo({ [key]: { data: data ?? [] } })
  }
}
