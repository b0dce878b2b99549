import { designedPage } from '@/api/records/design/types'
import { pageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'

/** Every page without a design of its own; it may show the shop's bottom menu. */
class OthersDecoratorPage extends PageMixin {
  constructor() {
    super({ store: 'othersPage', pageType: designedPage.none, routes: [] }, pageState())
  }
}

export const others = new OthersDecoratorPage()
