import { ModuleMixin } from '../base/ModuleMixin'

/** Reloads the blocks of all pages that depend on the shopper's location when it changes. */
class SearchModule extends ModuleMixin<'search' | 'fixedsearch'> {
  private readonly dependants = new Map<string, () => Promise<void>>()

  /** Registers a block by its key, with the function that reloads it. */
  dependMerchant(key: string, reload: () => Promise<void>) {
    this.dependants.set(key, reload)
  }

  notify() {
    for (const reload of this.dependants.values()) reload().catch(() => undefined)
  }
}

export const search = new SearchModule()
