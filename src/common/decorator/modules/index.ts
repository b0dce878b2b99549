/** The modules that load data for blocks, each under the kind of its blocks. */
export { advs } from './advs'
export { diymenu } from './diymenu'
export { followbar } from './followbar'
export { gotop } from './gotop'
export { notice } from './notice'
export { search, search as fixedsearch } from './search'
