import { ModuleMixin } from '../base/ModuleMixin'

/** Tells the blocks that depend on the shopper's place, whatever page they stand on, that it has changed. */
class SearchModule extends ModuleMixin<'search' | 'fixedsearch'> {
  private readonly dependants = new Map<string, () => Promise<void>>()

  /** A block, by its key, and how it loads again. */
  dependMerchant(key: string, reload: () => Promise<void>) {
    this.dependants.set(key, reload)
  }

  notify() {
    for (const reload of this.dependants.values()) reload().catch(() => undefined)
  }
}

export const search = new SearchModule()
