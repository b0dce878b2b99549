/*
 * Gathers the separate catalogues into one table from output file name to picture, where a picture
 * is a size, an optional quality and a function that returns HTML. Scene functions run inside
 * draw, so modelling waits until a picture is asked for. Callers take a key from names, pass it to
 * show with an exposure count, and get back the measures and the finished page.
 */
import * as goods from './goods'
import { banners } from './banners'
import { lowBanners } from './lowBanners'
import { covers, cubes, menu, menuShot } from './cards'
import { logos, portraits } from './people'
import { secondViews } from './views'
import { caption, words as wording } from './words'
import { photograph, type Shelf, type Shot, type View } from './studio'

export interface Picture {
  width: number
  height: number
  /**
   * Banners use 80 and cubes 82; the other groups leave it undefined, so a consumer must cope
   * without it.
   */
  quality?: number
  /** Returns the HTML from which the picture is taken. */
  draw: (exposures: number) => string
}

const departments: Record<string, Shelf> = goods

/**
 * Puts a dash before each capital, so rainBoots becomes rain-boots; a leading capital would give a
 * leading dash.
 */
const dashed = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)

const photo = (shot: Shot, width: number, height: number, exposures: number, view?: View) =>
  `<img width="${width}" height="${height}" src="${photograph(shot, { width, height, exposures }, view)}">`

const goodsPictures = Object.entries(departments).flatMap(([department, shelf]) =>
  Object.entries(shelf).flatMap(([thing, make]) => {
    // Also the key into secondViews, so renaming a thing changes its file name and loses its
    // second picture unless that table follows.
    const name = `${department}-${dashed(thing)}`
    const picture = (view?: View): Picture => ({
      width: 600,
      height: 600,
      draw: (exposures) => photo(make(), 600, 600, exposures, view),
    })
    const first: [string, Picture] = [`goods/${name}.jpg`, picture()]
    return secondViews[name]
      ? [first, [`goods/${name}-2.jpg`, picture(secondViews[name])] satisfies [string, Picture]]
      : [first]
  }),
)

/**
 * On a shared name the entry from lowBanners replaces the one from banners.
 */
const posters = Object.entries({ ...banners, ...lowBanners }).map(
  ([name, { height, words, scene }]): [string, Picture] => [
    `banners/${dashed(name)}.jpg`,
    {
      width: 750,
      height,
      quality: 80,
      draw: (exposures) => photo(scene(), 750, height, exposures) + wording(words, height),
    },
  ],
)

/**
 * Index 0 gives 01 and index 9 gives 10. Numbers follow list position, so inserting an entry
 * shifts the file names after it.
 */
const number = (index: number) => String(index + 1).padStart(2, '0')

const menuIcons = Object.entries(menu).map(([name, icon]): [string, Picture] => [
  `menu/${dashed(name)}.png`,
  {
    width: 135,
    height: 135,
    draw: (exposures) =>
      `<div style="width:135px;height:135px;border-radius:50%;overflow:hidden">${photo(menuShot(icon), 135, 135, exposures)}</div>`,
  },
])

const cells = Object.entries(cubes).map(([name, card]): [string, Picture] => [
  `cubes/${dashed(name)}.jpg`,
  {
    width: card.width,
    height: card.height,
    quality: 82,
    draw: (exposures) => photo(card.scene(), card.width, card.height, exposures) + caption(card),
  },
])

const coverPhotos = Object.entries(covers).map(([name, scene]): [string, Picture] => [
  `${name}.jpg`,
  { width: 750, height: 422, draw: (exposures) => photo(scene(), 750, 422, exposures) },
])

const members = portraits.map((portrait, index): [string, Picture] => [
  `avatars/${number(index)}.png`,
  { width: 160, height: 160, draw: () => portrait },
])

const signs = logos.map((logo, index): [string, Picture] => [
  `logos/${number(index)}.png`,
  { width: 200, height: 200, draw: () => logo },
])

/**
 * A duplicate key keeps the last entry. The folder prefixes hold the groups apart, while covers
 * sit at the root.
 */
const pictures = Object.fromEntries([
  ...signs,
  ...members,
  ...menuIcons,
  ...posters,
  ...cells,
  ...coverPhotos,
  ...goodsPictures,
])

export const names = Object.keys(pictures)

export const show = (name: string, exposures: number) => {
  // The name must be a key of pictures, since destructuring undefined throws. Taking draw out
  // leaves plain data to return.
  const { draw, ...measures } = pictures[name]
  return { ...measures, page: draw(exposures) }
}
