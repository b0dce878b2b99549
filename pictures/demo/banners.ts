import type { Object3D } from 'three'
import { arch, bolt, bowlOfLight, coin, confetti, crown, gift, lantern, plinth, redPacket, ticket } from './campaign'
import { bags } from './goods/bags'
import { beauty } from './goods/beauty'
import { care } from './goods/care'
import { clothes } from './goods/clothes'
import { drinks } from './goods/drinks'
import { electronics } from './goods/electronics'
import { family } from './goods/family'
import { fresh } from './goods/fresh'
import { home } from './goods/home'
import { snacks } from './goods/snacks'
import { lawn, sports } from './goods/sports'
import { toys } from './goods/toys'
import { cloth, marble, matte, tiles, wood } from './materials'
import { ground, leafShade, wall } from './places'
import { drum, group, put, type Point } from './shapes'
import type { Shot } from './studio'

export interface Words {
  title: string
  line: string
  /** A small mark over the title. */
  mark?: string
  button?: string
  ink: string
  accent: string
  /** What the button's words are written in. */
  onAccent?: string
  serif?: boolean
}

export interface Banner {
  height: number
  words: Words
  scene: () => Shot
}

/** Goods taken from their own picture into another. */
export const from = (shot: () => Shot, at: Point, size = 1, turn = 0) => put(group(shot().goods), { at, size, turn })

/** Heroes on the right, room for the words on the left. */
const staged = (place: Object3D, goods: Object3D[], view: Shot['view'] = {}, light: Shot['light'] = {}): Shot => ({
  place,
  goods: group(...goods),
  view: { rise: 9, fill: 0.86, room: 0.5, shift: [0.235, 0], lens: 18, ...view },
  light,
})

const white = '#ffffff'

