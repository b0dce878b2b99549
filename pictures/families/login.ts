/*
 * Draws the login prompts: one design tinted by theme and two with fixed colours. `prompt` puts
 * the hero into a panel of 300 by 400 and writes title and hint at heights 176 and 200, so a hero
 * has to stay above them.
 */
import { bag } from '../bag.ts'
import { coin, coupon, object, openBox, pin, redPacket, sparkle } from '../draw.ts'
import { themed, type Picture, type Pictures } from '../family.ts'
import { colours, mix, place, words } from '../paint.ts'
import { panel } from '../stage.ts'

/** The panel of the login prompt. The app lays its two buttons over the lower part, which stays free. */
const prompt = (title: string, hint: string, colour: string, hero: string): Picture => ({
  width: 300,
  height: 400,
  svg:
    panel(400, colour, hero) +
    words(title, 150, 176, { size: 20, bold: true }) +
    words(hint, 150, 200, { size: 13, colour: colours.hint }),
  pixels: 2.5,
  quality: 80,
  on: '#6b6d72',
})

/**
 * Shared by the themed prompt and `style3.png`, and added last in both so that nothing covers it.
 */
const glints = place(sparkle('#FFFFFF'), 92, 66, 12) + place(sparkle('#FFFFFF'), 210, 62, 9)

/**
 * The theme's colour reaches the bag and the coupon, whose gradient starts from a mix with white;
 * coin and gift look the same in each theme.
 */
const welcome = (colour: string) =>
  place(coupon('¥', mix(colour, '#FFFFFF', 0.35), colour), 60, 104, 62, -16) +
  place(coin(), 240, 92, 42, 10) +
  place(object('wrapped-gift'), 228, 132, 42) +
  place(bag('delighted', 'cheer', colour), 150, 96, 118) +
  glints

/**
 * `primary` is passed twice, to the panel and to `welcome`, which keeps ground and bag in one
 * colour.
 */
export const pictures: Pictures = {
  ...themed('theme/login/login.png', ({ primary }) =>
    prompt('登录享专属好礼', '领优惠券、攒积分、查订单', primary, welcome(primary)),
  ),
  'login/style2.png': prompt(
    '登录拆惊喜',
    '红包、优惠券，一个也不错过',
    colours.gold,
    place(coin(), 52, 118, 36, -10) +
      place(coin(), 244, 128, 46, 8) +
      place(coin(), 232, 84, 24, 14) +
      place(bag('delighted', 'cheer'), 118, 100, 104) +
      place(redPacket(), 186, 104, 92, 8),
  ),
  'login/style3.png': prompt(
    '欢迎回来',
    '登录后，购物车和订单都在这里',
    colours.sky,
    place(openBox(), 222, 120, 70) + place(pin(), 64, 116, 56, -8) + place(bag('happy', 'wave'), 142, 96, 118) + glints,
  ),
}
