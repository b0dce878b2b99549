import type { RouteRecord } from '../route'

export const appointment: RouteRecord[] = [
  {
    path: '/pagesAppointment/date/index',
    name: 'AppointmentDateDefault',
    meta: { title: '选择预约日期' },
    window: { title: '选择预约日期', pullDownRefresh: false },
  },
  {
    path: '/pagesAppointment/date/indexTwo',
    name: 'AppointmentDateTwo',
    meta: { title: '选择预约日期' },
    window: { title: '选择预约日期', pullDownRefresh: false },
  },
]
