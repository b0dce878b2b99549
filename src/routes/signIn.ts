import { routeTable } from './route'

export const signIn = routeTable([
  { path: '/pagesSignIn/index', name: 'signIn', meta: { title: '积分签到', needLogin: true } },
  { path: '/pagesSignIn/signRule', name: 'signRule', meta: { title: '签到规则', needLogin: true } },
])
