import { api } from '@/api'
import { designedPage } from '@/api/records/design/types'
import { pageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'

/** The distribution centre. */
class CommissionDecoratorPage extends PageMixin {
  constructor() {
    super(
      { store: 'commissionPage', pageType: designedPage.commission, routes: ['/pagesCommission/index/index'] },
      pageState(),
    )
  }

  override onUnload() {
    this.clearForms()
  }

  /** Loads the distributor's figures. Errors show no toast, as the page handles them. */
  getCommissionData() {
    return api.commissionApi.getCommissionData({}, { errorToast: false })
  }
}

export const commission = new CommissionDecoratorPage()
