/*
 * Composes the shots for the front page's menu, the cubes and the covers of articles and films.
 * Each group has a helper that turns a few choices into a full shot of place, goods and view: the
 * menu's entries are plain data that still have to go through theirs, while cubes and covers call
 * theirs inside functions. The helpers lay the caller's view over their own defaults, so an entry
 * names only what differs. Nothing is modelled before one of these functions is called.
 */
import { arch, bolt, bowlOfLight, coin, crown, gift, plinth, redPacket, ticket } from './campaign'
import { bags, beauty, clothes, drinks, electronics, family, fresh, home, snacks, sports, toys } from './goods'
import { from } from './staging'
import { cloth, marble, matte, tiles, type Colour } from './materials'
import { ground, leafShade, table, wall } from './places'
import { group, put } from './shapes'
import type { Shot, View } from './studio'

/** The round pictures of the front page's menu: a thing on a ground of its colour. */
export const menu: Record<string, { colour: Colour; thing: () => Shot['goods']; view?: View }> = {
  bags: { colour: '#ffc2ae', thing: () => bags.handbag().goods },
  clothes: { colour: '#a9dccb', thing: () => clothes.cap().goods, view: { turn: 8 } },
  electronics: { colour: '#b9b2f5', thing: () => electronics.headphones().goods },
  beauty: { colour: '#ffb7c8', thing: () => beauty.lipstick().goods },
  care: { colour: '#a5dff0', thing: () => from(toys.duck, [0, 0, 0]) },
  home: { colour: '#ffdca0', thing: () => home.armchair().goods, view: { turn: 26 } },
  fresh: { colour: '#c9e8a2', thing: () => fresh.tomatoes().goods, view: { rise: 26 } },
  snacks: { colour: '#ffc9d8', thing: () => snacks.doughnuts().goods, view: { rise: 34 } },
  drinks: { colour: '#f3d3b0', thing: () => drinks.milkTea().goods },
  sports: { colour: '#bfe0ff', thing: () => sports.basketball().goods },
  toys: { colour: '#ffe08f', thing: () => toys.teddy().goods },
  family: { colour: '#c8dcfb', thing: () => family.babyBottle().goods },
  flashSale: { colour: '#ff9a85', thing: () => put(bolt(), { at: [0, 0.95, 0], turn: -24, lean: -8 }) },
  coupons: { colour: '#ffd0bf', thing: () => put(ticket('#ff5f45'), { at: [0, 0.75, 0], lean: 14, turn: -18 }) },
  members: { colour: '#d5c3f7', thing: crown, view: { rise: 16 } },
  gifts: { colour: '#ffb3a3', thing: () => gift('#ffffff', '#ff5a3c'), view: { turn: 30, rise: 20 } },
}

/**
 * The entry's view is spread last and wins. The tomatoes, for example, replace the rise of 12 with
 * 26 and keep the fill of 0.68. An entry without a view is fine, as spreading undefined adds
 * nothing.
 */
export const menuShot = ({ colour, thing, view }: (typeof menu)[string]): Shot => ({
  place: bowlOfLight(colour),
  goods: group(thing()),
  view: { fill: 0.68, rise: 12, ...view },
})

/**
 * Title, line and ink are plain data beside the scene; the scenes below put no text into the shot.
 */
export interface Card {
  /**
   * The sizes fit a grid 750 wide: two cells of 370 and a gap of 10, or three of 240 with gaps of
   * 15. Two low cells of 195 and a gap of 10 are as high as one of 400.
   */
  width: number
  height: number
  title: string
  line: string
  ink: Colour
  /**
   * A function rather than a finished shot, so that listing the cards stays cheap.
   */
  scene: () => Shot
}

/**
 * Sets goods before an arch on a bowl of light, both in tones of the card's colour. The view is
 * required here, because fill, room and shift depend on the shape of the cell, while rise and lens
 * have defaults that it may replace. The -1.15 is half of the arch's width of 2.3.
 */
const stood = (paper: Colour, back: Colour, goods: Shot['goods'][], view: View): Shot => ({
  place: group(bowlOfLight(paper), put(arch(2.3, 1.3, back), { at: [0, -1.15, -1.6] })),
  goods: group(...goods),
  view: { rise: 11, lens: 20, ...view },
})

