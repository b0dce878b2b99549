import { routeTable } from './route'

export const appointment = routeTable([
  { path: '/pagesAppointment/date/index', meta: { title: '选择预约日期' } },
  { path: '/pagesAppointment/date/indexTwo', meta: { title: '选择预约日期' } },
])
