/*
 * Prepares two lists of drawings as strings while the module loads: portraits of shoppers as HTML
 * and signs of shops as SVG. A portrait comes from the avatar library with a fixed seed and
 * haircut, set on a coloured ground. A sign is put together from a row of `signs`, which gives two
 * gradient colours and the markup laid over them. The position in a list decides what a portrait
 * looks like, so order matters when a list is changed.
 */
import { createAvatar } from '@dicebear/core'
import * as notionists from '@dicebear/notionists'

/**
 * The eight grounds repeat along the thirty portraits, so the ninth has the same ground as the
 * first.
 */
const grounds = ['#ffd9cc', '#ffe7b8', '#d5ecc8', '#c9e7f2', '#d9d4f7', '#ffd3df', '#f2dfc7', '#cdeee2']

// The haircut of each member's portrait. Women and men take turns.
const hair = [
  'variant02',
  'variant01',
  'variant08',
  'variant03',
  'variant10',
  'variant05',
  'variant23',
  'variant09',
  'variant28',
  'variant12',
  'variant36',
  'variant13',
  'variant37',
  'variant16',
  'variant39',
  'variant18',
  'variant41',
  'variant22',
  'variant45',
  'variant33',
  'variant46',
  'variant38',
  'variant47',
  'variant40',
  'variant48',
  'variant44',
  'variant57',
  'variant52',
  'variant58',
  'variant54',
] as const
/**
 * `as const` keeps the exact names, which the library's option types ask for. It also makes the
 * lists read-only, and so they are spread into new arrays further down.
 */
const smiles = [
  'variant03',
  'variant14',
  'variant17',
  'variant21',
  'variant22',
  'variant23',
  'variant25',
  'variant30',
] as const
/**
 * A face gets one of these, chosen by its seed. Changing the list may change the brows of
 * portraits that exist already.
 */
const brows = ['variant01', 'variant04', 'variant05', 'variant07', 'variant09', 'variant12'] as const

/**
 * The index goes into both the seed and the ground. A haircut added at the end leaves the other
 * portraits as they are; one put in the middle gives those after it another face and ground.
 */
export const portraits = hair.map((head, index) => {
  // A list is a choice from which the seed picks, and so `hair` with its one entry is fixed while
  // lips, brows, eyes and glasses vary. About a quarter of the faces can be expected to wear
  // glasses, and a chance of 0 rules out beards and gestures.
  const drawing = createAvatar(notionists, {
    seed: `shopper-${index}`,
    size: 160,
    scale: 118,
    translateY: 6,
    hair: [head],
    lips: [...smiles],
    brows: [...brows],
    eyes: ['variant03', 'variant05', 'variant05'],
    glasses: ['variant03', 'variant08', 'variant11'],
    glassesProbability: 25,
    beardProbability: 0,
    gestureProbability: 0,
  })
  // The ground belongs to the surrounding `div`, since the drawing has no background set here. The
  // result is markup and has to be inserted as HTML, not as text.
  return `<div style="background:${grounds[index % grounds.length]}">${drawing.toString()}</div>`
})

/**
 * Five rounded squares of 34, set 41 apart, so the gaps are 7: three in a row and two below the
 * middle one. `corner` colours only the right end of the row, where its own fill wins over that of
 * the group; left out, all five have the colour of `ink`.
 */
const mosaic = (ink: string, corner = ink) =>
  `<g fill="${ink}"><rect x="42" y="48" width="34" height="34" rx="9"/><rect x="83" y="48" width="34" height="34" rx="9"/><rect x="124" y="48" width="34" height="34" rx="9" fill="${corner}"/><rect x="83" y="89" width="34" height="34" rx="9"/><rect x="83" y="130" width="34" height="34" rx="9"/></g>`

