import { routeTable } from './route'

export const appointment = routeTable([
  { path: '/pagesAppointment/date/index', name: 'AppointmentDateDefault', meta: { title: '选择预约日期' } },
  { path: '/pagesAppointment/date/indexTwo', name: 'AppointmentDateTwo', meta: { title: '选择预约日期' } },
])
