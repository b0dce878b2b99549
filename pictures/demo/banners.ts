/*
 * Lists the banners by name, each with its height, its words and colours, and a function that
 * builds its 3D scene. A scene hands a backdrop and an array of goods to the staging helper, with
 * a view and light where the defaults don't suit. The floor is at y = 0 and larger z is nearer to
 * the viewer, so arches go to negative z. Positions are tuned by hand against the sizes of the
 * plinths and goods, so a change to one usually means moving its neighbours.
 */
import { bags, beauty, care, drinks, electronics, family, fresh, home, snacks, sports, toys } from './goods'
import { arch, bowlOfLight, coin, confetti, gift, lantern, plinth, redPacket } from './campaign'
import { cloth, matte } from './materials'
import { ground, lawn, leafShade, table, wall } from './places'
import { drum, group, put } from './shapes'

import { from, staged, white, type Banner } from './staging'

/**
 * Scenes are functions, so importing this list builds no geometry; that happens when a scene is
 * called.
 */
export const banners: Record<string, Banner> = {
  shoppingSeason: {
    height: 360,
    words: {
      mark: '年中大促',
      title: '焕新购物季',
      line: '潮流好物 低至5折起',
      button: '立即抢购',
      ink: white,
      accent: '#ffe04a',
      onAccent: '#d8311c',
    },
    // A thing on a plinth takes the plinth's height as its y: 0.35 in the middle, 0.2 at the
    // sides. The side plinths cut into the middle one, as their centres are about 1.55 apart while
    // the radii add up to 1.85. The arch is moved with translateZ, which adds to its position and
    // so keeps the drop below the floor that arch gives it.
    scene: () =>
      staged(
        group(
          bowlOfLight('#ff5a3d'),
          arch(2.6, 1.5, '#ff7d5c').translateZ(-1.7),
          confetti(['#ffe04a', '#ffffff', '#ffb199']),
        ),
        [
          plinth(1.15, 0.35, '#ff8a6b', [0, 0, 0]),
          plinth(0.7, 0.2, '#ff8a6b', [1.3, 0, 0.85]),
          plinth(0.7, 0.2, '#ff8a6b', [-1.3, 0, 0.85]),
          from(bags.backpack, [0, 0.35, 0], 1.1),
          from(electronics.headphones, [1.3, 0.2, 0.85], 0.6, -40),
          from(beauty.lipstick, [-1.32, 0.2, 0.85], 0.6),
        ],
      ),
  },
  summerDrinks: {
    height: 360,
    words: {
      mark: '冰爽一夏',
      title: '夏日清凉节',
      line: '冷饮瓜果 满99减30',
      button: '去降温',
      ink: '#0b4f86',
      accent: '#0f7fd0',
      onAccent: white,
    },
    // This arch is wider than it is high: its corners are rounded by 3 / 2.02, about 1.49, more
    // than its height of 1.2. The straight sides therefore end below the floor and only a low
    // curve shows.
    scene: () =>
      staged(group(bowlOfLight('#8fdcf5'), arch(3, 1.2, '#b9ebfa').translateZ(-1.7)), [
        from(drinks.soda, [0, 0, -0.1], 1.3),
        from(drinks.coconut, [1.5, 0, 0.7], 0.8),
        from(fresh.watermelon, [-1.3, 0, 1.15], 0.66, 18),
      ]),
  },
  freshFruit: {
    height: 360,
    words: {
      mark: '产地直发',
      title: '鲜果到家',
      line: '清晨采摘 坏果包赔',
      button: '尝鲜去',
      ink: '#2b5a1c',
      accent: '#3d8f2c',
      onAccent: white,
    },
    // The table and the shade of leaves are grouped because the place is passed as one object. The
    // big bowl stands back at z = -0.3 and the two small ones come forward beside it, so that they
    // don't cover it.
    scene: () =>
      staged(
        group(table('#e2bb8c', '#d8ecb8', 3.6), leafShade(3)),
        [
          from(fresh.oranges, [0, 0, -0.3], 1.3),
          from(fresh.strawberries, [1.35, 0, 1.1], 0.66),
          from(fresh.avocados, [-1.25, 0, 1.15], 0.66),
        ],
        { rise: 13 },
      ),
  },
  beautyWeek: {
    height: 360,
    words: {
      mark: 'BEAUTY WEEK',
      title: '春日焕亮计划',
      line: '护肤彩妆 买一送一',
      button: '变美清单',
      ink: '#7d2440',
      accent: '#d9466f',
      onAccent: white,
    },
    // The middle plinth is the highest at 0.6 and the two in front are 0.25, so the serum looks
    // over its neighbours. If a plinth's height changes, the y of the thing on it has to change
    // too.
    scene: () =>
      staged(group(bowlOfLight('#fbc6d2'), arch(1.9, 1.9, '#fddbe3').translateZ(-1.5)), [
        plinth(0.78, 0.6, '#fde3e9', [0, 0, 0]),
        plinth(0.85, 0.25, '#f9b1c2', [-1.09, 0, 0.7]),
        plinth(0.85, 0.25, '#f9b1c2', [1.13, 0, 0.7]),
        from(beauty.serum, [0, 0.6, 0], 0.95),
        from(beauty.lipstick, [-1.13, 0.25, 0.7], 0.7),
        from(beauty.perfume, [1.13, 0.25, 0.7], 0.66, -12),
      ]),
  },
  electronicsNight: {
    height: 360,
    words: {
      mark: '今晚8点',
      title: '数码半价夜',
      line: '前100名 直降500元',
      button: '预约提醒',
      ink: white,
      accent: '#8ff0ff',
      onAccent: '#1d1b54',
    },
    // The empty object keeps the default view and only fills the third place, so that the light
    // can be given as the fourth. Phone and watch stand on the floor and must clear the plinth:
    // the phone is about 1.57 from its centre, the radius is 1.1.
    scene: () =>
      staged(
        group(
          bowlOfLight('#4338b8'),
          arch(2.4, 1.6, '#5f52e0').translateZ(-1.6),
          confetti(['#8ff0ff', '#ff9af0', '#ffffff'], 18),
        ),
        [
          plinth(1.1, 0.3, '#6c60ea', [0, 0, 0]),
          from(electronics.headphones, [0.05, 0.3, 0], 1.15, -30),
          from(electronics.phone, [-1.25, 0, 0.95], 0.66, 8),
          from(electronics.watch, [1.3, 0, 0.95], 0.72),
        ],
        {},
        { key: 2.3, sky: 1.9, warmth: 0 },
      ),
  },
  easyHome: {
    height: 360,
    words: {
      mark: '理想家',
      title: '家的松弛感',
      line: '家居好物 满300减50',
      button: '布置我的家',
      ink: '#5a3f2a',
      accent: '#b8754a',
      onAccent: white,
    },
    // Furniture stands almost in one row here, with z between 0 and 0.3, so lamp and plant need
    // about 1.4 to either side to stay clear of the armchair.
    scene: () =>
      staged(group(table('#dcb68c', '#f3e2cd', 2.6), leafShade(7)), [
        from(home.armchair, [0, 0, 0], 1.05, -18),
        from(home.lamp, [1.47, 0, 0.1], 0.95),
        from(home.plant, [-1.34, 0, 0.3], 0.8),
      ]),
  },
  newcomer: {
    height: 360,
    words: {
      mark: '新人专享',
      title: '¥100见面礼',
      line: '注册即领 全场通用',
      button: '马上领取',
      ink: '#fff6dc',
      accent: '#ffd75a',
      onAccent: '#c2261a',
    },
    // These things come straight from the campaign parts, so they are placed with put. The packet
    // leans by 7 degrees, which lowers one corner by about 0.675 × sin 7° = 0.08; the lift of 0.15
    // keeps it out of the floor. A coin's origin is its centre, so y equal to its radius stands it
    // on its rim, as with 0.42 and 0.26. The coin at 1.75 is meant to float.
    scene: () =>
      staged(
        group(
          bowlOfLight('#e83a2e'),
          arch(2.4, 1.4, '#f25a48').translateZ(-1.7),
          confetti(['#ffd75a', '#ffb199', '#ffffff']),
        ),
        [
          put(redPacket(), { at: [0.1, 0.15, 0], lean: -7, size: 1.35 }),
          put(gift('#fff1dc', '#ff8a3c', 0.95), { at: [1.3, 0, 0.4], turn: 24 }),
          put(coin(0.42), { at: [-1.1, 0.42, 0.6], turn: 24 }),
          put(coin(0.3), { at: [-0.95, 1.75, 0.1], turn: -30, lean: 20 }),
          put(coin(0.26), { at: [0.75, 0.26, 1], turn: -14 }),
        ],
      ),
  },
  togetherCheaper: {
    height: 360,
    words: {
      mark: '2人成团',
      title: '拼着买更便宜',
      line: '人气爆款 9.9元起',
      button: '喊TA来拼',
      ink: '#8a3200',
      accent: '#ff5a2a',
      onAccent: white,
    },
    // The duck is more than twice the scale of the other two, which come forward to z = 1.2 and
    // 0.8 at its sides.
    scene: () =>
      staged(group(bowlOfLight('#ffcf5c'), arch(3, 1.1, '#ffde8a').translateZ(-1.7)), [
        from(toys.duck, [0, 0, 0], 1.45),
        from(care.tissues, [-1.2, 0, 1.2], 0.66),
        from(snacks.candy, [1.4, 0, 0.8], 0.66),
      ]),
  },
  camping: {
    height: 360,
    words: {
      mark: '周末出逃',
      title: '露营去吧',
      line: '装备清单 一站配齐',
      button: '出发',
      ink: white,
      accent: '#ffd45a',
      onAccent: '#4a3210',
    },
    // The lawn is a whole place by itself, so no arch or table is grouped with it. Speaker and
    // bottle are scaled to 0.5 beside the tent's 1.15 and stand well in front of it.
    scene: () =>
      staged(
        lawn('#6db9ea'),
        [
          from(sports.tent, [0, 0, 0], 1.15),
          from(electronics.speaker, [1.45, 0, 1.4], 0.5),
          from(sports.bottle, [-1.35, 0, 1.3], 0.5),
        ],
        { turn: 22, rise: 9 },
      ),
  },
  pets: {
    height: 360,
    words: {
      mark: '萌宠狂欢',
      title: '毛孩子开饭啦',
      line: '主粮零食 第二件半价',
      button: '去囤粮',
      ink: '#174f4a',
      accent: '#1f8f80',
      onAccent: white,
    },
    // The food stands right of the middle, which leaves room for the scratcher at x = -1.55. The
    // bowl is kept small because at z = 1.3 it is nearest to the viewer.
    scene: () =>
      staged(group(bowlOfLight('#9fe0d0'), arch(2.4, 1.3, '#c3eee3').translateZ(-1.7)), [
        from(family.catFood, [0.35, 0, -0.2], 1.2),
        from(family.petBowl, [0.95, 0, 1.3], 0.6),
        from(family.scratcher, [-1.55, 0, 0.3], 0.85),
      ]),
  },
  babySeason: {
    height: 360,
    words: {
      mark: '宝贝成长季',
      title: '陪你慢慢长大',
      line: '母婴玩具 满199减40',
      button: '给宝贝选',
      ink: '#35588a',
      accent: '#ff8a6b',
      onAccent: white,
    },
    // Ground and wall are separate here, as each has its own material; a bowl of light would give
    // both the same paper.
    scene: () =>
      staged(group(ground(cloth('#f1f6fb', 'fluff', 7, 1.4)), wall(matte('#bfdaf2'), 3)), [
        from(toys.teddy, [0, 0, 0], 1.05),
        from(toys.rings, [1.3, 0, 0.5], 0.72),
        from(family.babyBottle, [-1.18, 0, 0.5], 0.74),
      ]),
  },
  backToSchool: {
    height: 360,
    words: {
      mark: '开学焕新',
      title: '文具加满能量',
      line: '书包文具 3件8折',
      button: '备齐好物',
      ink: '#21466b',
      accent: '#2f78c4',
      onAccent: white,
    },
    scene: () =>
      staged(table('#e0b685', '#ffdf87', 3), [
        from(bags.backpack, [0, 0, 0], 1),
        from(toys.globe, [1.39, 0, 0.4], 0.82),
        from(toys.pencils, [-1.47, 0, 0.7], 0.82),
      ]),
  },
  coffeeTime: {
    height: 360,
    words: {
      mark: 'COFFEE TIME',
      title: '午后三点半',
      line: '咖啡甜点 第二件半价',
      button: '歇一会儿',
      ink: '#fff1de',
      accent: '#f0b27a',
      onAccent: '#4a2a18',
    },
    // With only two things, the cup moves left to -0.35 and the doughnuts go out to 1.75, so the
    // pair shares the width that three things fill elsewhere.
    scene: () =>
      staged(
        group(table('#7d4d30', '#a46a46'), leafShade(5)),
        [from(drinks.coffee, [-0.35, 0, 0], 1), from(snacks.doughnuts, [1.75, 0, 1], 0.6)],
        { rise: 14 },
      ),
  },
  midAutumn: {
    height: 360,
    words: {
      mark: '中秋好礼',
      title: '月圆人团圆',
      line: '甄选礼盒 满200减60',
      button: '挑份心意',
      ink: '#ffe9bd',
      accent: '#f2c56a',
      onAccent: '#7a1712',
      serif: true,
    },
    // The moon is a flat drum tipped by 90 degrees, so that its round face looks at the viewer.
    // With a radius of 1.55 around y = 1.7 it reaches from 0.15 to 3.25 and stays off the floor.
    // The lanterns' cords are scaled along with them: at 0.75 the cord ends 1.2 above the
    // lantern's centre, at about y = 3.15.
    scene: () =>
      staged(
        group(
          bowlOfLight('#a3201d'),
          put(drum(1.55, 0.1, matte('#f7d793')), { at: [0.3, 1.7, -1.75], tip: 90 }),
          put(lantern(), { at: [2.3, 1.95, -0.8], size: 0.75 }),
          put(lantern(), { at: [-2.2, 2.15, -1], size: 0.6 }),
        ),
        [from(snacks.mooncakes, [0, 0, 0], 1), from(drinks.tea, [1.55, 0, -0.1], 0.85)],
        { rise: 14 },
      ),
  },
}