/** Signs of the shops, 200 by 200: two colours of the ground and what is drawn on it. */
const signs: [from: string, to: string, drawing: string][] = [
  ['#ff7a5c', '#ff3c29', mosaic('#fff', '#ffe08a')],
  [
    '#ffb86b',
    '#f2784b',
    '<path d="M48 118c0-34 27-58 60-58 20 0 34 11 38 27l18 7-18 9c-4 32-28 51-58 51-24 0-40-14-40-36z" fill="#fff"/><path d="M60 122c14 12 40 10 54-8-2 24-18 34-32 34-12 0-20-10-22-26z" fill="#5a3a2a"/><circle cx="124" cy="84" r="6" fill="#5a3a2a"/><path d="M52 104 26 84l6 34z" fill="#5a3a2a"/>',
  ],
  [
    '#bfe3d4',
    '#7fbfa8',
    '<g fill="#fff"><circle cx="100" cy="74" r="29"/><circle cx="70" cy="100" r="29"/><circle cx="130" cy="100" r="29"/><circle cx="100" cy="112" r="30"/></g><path d="M100 138v32M100 156c-18 2-28-6-32-18 16-2 28 4 32 18zm0 0c18 2 28-6 32-18-16-2-28 4-32 18z" fill="#3f7a5c" stroke="#3f7a5c" stroke-width="5" stroke-linecap="round"/>',
  ],
  [
    '#5b5be8',
    '#2c2c8f',
    '<g fill="none" stroke="#fff" stroke-width="13" stroke-linecap="round"><path d="M58 84v32M79 64v72M100 48v104M121 70v60M142 88v24"/></g><circle cx="142" cy="62" r="9" fill="#7ff0e0"/>',
  ],
  [
    '#fbe3e0',
    '#f2c1c4',
    `<text x="100" y="138" text-anchor="middle" font-family="'Noto Serif CJK SC', serif" font-size="112" font-weight="700" fill="#8a2f4a">S</text><path d="M52 160h96" stroke="#8a2f4a" stroke-width="5" stroke-linecap="round"/>`,
  ],
  [
    '#c6e88a',
    '#6fb83f',
    '<path d="M100 66c34 0 52 22 52 48 0 30-24 48-52 48s-52-18-52-48c0-26 18-48 52-48z" fill="#fff"/><path d="M100 68c0-22 14-36 38-38 0 24-14 38-38 38z" fill="#2f7a2f"/><path d="M100 68c0-14-6-24-16-30" fill="none" stroke="#2f7a2f" stroke-width="7" stroke-linecap="round"/><path d="M72 112c2-12 8-18 18-20" fill="none" stroke="#c6e88a" stroke-width="9" stroke-linecap="round"/>',
  ],
  [
    '#ffd45c',
    '#ff9f2e',
    '<path d="M40 92 100 44l60 48v8H40z" fill="#c8412a"/><rect x="52" y="96" width="96" height="60" rx="12" fill="#fff"/><circle cx="80" cy="116" r="6" fill="#4a2a1c"/><circle cx="120" cy="116" r="6" fill="#4a2a1c"/><path d="M82 128h36c0 14-8 20-18 20s-18-6-18-20z" fill="#c8412a"/><path d="M94 142c2-5 12-5 14 0-2 4-12 4-14 0z" fill="#ff9f9f"/>',
  ],
  [
    '#3fb0e8',
    '#1f6fc4',
    '<path d="M118 38 62 108h32l-14 54 60-74h-34z" fill="#fff"/><path d="M36 82h26M28 104h22M40 126h20" stroke="#ffe04a" stroke-width="9" stroke-linecap="round"/>',
  ],
  [
    '#d3e4fb',
    '#94b9ee',
    '<circle cx="62" cy="92" r="31" fill="#6f8fc4"/><circle cx="138" cy="92" r="31" fill="#6f8fc4"/><circle cx="62" cy="92" r="17" fill="#ffc6cf"/><circle cx="138" cy="92" r="17" fill="#ffc6cf"/><path d="M64 88c0-24 16-38 36-38s36 14 36 38c0 20-10 32-22 35v20c0 14-20 16-24 4" fill="#86a4d6" stroke="#86a4d6" stroke-width="6" stroke-linejoin="round"/><circle cx="86" cy="90" r="5" fill="#26324f"/><circle cx="114" cy="90" r="5" fill="#26324f"/>',
  ],
  ['#4a3a5f', '#1f1a33', mosaic('#f2d196', '#fff')],
  ['#6fd08a', '#2f9e5c', mosaic('#fff', '#ffe08a')],
]

/**
 * The gradient runs from the upper left to the lower right, and the drawing follows the ground so
 * as to lie on top. The id `g` is the same in every string, which works while each sign is an
 * image of its own; several set inline in one page would all refer to the first gradient. Used as
 * an image, the string also needs its `xmlns`.
 */
export const logos = signs.map(
  ([top, bottom, drawing]) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200"><defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="200" height="200" fill="url(#g)"/>${drawing}</svg>`,
)
