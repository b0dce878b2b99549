import type { RouteRecord } from '../route'

export const download: RouteRecord[] = [
  {
    path: '/pagesDownload/index',
    name: 'cart',
    meta: { title: 'APP下载' },
    window: { title: 'APP下载', pullDownRefresh: false },
  },
]
