import { routeTable } from './route'

export const download = routeTable([{ path: '/pagesDownload/index', name: 'cart', meta: { title: 'APP下载' } }])
