/*
 * Draws the parts of a ranking page: numbered crowns, the blocks on which the first three stand,
 * and the grounds with light behind them. One list describes the three places, and both crowns and
 * blocks are made from it, so their colours stay in step. The light is a shared string that is
 * used alone as a picture and also within a page ground.
 */
import { pageGround } from '../activity.ts'
import { confetti, crown, rays, sparkle } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { cast, gradient, mix, path, place, rect, words } from '../paint.ts'

const white = '#FFFFFF'

/**
 * The look of one rank; the rank itself is not stored but follows from the position in the list.
 */
interface Place {
  /**
   * Start and end of the crown's colours.
   */
  crown: [string, string]
  /**
   * The block's front runs from the first colour at the top to the second; its upper face is the
   * first colour mixed with white.
   */
  stone: [string, string]
  /**
   * Passed to the crown as its third colour and used for its shadow. The number on the crown is
   * white.
   */
  ink: string
  /**
   * Height of the whole picture, including 16 for the upper face: 128 leaves a front of 112. It
   * has to be above 16.
   */
  height: number
}

/** First, second and third: gold, lilac and apricot. */
const places: Place[] = [
  { crown: ['#FFE27A', '#FFAA1F'], stone: ['#FFE59A', '#FFF6DC'], ink: '#B86200', height: 128 },
  { crown: ['#C9D3FF', '#8C9BF2'], stone: ['#D5DCFF', '#F1F3FF'], ink: '#5563C4', height: 108 },
  { crown: ['#FFBE9A', '#EC7038'], stone: ['#FFD3B8', '#FFF0E6'], ink: '#B4531F', height: 94 },
]

/**
 * The number's middle lies at 23, below the crown's middle at 18.5, so that it sits on the broad
 * lower part and not between the points. Rank counts from 1.
 */
const numbered = ({ crown: [from, to], ink }: Place, rank: number): Picture => ({
  width: 44,
  height: 36,
  svg:
    `<g filter="${cast({ y: 1.5, soft: 1.5, colour: ink, opacity: 0.35 })}">${place(crown(from, to, ink), 22, 18.5, 44)}</g>` +
    words(String(rank), 22, 23, { size: 13, bold: true, colour: white }),
  quality: 80,
  on: '#FF8A5C',
})

/** A winner's block, seen from slightly above. Name and figure stand on its calm front. */
const block = ({ stone: [from, to], height }: Place): Picture => ({
  width: 112,
  height,
  svg:
    path('M14 0H98L112 16H0Z', mix(from, white, 0.45), `stroke="${mix(from, white, 0.45)}" stroke-linejoin="round"`) +
    rect(0, 16, 112, height - 16, 0, gradient(90, from, to)) +
    rect(0, 16, 112, 1.2, 0, white, 'opacity=".8"'),
  on: '#FF8A5C',
})

/** Light that spreads behind the winners, 375 × 300. */
const light = (tint: string) =>
  `<g transform="translate(187.5 150)">${rays(190, tint, 0.5)}</g>` +
  place(confetti(3), 187.5, 140) +
  place(sparkle(tint), 40, 84, 16) +
  place(sparkle(tint), 338, 70, 12)

const shine = (tint: string): Picture => ({
  width: 375,
  height: 300,
  svg: light(tint),
  pixels: 2,
  grain: 0.5,
  on: '#FF8A5C',
})

/**
 * Positions become names: the first place gives bg-1-crown.png and bg-1.png, so sorting the list
 * anew would swap the files. Note the near twins: bg-1.png is a block, bg1.png a page ground and
 * bg1-1.png the light. For the commission page the light is moved down by 88, which puts the
 * middle of its rays at 238, and the pixels set after the spread take precedence.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(
    places.map((winner, index) => [`member/bg-${index + 1}-crown.png`, numbered(winner, index + 1)]),
  ),
  ...Object.fromEntries(places.map((winner, index) => [`member/bg-${index + 1}.png`, block(winner)])),
  'member/bg1.png': pageGround('#FFB341', '#FF8A3D'),
  'member/bg1-1.png': shine('#FFF3C4'),
  'member/bg2.png': pageGround('#FF7F8E', '#FF6A4D'),
  'member/bg2-2.png': shine('#FFE0D4'),
  'commission/bg.png': {
    ...pageGround('#FF8A6B', '#F4482F', `<g transform="translate(0 88)">${light('#FFE0B0')}</g>`),
    pixels: 1.4,
  },
}
