import { block, customPage, heading } from '../page'

export const forms = customPage(9, '门店体验预约', [
  block('title', 'forms', {
    params: { title: '预约到店体验', showTitle: '1', secondTitle: '填写信息，我们会在一天内与您确认', showmore: '0' },
    style: { paddingtop: 24, textalign: 'left', titlesize: 36, secondcolor: '#6b717b' },
  }),
  block('diyform', 'visit', {
    params: { formid: 2, btntext: '提交预约', event: '0' },
    style: { margintop: 0, marginleft: 24, marginbottom: 24, topradius: 24, bottomradius: 24 },
    data: [],
  }),
  heading('trial', '免费试用，每人一次'),
  block('diyform', 'trial', {
    params: { formid: 1, event: '1', linkurl: '' },
    style: { margintop: 0, marginleft: 24, marginbottom: 24, topradius: 24, bottomradius: 24, btncolor: '#1f2329' },
    data: [],
  }),
])
