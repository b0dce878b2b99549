import { block, customPage, heading } from '../page'

const link = { linkurl: '/pagesGoods/goodList/index' }
const drink = (name: string) => ({ ...link, imgurl: `goods/drinks-${name}.jpg` })
const [tea, coffee, juice, yogurt, milk, soda, water] = [
  'tea',
  'coffee',
  'juice',
  'yogurt',
  'milk',
  'soda',
  'water',
].map(drink)

const space = { marginleft: 24, margintop: 8, topradius: 12, bottomradius: 12, margininside: 16 }

export const pictures = customPage(4, '图片与魔方', [
  heading('rows', '一行两个与一行三个'),
  block('cube', 'two', {
    params: { cubestyle: 'cell_two', imgwidth: 343, imgheight: 200 },
    style: space,
    data: [tea, coffee],
  }),
  block('cube', 'three', {
    params: { cubestyle: 'cell_three', imgwidth: 200, imgheight: 240 },
    style: { ...space, margintop: 16 },
    data: [juice, yogurt, milk],
  }),
  heading('mosaics', '魔方'),
  block('cube', 'left', { params: { cubestyle: 'left1_right2' }, style: space, data: [soda, water, tea] }),
  block('cube', 'left-three', {
    params: { cubestyle: 'left1_right3' },
    style: space,
    data: [coffee, juice, milk, yogurt],
  }),
  block('cube', 'top', {
    params: { cubestyle: 'top1_bottom2' },
    style: { ...space, margininside: 0 },
    data: [juice, tea, water],
  }),
  block('cube', 'free', {
    params: { cubestyle: 'custom', cubenum: 4 },
    style: space,
    data: [
      { ...tea, startP: '1,1', endP: '2,3' },
      { ...coffee, startP: '3,1', endP: '4,2' },
      { ...juice, startP: '3,3', endP: '3,4' },
      { ...milk, startP: '4,3', endP: '4,4' },
      { ...soda, startP: '1,4', endP: '2,4' },
    ],
  }),
  heading('area', '热区'),
  block('hot_area', 'shelf', {
    params: { imgurl: 'goods/drinks-wine.jpg' },
    style: { margintop: 8, marginleft: 24, topradius: 16, bottomradius: 16, imgwidth: 600, imgheight: 600 },
    data: [
      { x: 10, y: 10, w: 40, h: 80, linkurl: '/pagesGoods/categoryList/index' },
      { x: 55, y: 10, w: 40, h: 80, linkurl: '/pagesGoods/search/index' },
    ],
  }),
  heading('grid', '图文'),
  block('pictures', 'grid', {
    params: { showtype: '0', rownum: '2', imgheight: 240 },
    style: {
      paddingtop: 8,
      paddingleft: 24,
      topradius: 12,
      bottomradius: 12,
      background: '#ffffff',
      textcolor: '#5c626b',
    },
    data: [
      { ...tea, title: '春茶', text: '明前采摘，清香回甘' },
      { ...coffee, title: '咖啡', text: '云南小粒，中度烘焙，有坚果与可可的香气' },
      { ...juice, text: '鲜榨果汁' },
      { ...yogurt, text: '低糖酸奶' },
    ],
  }),
  block('pictures', 'scrolling', {
    params: { showtype: '1', rownum: '3', imgheight: 200 },
    style: { paddingtop: 16, paddingleft: 24, topradius: 12, bottomradius: 12 },
    data: [milk, soda, water, tea, coffee, juice].map((entry, index) => ({ ...entry, title: `第${index + 1}款` })),
  }),
  heading('whole', '整幅图片'),
  block('picture', 'whole', {
    style: { paddingtop: 8, paddingleft: 24, paddingbottom: 24, marginbottom: 16, topradius: 16, bottomradius: 16 },
    data: [
      { ...yogurt, imgheight: 750 },
      { ...link, imgurl: 'goods/missing.jpg', imgheight: 375 },
    ],
  }),
])
