import { routeTable } from './route'

export const chainShop = routeTable([
  { path: '/pagesChainShop/list/index', name: 'chainShopList', meta: { title: '切换门店' } },
  { path: '/pagesChainShop/detail/index', name: 'chainShopDetail', meta: { title: '门店详情' } },
])
