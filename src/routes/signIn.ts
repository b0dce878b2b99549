import { routeTable } from './route'

export const signIn = routeTable([
  { path: '/pagesSignIn/index', meta: { title: '积分签到', needLogin: true } },
  { path: '/pagesSignIn/signRule', meta: { title: '签到规则', needLogin: true } },
])
