import { routeTable } from './route'

export const login = routeTable([
  { path: '/pagesLogin/index', meta: { title: '登录', noAudit: true } },
  { path: '/pagesLogin/register', meta: { title: '注册', noAudit: true } },
  { path: '/pagesLogin/forget', meta: { title: '密码找回', noAudit: true } },
  { path: '/pagesLogin/setPass', meta: { title: '设置登录密码', noAudit: true } },
  { path: '/pagesLogin/resetPass', meta: { title: '重置登录密码', noAudit: true } },
  { path: '/pagesLogin/dealWechat', meta: { title: '微信认证' } },
  { path: '/pagesLogin/privacy', meta: { title: '隐私协议', noAudit: true } },
])
