/** The blocks of which goods' own page is made come in one file. */
export { default as DetailChainInfo } from './DetailChainInfo.vue'
export { default as DetailInfo } from './DetailInfo.vue'
export { default as DetailNavbar } from './DetailNavbar.vue'
export { default as DetailPullup } from './DetailPullup.vue'
export { default as DetailSale } from './DetailSale.vue'
export { default as DetailSpec } from './DetailSpec.vue'
export { default as DetailSwipe } from './DetailSwipe.vue'
export { default as Merchshopentrance } from './Merchshopentrance.vue'