/**
 * For the cells of 370 by 400. The shift is only vertical, as there is height to spare for the
 * words.
 */
const tall: View = { fill: 0.56, room: 1.2, shift: [0, -0.12] }
/**
 * For the low cells of 370 by 195, where the goods move sideways instead and may fill more of the
 * picture. Five cards share it, so a change here shows in all of them.
 */
const wide: View = { fill: 0.8, room: 0.44, shift: [0.24, 0] }
/**
 * For the square cells of 240, with a little less fill than the tall ones and a larger vertical
 * shift.
 */
const small: View = { fill: 0.52, room: 1.2, shift: [0.02, -0.16] }

/** Pictures for cubes, in the proportions of their cells. */
export const cubes: Record<string, Card> = {
  newArrivals: {
    width: 370,
    height: 400,
    title: '新品首发',
    line: '抢先种草 限时95折',
    ink: '#8a2f1c',
    // The camera's y of 0.3 is the height of the plinth under it; change both together.
    scene: () =>
      stood(
        '#ffd0bf',
        '#ffe2d8',
        [plinth(1.15, 0.3, '#ffe9e1', [0, 0, 0]), from(electronics.camera, [0, 0.3, 0])],
        tall,
      ),
  },
  bargains: {
    width: 370,
    height: 400,
    title: '今日特价',
    line: '好吃不贵 9.9元起',
    ink: '#7a4a00',
    // The doughnuts need a steeper look to show their tops. The copy leaves the shared view
    // untouched, and its rise of 26 replaces the 11 of stood.
    scene: () => stood('#ffe08f', '#ffecb8', [from(snacks.doughnuts, [0, 0, 0])], { ...tall, rise: 26 }),
  },
  liveRoom: {
    width: 370,
    height: 195,
    title: '直播好价',
    line: '边看边买',
    ink: '#5a2f9a',
    scene: () => stood('#dccbfa', '#ebe0fd', [from(electronics.headphones, [0, 0, 0])], wide),
  },
  bestSellers: {
    width: 370,
    height: 195,
    title: '热卖榜单',
    line: '大家都在买',
    ink: '#a3261a',
    // The crown is a bare prop and not one of the goods, so it goes through put; the empty object
    // leaves it in the middle of the floor.
    scene: () => stood('#ffc4b8', '#ffdcd4', [put(crown(), {})], wide),
  },
  together: {
    width: 370,
    height: 195,
    title: '超值拼团',
    line: '两人同行',
    ink: '#1f5f3a',
    scene: () => stood('#c5ebcf', '#dcf5e2', [from(toys.teddy, [0, 0, 0])], wide),
  },
  beauty: {
    width: 370,
    height: 195,
    title: '变美日常',
    line: '第二件半价',
    ink: '#9a2350',
    scene: () => stood('#ffc9da', '#ffdfe9', [from(beauty.lipstick, [0, 0, 0])], wide),
  },
  freshDaily: {
    width: 240,
    height: 240,
    title: '每日鲜果',
    line: '清晨到家',
    ink: '#2f6a1c',
    // Only the rise differs from the other square cards, 20 instead of 11, to look into the group
    // of apples.
    scene: () => stood('#d4edb4', '#e4f5cf', [from(fresh.apples, [0, 0, 0])], { ...small, rise: 20 }),
  },
  comfyHome: {
    width: 240,
    height: 240,
    title: '舒适小家',
    line: '满300减50',
    ink: '#6a4420',
    // The size of 1 is written out only to reach the argument after it, which turns the chair by
    // 20.
    scene: () => stood('#f5dcbd', '#fbebd7', [from(home.armchair, [0, 0, 0], 1, 20)], small),
  },
  littleOnes: {
    width: 240,
    height: 240,
    title: '宝贝优选',
    line: 'A类放心',
    ink: '#2a568f',
    scene: () => stood('#c6def8', '#dcebfb', [from(toys.rings, [0, 0, 0])], small),
  },
  pointsMall: {
    width: 750,
    height: 200,
    title: '积分兑好礼',
    line: '签到攒积分 0元换好物',
    ink: '#8a2f10',
    // This strip is 3.75 times as wide as it is high, against about 1.9 for the low cells, so it
    // has a view of its own. The things spread from x = -1 to 2.2 to use that width. The coins
    // stand on their rims, with y equal to their radius: 0.45 and 0.32.
    scene: () =>
      stood(
        '#ffd9a8',
        '#ffe8c9',
        [
          put(gift('#ff7a5c', '#fff1dc', 1), { turn: 24 }),
          put(coin(0.45), { at: [1.25, 0.45, 0.3], turn: -20 }),
          put(coin(0.32), { at: [-1, 0.32, 0.6], turn: 24 }),
          put(redPacket(), { at: [2.2, 0, -0.2], lean: 6, turn: -14, size: 0.9 }),
        ],
        { fill: 0.84, room: 0.5, shift: [0.25, 0] },
      ),
  },
}

