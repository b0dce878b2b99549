import { replies } from '../reply'

export const chainShop = replies('chainShopApi', {
  getChainShopOpen: ({ state }) => ({ data: state.shop === 3 || '' }),
})
