import { ModuleMixin } from '../base/ModuleMixin'

/** Tells the blocks that depend on the shopper's place, whatever page they stand on, that he has chosen another city. */
export class SearchModule extends ModuleMixin<'search' | 'fixedsearch'> {
  private readonly dependants = new Map<string, () => void>()

  /** A block, by its key, and how it loads again. */
  dependMerchant(key: string, reload: () => void) {
    this.dependants.set(key, reload)
  }

  notify() {
    for (const reload of this.dependants.values()) reload()
  }
}

export const search = new SearchModule()
