/*
 * Describes a set of wide banners, each with its words, their colours and a scene to stand beside
 * them. A scene is a function that passes `staged` a backdrop and a list of things, so nothing is
 * modelled before it is called. Goods come from the shared shelves through `from`, which receives
 * the maker itself, such as `sports.basketball`, and not its result; campaign pieces are made on
 * the spot and placed with `put`. All the banners are 300 high, and all but one stand in a bowl of
 * light before an arch.
 */
import { bags, care, clothes, electronics, home, sports } from './goods'
import { arch, bolt, bowlOfLight, coin, confetti, crown, gift, plinth, ticket } from './campaign'
import { marble, tiles } from './materials'
import { ground, wall } from './places'
import { group, put } from './shapes'

import { from, staged, white, type Banner } from './staging'

/**
 * The key type is any string, so the compiler does not notice a misspelt banner name.
 */
export const lowBanners: Record<string, Banner> = {
  moveMore: {
    height: 300,
    words: {
      title: '动起来 燃一夏',
      line: '运动装备 限时7折',
      button: '去打卡',
      ink: white,
      accent: '#ffffff',
      onAccent: '#d9531c',
    },
    // `translateZ` moves the arch back by 1.7 and returns the same object, which is why the call
    // can stand inside `group`.
    scene: () =>
      staged(group(bowlOfLight('#ff8a3c'), arch(3.2, 0.9, '#ffa563').translateZ(-1.7)), [
        from(sports.basketball, [0, 0, 0], 1.25),
        from(sports.dumbbells, [1.4, 0, 0.9], 0.66),
        from(bags.sneakers, [-1.35, 0, 1], 0.68),
      ]),
  },
  cleanHome: {
    height: 300,
    words: {
      title: '清洁囤货日',
      line: '洗护纸品 满3件减20',
      button: '一次囤够',
      ink: '#17574c',
      accent: '#1f9a84',
      onAccent: white,
    },
    // Stone and tiles take the place of the bowl of light here, with the same tile repeat and wall
    // height as the bathroom of the washing goods.
    scene: () =>
      staged(group(ground(marble('#f8fbfa', '#b4c7c2')), wall(tiles('#bfe6dc', '#eefaf6', [11, 11]), 2.6)), [
        from(care.shampoo, [0, 0, 0], 1.1),
        from(care.towels, [1.55, 0, 0.3], 0.74),
        from(care.handWash, [-1.26, 0, 0.5], 0.8),
      ]),
  },
  memberDay: {
    height: 300,
    words: {
      title: '18号会员日',
      line: '积分翻倍 专享95折',
      button: '查看权益',
      ink: '#ffeecb',
      accent: '#f5cf85',
      onAccent: '#3f2a66',
      serif: true,
    },
    // The crown's height of 0.42 follows from the plinth's 0.4. A coin's height equals the number
    // given to `coin`, 0.42 or 0.28, so that it stands on its rim; change both together.
    scene: () =>
      staged(group(bowlOfLight('#5b3f96'), arch(2.6, 1.1, '#7254b3').translateZ(-1.7)), [
        plinth(1, 0.4, '#8467c4', [0, 0, 0]),
        put(crown(), { at: [0, 0.42, 0], turn: 12, size: 1.15 }),
        put(gift('#f3e3ff', '#f0b45a', 0.95), { at: [1.39, 0, 0.5], turn: 26 }),
        put(coin(0.42), { at: [-1.22, 0.42, 0.6], turn: 28 }),
        put(coin(0.28), { at: [-0.95, 0.28, 0.95], turn: 10 }),
      ]),
  },
  flashSale: {
    height: 300,
    words: {
      title: '整点秒杀',
      line: '每天5场 手慢无',
      button: '进入会场',
      ink: white,
      accent: '#ffe04a',
      onAccent: '#d22a1c',
    },
    // The bolt hangs free at y 1, while the clock and the gift stand on the ground.
    scene: () =>
      staged(
        group(bowlOfLight('#f0402f'), arch(2.6, 1.2, '#ff6a52').translateZ(-1.7), confetti(['#ffe04a', '#ffffff'], 16)),
        [
          from(home.clock, [0, 0, 0], 1.05, -10),
          put(bolt(), { at: [1.18, 1.0, 0.5], lean: -10, turn: -20, size: 0.95 }),
          put(gift('#ffe9d6', '#ff7a3c', 0.95), { at: [-1.34, 0, 0.4], turn: 28 }),
        ],
      ),
  },
  coupons: {
    height: 300,
    words: {
      title: '领券中心',
      line: '全场好券 先领再买',
      button: '全部领取',
      ink: '#a32a14',
      accent: '#ff5a3c',
      onAccent: white,
    },
    // The rear ticket is smaller, higher and 0.7 further back, so both can be seen although they
    // overlap from the front.
    scene: () =>
      staged(
        group(
          bowlOfLight('#ffd3c2'),
          arch(3, 0.9, '#ffe3d8').translateZ(-1.7),
          confetti(['#ff7a5c', '#ffc53d', '#ffffff'], 16),
        ),
        [
          put(ticket('#ff5f45'), { at: [0, 0.95, 0.2], lean: 10, turn: -12, size: 1.35 }),
          put(ticket('#ffb02e'), { at: [0.75, 1.75, -0.5], lean: -8, turn: -12, size: 1.1 }),
          put(coin(0.42), { at: [1.34, 0.42, 0.7], turn: -24 }),
          put(coin(0.32), { at: [-1.13, 0.32, 0.9], turn: 24 }),
          put(gift('#ff8f73', '#fff1dc', 0.7), { at: [-1.26, 0, 0], turn: 20 }),
        ],
      ),
  },
  travel: {
    height: 300,
    words: {
      title: '说走就走',
      line: '旅行好物 满500减80',
      button: '收拾行李',
      ink: '#0d4a6b',
      accent: '#ff7a4a',
      onAccent: white,
    },
    // The suitcase stands slightly back in the middle, and the smaller goods come 0.8 further
    // forward on either side.
    scene: () =>
      staged(group(bowlOfLight('#a5dcf2'), arch(2.8, 1.1, '#c8ebf8').translateZ(-1.7)), [
        from(bags.suitcase, [0, 0, -0.1], 0.95),
        from(electronics.camera, [1.34, 0, 0.7], 0.72),
        from(clothes.cap, [-1.3, 0, 0.7], 0.85),
      ]),
  },
}
