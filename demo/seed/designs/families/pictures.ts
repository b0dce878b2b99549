import { block, customPage, heading } from '../page'

const link = { linkurl: '/pagesGoods/goodList/index' }
const goods = (name: string) => ({ ...link, imgurl: `goods/${name}.jpg` })
const cube = (name: string) => ({ ...link, imgurl: `cubes/${name}.jpg` })
const banner = (name: string) => ({ ...link, imgurl: `banners/${name}.jpg` })

const place = { marginleft: 24, margintop: 8, topradius: 12, bottomradius: 12 }

export const pictures = customPage(4, '图片与魔方', [
  heading('rows', '一行两个与一行三个'),
  block('cube', 'two', {
    params: { cubestyle: 'cell_two', imgwidth: 370, imgheight: 400 },
    style: { ...place, margininside: 16 },
    data: [cube('new-arrivals'), cube('bargains')],
  }),
  block('cube', 'three', {
    params: { cubestyle: 'cell_three', imgwidth: 240, imgheight: 240 },
    style: { ...place, margintop: 16, margininside: 16 },
    data: [cube('fresh-daily'), cube('comfy-home'), cube('little-ones')],
  }),
  heading('mosaics', '魔方'),
  block('cube', 'free', {
    params: { cubestyle: 'custom', cubenum: 4 },
    style: { ...place, margininside: 12 },
    data: [
      { ...goods('bags-handbag'), startP: '1,1', endP: '2,2' },
      { ...cube('beauty'), startP: '3,1', endP: '4,1' },
      { ...cube('best-sellers'), startP: '3,2', endP: '4,2' },
      { ...cube('live-room'), startP: '1,3', endP: '2,3' },
      { ...cube('together'), startP: '1,4', endP: '2,4' },
      { ...goods('beauty-perfume'), startP: '3,3', endP: '4,4' },
    ],
  }),
  block('cube', 'top', {
    params: { cubestyle: 'top1_bottom2' },
    style: { ...place, margintop: 16 },
    data: [banner('easy-home'), goods('home-armchair'), goods('home-candle')],
  }),
  block('cube', 'left', {
    params: { cubestyle: 'left1_right2' },
    style: { ...place, margininside: 16 },
    data: [goods('drinks-wine'), goods('drinks-coffee'), goods('drinks-tea')],
  }),
  block('cube', 'left-three', {
    params: { cubestyle: 'left1_right3' },
    style: { ...place, margininside: 16 },
    data: [goods('drinks-juice'), goods('drinks-yogurt'), goods('drinks-milk'), goods('drinks-milk-tea')],
  }),
  heading('area', '热区'),
  block('hot_area', 'halves', {
    params: { imgurl: 'banners/together-cheaper.jpg' },
    style: { ...place, imgwidth: 750, imgheight: 360 },
    data: [
      { x: 0, y: 0, w: 50, h: 100, linkurl: '/pagesGoods/categoryList/index' },
      { x: 50, y: 0, w: 50, h: 100, linkurl: '/pagesGoods/search/index' },
    ],
  }),
  heading('grid', '图文'),
  block('pictures', 'grid', {
    params: { showtype: '0', rownum: '2', imgheight: 240 },
    style: { ...place, paddingtop: 8, paddingleft: 24, background: '#ffffff', textcolor: '#5c626b' },
    data: [
      { ...goods('drinks-tea'), title: '春茶', text: '明前采摘，清香回甘' },
      { ...goods('drinks-coffee'), title: '咖啡', text: '云南小粒，中度烘焙，有坚果与可可的香气' },
      { ...goods('drinks-juice'), text: '鲜榨果汁' },
      { ...goods('drinks-yogurt'), text: '低糖酸奶' },
    ],
  }),
  block('pictures', 'scrolling', {
    params: { showtype: '1', rownum: '3', imgheight: 200 },
    style: { paddingtop: 16, paddingleft: 24, topradius: 12, bottomradius: 12 },
    data: ['bags-handbag', 'bags-sneakers', 'clothes-dress', 'clothes-sunglasses', 'beauty-perfume'].map(goods),
  }),
  heading('whole', '整幅图片'),
  block('picture', 'whole', {
    style: { paddingtop: 8, paddingleft: 24, paddingbottom: 24, marginbottom: 16, topradius: 16, bottomradius: 16 },
    data: [
      { ...cube('points-mall'), imgheight: 200 },
      { ...banner('mid-autumn'), imgheight: 360 },
    ],
  }),
])