export const banners: Record<string, Banner> = {
  shoppingSeason: {
    height: 360,
    words: { mark: '年中大促', title: '焕新购物季', line: '潮流好物 低至5折起', button: '立即抢购', ink: white, accent: '#ffe04a', onAccent: '#d8311c' },
    scene: () => staged(
      group(bowlOfLight('#ff5a3d'), arch(2.6, 1.5, '#ff7d5c').translateZ(-1.7), confetti(['#ffe04a', '#ffffff', '#ffb199'])),
      [plinth(1.15, 0.35, '#ff8a6b', [0, 0, 0]), plinth(0.8, 0.2, '#ff8a6b', [1.47, 0, 0.7]), plinth(0.8, 0.2, '#ff8a6b', [-1.43, 0, 0.75]), from(bags.handbag, [0, 0.35, 0], 0.92), from(electronics.headphones, [1.47, 0.2, 0.7], 0.62, -50), from(beauty.lipstick, [-1.47, 0.2, 0.75], 0.62)],
    ),
  },
  summerDrinks: {
    height: 360,
    words: { mark: '冰爽一夏', title: '夏日清凉节', line: '冷饮瓜果 满99减30', button: '去降温', ink: '#0b4f86', accent: '#0f7fd0', onAccent: white },
    scene: () => staged(
      group(bowlOfLight('#8fdcf5'), arch(3, 1.2, '#b9ebfa').translateZ(-1.7)),
      [from(drinks.soda, [0, 0, 0], 0.95), from(drinks.coconut, [1.47, 0, 0.5], 0.8), from(fresh.watermelon, [-1.55, 0, 0.55], 0.75, 18)],
    ),
  },
  freshFruit: {
    height: 360,
    words: { mark: '产地直发', title: '鲜果到家', line: '清晨采摘 坏果包赔', button: '尝鲜去', ink: '#2b5a1c', accent: '#3d8f2c', onAccent: white },
    scene: () => staged(
      group(ground(wood('#e2bb8c', [2, 2])), wall(matte('#d8ecb8'), 3.6), leafShade(3)),
      [from(fresh.oranges, [0, 0, -0.2], 1), from(fresh.strawberries, [1.55, 0, 0.9], 0.72), from(fresh.avocados, [-1.51, 0, 0.95], 0.72)],
      { rise: 13 },
    ),
  },
  beautyWeek: {
    height: 360,
    words: { mark: 'BEAUTY WEEK', title: '春日焕亮计划', line: '护肤彩妆 买一送一', button: '变美清单', ink: '#7d2440', accent: '#d9466f', onAccent: white },
    scene: () => staged(
      group(bowlOfLight('#fbc6d2'), arch(1.9, 1.9, '#fddbe3').translateZ(-1.5)),
      [plinth(0.75, 0.55, '#fde3e9', [0, 0, 0]), plinth(0.85, 0.25, '#f9b1c2', [-1.09, 0, 0.7]), plinth(0.85, 0.25, '#f9b1c2', [1.13, 0, 0.7]), from(beauty.serum, [0, 0.55, 0], 0.78), from(beauty.lipstick, [-1.13, 0.25, 0.7], 0.7), from(beauty.perfume, [1.13, 0.25, 0.7], 0.66, -12)],
    ),
  },
  electronicsNight: {
    height: 360,
    words: { mark: '今晚8点', title: '数码半价夜', line: '前100名 直降500元', button: '预约提醒', ink: white, accent: '#8ff0ff', onAccent: '#1d1b54' },
    scene: () => staged(
      group(bowlOfLight('#4338b8'), arch(2.4, 1.6, '#5f52e0').translateZ(-1.6), confetti(['#8ff0ff', '#ff9af0', '#ffffff'], 18)),
      [plinth(1.1, 0.3, '#6c60ea', [0, 0, 0]), from(electronics.headphones, [0, 0.3, 0], 0.92, -30), from(electronics.phone, [-1.47, 0, 0.7], 0.72, 8), from(electronics.watch, [1.34, 0, 0.7], 0.8)],
      {}, { key: 2.3, sky: 1.9, warmth: 0 },
    ),
  },
  easyHome: {
    height: 360,
    words: { mark: '理想家', title: '家的松弛感', line: '家居好物 满300减50', button: '布置我的家', ink: '#5a3f2a', accent: '#b8754a', onAccent: white },
    scene: () => staged(
      group(ground(wood('#dcb68c', [2, 2])), wall(matte('#f3e2cd'), 2.6), leafShade(7)),
      [from(home.armchair, [0, 0, 0], 1.05, -18), from(home.lamp, [1.47, 0, 0.1], 0.95), from(home.plant, [-1.34, 0, 0.3], 0.8)],
    ),
  },
  newcomer: {
    height: 360,
    words: { mark: '新人专享', title: '¥100见面礼', line: '注册即领 全场通用', button: '马上领取', ink: '#fff6dc', accent: '#ffd75a', onAccent: '#c2261a' },
    scene: () => staged(
      group(bowlOfLight('#e83a2e'), arch(2.4, 1.4, '#f25a48').translateZ(-1.7), confetti(['#ffd75a', '#ffb199', '#ffffff'])),
      [put(redPacket(), { at: [0.1, 0.15, 0], lean: -7, size: 1.35 }), put(gift('#fff1dc', '#ff8a3c', 0.95), { at: [1.3, 0, 0.4], turn: 24 }), put(coin(0.42), { at: [-1.1, 0.42, 0.6], turn: 24 }), put(coin(0.3), { at: [-0.95, 1.75, 0.1], turn: -30, lean: 20 }), put(coin(0.26), { at: [0.75, 0.26, 1], turn: -14 })],
    ),
  },
  togetherCheaper: {
    height: 360,
    words: { mark: '2人成团', title: '拼着买更便宜', line: '人气爆款 9.9元起', button: '喊TA来拼', ink: '#8a3200', accent: '#ff5a2a', onAccent: white },
    scene: () => staged(
      group(bowlOfLight('#ffcf5c'), arch(3, 1.1, '#ffde8a').translateZ(-1.7)),
      [from(toys.duck, [0, 0, 0.1], 0.95), from(care.tissues, [-1.55, 0, 0.3], 0.85), from(snacks.candy, [1.43, 0, 0.1], 0.72)],
    ),
  },
  camping: {
    height: 360,
    words: { mark: '周末出逃', title: '露营去吧', line: '装备清单 一站配齐', button: '出发', ink: white, accent: '#ffd45a', onAccent: '#4a3210' },
    scene: () => staged(lawn('#6db9ea'), [from(sports.tent, [0, 0, 0]), from(electronics.speaker, [1.6, 0, 1.1], 0.55), from(sports.bottle, [-1.43, 0, 1], 0.55)], { turn: 22, rise: 9 }),
  },
  pets: {
    height: 360,
    words: { mark: '萌宠狂欢', title: '毛孩子开饭啦', line: '主粮零食 第二件半价', button: '去囤粮', ink: '#174f4a', accent: '#1f8f80', onAccent: white },
    scene: () => staged(
      group(bowlOfLight('#9fe0d0'), arch(2.4, 1.3, '#c3eee3').translateZ(-1.7)),
      [from(family.catFood, [-0.2, 0, -0.2], 0.95), from(family.petBowl, [1.34, 0, 0.8], 0.68), from(family.scratcher, [-1.64, 0, 0.2], 0.9)],
    ),
  },
  babySeason: {
    height: 360,
    words: { mark: '宝贝成长季', title: '陪你慢慢长大', line: '母婴玩具 满199减40', button: '给宝贝选', ink: '#35588a', accent: '#ff8a6b', onAccent: white },
    scene: () => staged(
      group(ground(cloth('#f1f6fb', 'fluff', 7, 1.4)), wall(matte('#bfdaf2'), 3)),
      [from(toys.teddy, [0, 0, 0], 1.05), from(toys.rings, [1.3, 0, 0.5], 0.72), from(family.babyBottle, [-1.18, 0, 0.5], 0.74)],
    ),
  },
  backToSchool: {
    height: 360,
    words: { mark: '开学焕新', title: '文具加满能量', line: '书包文具 3件8折', button: '备齐好物', ink: '#21466b', accent: '#2f78c4', onAccent: white },
    scene: () => staged(
      group(ground(wood('#e0b685', [2, 2])), wall(matte('#ffdf87'), 3)),
      [from(bags.backpack, [0, 0, 0], 1), from(toys.globe, [1.39, 0, 0.4], 0.82), from(toys.pencils, [-1.47, 0, 0.7], 0.82)],
    ),
  },
  coffeeTime: {
    height: 360,
    words: { mark: 'COFFEE TIME', title: '午后三点半', line: '咖啡甜点 第二件半价', button: '歇一会儿', ink: '#fff1de', accent: '#f0b27a', onAccent: '#4a2a18' },
    scene: () => staged(
      group(ground(wood('#7d4d30', [2, 2])), wall(matte('#a46a46'), 3.2), leafShade(5)),
      [from(drinks.coffee, [-0.35, 0, 0], 1), from(snacks.doughnuts, [1.97, 0, 0.4], 0.68)],
      { rise: 14 },
    ),
  },
  midAutumn: {
    height: 360,
    words: { mark: '中秋好礼', title: '月圆人团圆', line: '甄选礼盒 满200减60', button: '挑份心意', ink: '#ffe9bd', accent: '#f2c56a', onAccent: '#7a1712', serif: true },
    scene: () => staged(
      group(bowlOfLight('#a3201d'), put(drum(1.55, 0.1, matte('#f7d793')), { at: [0.3, 1.7, -1.75], tip: 90 }), put(lantern(), { at: [2.3, 1.95, -0.8], size: 0.75 }), put(lantern(), { at: [-2.2, 2.15, -1], size: 0.6 })),
      [from(snacks.mooncakes, [0, 0, 0], 1), from(drinks.tea, [1.68, 0, -0.1], 0.78)],
      { rise: 14 },
    ),
  },
  moveMore: {
    height: 300,
    words: { title: '动起来 燃一夏', line: '运动装备 限时7折', button: '去打卡', ink: white, accent: '#ffffff', onAccent: '#d9531c' },
    scene: () => staged(
      group(bowlOfLight('#ff8a3c'), arch(3.2, 0.9, '#ffa563').translateZ(-1.7)),
      [from(sports.basketball, [0, 0, 0], 0.95), from(sports.dumbbells, [1.64, 0, 0.5], 0.72), from(bags.sneakers, [-1.72, 0, 0.6], 0.72)],
    ),
  },
  cleanHome: {
    height: 300,
    words: { title: '清洁囤货日', line: '洗护纸品 满3件减20', button: '一次囤够', ink: '#17574c', accent: '#1f9a84', onAccent: white },
    scene: () => staged(
      group(ground(marble('#f8fbfa', '#b4c7c2')), wall(tiles('#bfe6dc', '#eefaf6', [11, 11]), 2.6)),
      [from(care.shampoo, [0, 0, 0], 1), from(care.towels, [1.64, 0, 0.2], 0.78), from(care.handWash, [-1.26, 0, 0.5], 0.8)],
    ),
  },
  memberDay: {
    height: 300,
    words: { title: '18号会员日', line: '积分翻倍 专享95折', button: '查看权益', ink: '#ffeecb', accent: '#f5cf85', onAccent: '#3f2a66', serif: true },
    scene: () => staged(
      group(bowlOfLight('#5b3f96'), arch(2.6, 1.1, '#7254b3').translateZ(-1.7)),
      [plinth(1, 0.4, '#8467c4', [0, 0, 0]), put(crown(), { at: [0, 0.42, 0], turn: 12, size: 1.15 }), put(gift('#f3e3ff', '#f0b45a', 0.95), { at: [1.39, 0, 0.5], turn: 26 }), put(coin(0.42), { at: [-1.22, 0.42, 0.6], turn: 28 }), put(coin(0.28), { at: [-0.95, 0.28, 0.95], turn: 10 })],
    ),
  },
  flashSale: {
    height: 300,
    words: { title: '整点秒杀', line: '每天5场 手慢无', button: '进入会场', ink: white, accent: '#ffe04a', onAccent: '#d22a1c' },
    scene: () => staged(
      group(bowlOfLight('#f0402f'), arch(2.6, 1.2, '#ff6a52').translateZ(-1.7), confetti(['#ffe04a', '#ffffff'], 16)),
      [from(home.clock, [0, 0, 0], 1.05, -10), put(bolt(), { at: [1.18, 1.0, 0.5], lean: -10, turn: -20, size: 0.95 }), put(gift('#ffe9d6', '#ff7a3c', 0.95), { at: [-1.34, 0, 0.4], turn: 28 })],
    ),
  },
  coupons: {
    height: 300,
    words: { title: '领券中心', line: '全场好券 先领再买', button: '全部领取', ink: '#a32a14', accent: '#ff5a3c', onAccent: white },
    scene: () => staged(
      group(bowlOfLight('#ffd3c2'), arch(3, 0.9, '#ffe3d8').translateZ(-1.7), confetti(['#ff7a5c', '#ffc53d', '#ffffff'], 16)),
      [put(ticket('#ff5f45'), { at: [0, 0.95, 0.2], lean: 10, turn: -12, size: 1.35 }), put(ticket('#ffb02e'), { at: [0.75, 1.75, -0.5], lean: -8, turn: -12, size: 1.1 }), put(coin(0.42), { at: [1.34, 0.42, 0.7], turn: -24 }), put(coin(0.32), { at: [-1.13, 0.32, 0.9], turn: 24 }), put(gift('#ff8f73', '#fff1dc', 0.7), { at: [-1.26, 0, 0], turn: 20 })],
    ),
  },
  travel: {
    height: 300,
    words: { title: '说走就走', line: '旅行好物 满500减80', button: '收拾行李', ink: '#0d4a6b', accent: '#ff7a4a', onAccent: white },
    scene: () => staged(
      group(bowlOfLight('#a5dcf2'), arch(2.8, 1.1, '#c8ebf8').translateZ(-1.7)),
      [from(bags.suitcase, [0, 0, -0.1], 0.95), from(electronics.camera, [1.34, 0, 0.7], 0.72), from(clothes.cap, [-1.3, 0, 0.7], 0.85)],
    ),
  },
}
