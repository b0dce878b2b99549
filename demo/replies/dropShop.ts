import { replies } from '../reply'

export const dropShop = replies('dropShopApi', {
  getDropSet: () => ({ data: { wap_template: 0, status: 0 } }),
})
