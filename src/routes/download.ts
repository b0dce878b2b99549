import { routeTable } from './route'

export const download = routeTable([{ path: '/pagesDownload/index', meta: { title: 'APP下载' } }])