/**
 * Unlike stood, it takes a finished place, since each cover has its own room or landscape, and the
 * view may be left out. A cover that gives only a rise, such as 24 for the breakfast, keeps the
 * fill of 0.74 and the lens of 20. The main thing usually stands near x = 0, with smaller ones
 * about 1.4 to 2.1 to its sides.
 */
const cover = (place: Shot['place'], goods: Shot['goods'][], view: View = {}): Shot => ({
  place,
  goods: group(...goods),
  view: { fill: 0.74, rise: 14, lens: 20, ...view },
})

/** Covers without words: what the text or the film is about. */
export const covers: Record<string, () => Shot> = {
  // How to choose a bag for the way to work.
  'articles/01': () =>
    cover(group(table('#d9b083', '#e8d8c8', 2.8), leafShade(2)), [
      from(bags.backpack, [0, 0, -0.1]),
      from(bags.tote, [1.75, 0, 0.1], 0.85),
      from(bags.handbag, [-1.85, 0, 0.3], 0.75),
    ]),
  // Slow breakfasts.
  'articles/02': () =>
    cover(
      group(ground(marble('#faf7f2', '#c9b9a6')), wall(tiles('#f7e3c4', '#fff6e6', [10, 10]), 2.8)),
      [from(home.pan, [0, 0, 0.3]), from(drinks.juice, [-1.55, 0, -0.3], 0.8), from(home.mugs, [1.7, 0, -0.6], 0.7)],
      { rise: 24 },
    ),
  // A corner for coffee.
  'articles/03': () =>
    cover(
      group(table('#8a5a3a', '#d8c3a8', 2.8), leafShade(6)),
      [from(drinks.coffee, [0, 0, 0]), from(snacks.cookies, [-2.0, 0, 0.3], 0.8)],
      { rise: 18 },
    ),
  // Order in the wardrobe.
  'articles/04': () =>
    cover(
      table('#e2bf96', '#d5e0d8', 2.8),
      [
        from(clothes.sweaters, [0, 0, 0], 1, -12),
        from(clothes.jeans, [1.95, 0, 0.3], 0.85),
        from(clothes.scarf, [-1.95, 0, 0.3], 0.75),
      ],
      { rise: 18 },
    ),
  // New clothes for spring.
  'videos/01': () =>
    cover(
      group(wall(matte('#f6cfc4'), 0.12), ground(matte('#fbe6df'))),
      [
        from(clothes.dress, [0, 0, 0]),
        from(clothes.tShirt, [-2.1, 0.2, 0], 0.9),
        from(bags.bucketBag, [1.75, 0, 0.9], 0.75),
      ],
      { rise: 5 },
    ),
  // Things for the kitchen, unpacked.
  'videos/02': () =>
    cover(
      group(ground(marble('#f6f4f0', '#a9a39a')), wall(tiles('#bfe0d4', '#eaf6f1', [10, 10]), 2.8)),
      [
        from(home.teapot, [-1.4, 0, 0], 0.95),
        from(home.mugs, [1.6, 0, 0.1], 0.85),
        put(gift('#e8b98a', '#ff7a5c', 1.1), { at: [0.2, 0, -1], turn: 20 }),
      ],
      { rise: 18 },
    ),
  // Live from the blueberry fields.
  'videos/03': () =>
    cover(
      group(ground(cloth('#8fc46a', 'fluff', 6, 2)), wall(matte('#a5d8f0'), 3.4), leafShade(4)),
      [from(fresh.blueberries, [0, 0, 0]), from(fresh.strawberries, [2, 0, 0.2], 0.75)],
      { rise: 22 },
    ),
}
