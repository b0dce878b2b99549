import { decorator } from '../index'
import type { BlockKind, BlockPatch, DecorateComponent, ListLoader, PageInfo, PageKey } from '../types'

/** Loads what the blocks of one kind show. One object serves all pages for the app's life. */
export abstract class ModuleMixin<Kind extends BlockKind> {
  /** Runs each time a list is about to show the block. */
  beforeCreate?(block: DecorateComponent<Kind>, page: PageKey, loader?: ListLoader): void

  /** Lays what was loaded over that one block. */
  protected updateBlock(block: DecorateComponent<Kind>, page: PageKey, change: BlockPatch<Kind>) {
    const patch: PageInfo = { [block._comIndex_]: change }
    return decorator.getPage(page).setPageInfo(patch)
  }
}
