import { block, customPage, heading } from '../page'

const place = { marginleft: 24, margintop: 8, topradius: 16, bottomradius: 16 }
const season = { type: 'local', path: 'videos/season.mp4' } as const

export const videos = customPage(10, '视频', [
  heading('wide', '宽屏 16:9'),
  block('video', 'wide', { params: { videourl: season }, style: { ...place, ratio: '0' } }),
  heading('classic', '标准 4:3'),
  block('video', 'classic', { params: { videourl: season }, style: { ...place, ratio: '1' } }),
  heading('square', '方形 1:1'),
  block('video', 'square', { params: { videourl: 'videos/teapot.mp4' }, style: { ...place, ratio: '2' } }),
  heading('unset', '未选择视频'),
  block('video', 'unset', { params: { videourl: '' }, style: { ...place, marginbottom: 32, ratio: '0' } }),
])
