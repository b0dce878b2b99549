import { routeTable } from './route'

export const login = routeTable([
  { path: '/pagesLogin/index', name: 'login_login', meta: { title: '登录', noAudit: true } },
  { path: '/pagesLogin/register', name: 'login_register', meta: { title: '注册', noAudit: true } },
  { path: '/pagesLogin/forget', name: 'login_forget', meta: { title: '密码找回', noAudit: true } },
  { path: '/pagesLogin/setPass', name: 'login_setPass', meta: { title: '设置登录密码', noAudit: true } },
  { path: '/pagesLogin/resetPass', name: 'login_resetPass', meta: { title: '重置登录密码', noAudit: true } },
  { path: '/pagesLogin/dealWechat', name: 'login_dealWechat', meta: { title: '微信认证' } },
  { path: '/pagesLogin/privacy', name: 'login_privacy', meta: { title: '隐私协议', noAudit: true } },
])
