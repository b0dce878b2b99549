import { designedPage } from '@/api/records/design/types'
import { customPageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'

/** All pages that operators link to by a `pageId`; `designId` tells whose blocks are held. */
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
