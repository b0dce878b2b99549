import { routeTable } from './route'

export const chainShop = routeTable([
  { path: '/pagesChainShop/list/index', meta: { title: '切换门店' } },
  { path: '/pagesChainShop/detail/index', meta: { title: '门店详情' } },
])
