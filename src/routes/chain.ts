import { routeTable } from './route'

export const chain = routeTable([{ path: '/pages/index/chain', meta: { title: '支付完成' } }])
