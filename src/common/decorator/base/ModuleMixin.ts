import { decorator } from '../index'
import type { BlockKind, BlockPatch, DecorateComponent, PageInfo, PageKey } from '../types'

/** Loads what the blocks of one kind show. One object serves all pages for the app's life. */
export abstract class ModuleMixin<Kind extends BlockKind> {
  /** Runs when a page is about to show the block. The list shows further blocks where the loaded data leaves room. */
  beforeCreate?(block: DecorateComponent<Kind>, page: PageKey): void | Promise<void>

  /** Lays what was loaded over that one block. */
  protected updateBlock(block: DecorateComponent<Kind>, page: PageKey, change: BlockPatch<Kind>) {
    const patch: PageInfo = { [block._comIndex_]: change }
    return decorator.getPage(page).setPageInfo(patch)
  }
}
