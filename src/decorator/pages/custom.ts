import { designedPage } from '@/api/records/design/types'
import { customPageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'

/** All custom pages, which links open by their `pageId`. `designId` is the id of the one whose blocks are held here. */
class CustomDecoratorPage extends PageMixin<ReturnType<typeof customPageState>> {
  constructor() {
    super(
      { store: 'customPage', pageType: designedPage.custom, routes: ['/pagesCustom/index/index'] },
      customPageState(),
    )
  }

  setShowMenu(show: boolean, pageId: string) {
    this.data.showMenu[pageId] = show
    this.setData(['showMenu'])
  }
}

export const custom = new CustomDecoratorPage()
