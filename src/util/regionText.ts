export interface Region {
  code_id: string
  name: string
  list: Region[]
}

interface Span {
  start: number
  end: number
}

/** One way to understand the text: a province, a city and an area, of which some may be missing. */
interface Reading extends Span {
  path: (Region | undefined)[]
  /** How many of the three are in the text. */
  named: number
}

const between = /^(?:[\s,，、\-/]|市辖区)*/
const kinds = /(特别行政区|维吾尔自治区|壮族自治区|回族自治区|自治区|自治州|自治县|林区|新区|省|市|地区|盟|区|县|旗)$/
const peoples = /(?:(?:土家|布依|哈尼|傈僳|景颇|朝鲜|蒙古|柯尔克孜|哈萨克|壮|苗|侗|彝|白|傣|藏|羌|回)族?)+自治州$/

/** "浙江" for "浙江省"; a name of two characters has no shorter form. */
const shortName = (name: string) => (name.length > 2 && name.replace(kinds, '')) || name

/** 恩施州 and 恩施 for 恩施土家族苗族自治州. */
const stateNames = (name: string) => {
  const state = name.replace(peoples, '')
  return state === name ? [] : [`${state}州`, state]
}

const spellings = (name: string) =>
  [name, ...stateNames(name), shortName(name)].filter((spelling) => spelling.length > 1)

const follows = (text: string, { end }: Span, { name }: Region): Span | undefined => {
  const start = end + between.exec(text.slice(end))![0].length
  const spelling = spellings(name).find((candidate) => text.startsWith(candidate, start))
  return spelling ? { start, end: start + spelling.length } : undefined
}

const spanOf = (name: string, start: number): Span | undefined =>
  start < 0 ? undefined : { start, end: start + name.length }

/**
 * Finds a name only at the beginning of a word: elsewhere it may be part of a place that isn't in the list, as 中山区 in
 * 台北市中山区.
 */
const startsWord = (text: string, name: string): Span | undefined => {
  let start = text.indexOf(name)
  while (start > 0 && /[\u4e00-\u9fa5]/.test(text[start - 1])) start = text.indexOf(name, start + 1)
  return spanOf(name, start)
}

const stands = (text: string, { name }: Region) => spanOf(name, text.indexOf(name)) ?? startsWord(text, shortName(name))

const read = (path: Reading['path'], spans: (Span | undefined)[]): Reading[] => {
  const found = spans.flatMap((span) => span ?? [])
  if (!found.length) return []
  return [{ path, named: found.length, start: found[0].start, end: found[found.length - 1].end }]
}

/** An area without its city has to be written in full, as short names are also names of streets. */
const readCity = (text: string, province: Region, provinceAt: Span | undefined, city: Region): Reading[] => {
  const cityAt = provinceAt ? follows(text, provinceAt, city) : stands(text, city)
  const readArea = (area: Region): Reading[] => {
    const path = [province, city, area]
    const behindCity = cityAt && follows(text, cityAt, area)
    if (behindCity) return read(path, [provinceAt, cityAt, behindCity])
    const alone = provinceAt ? follows(text, provinceAt, area) : startsWord(text, area.name)
    return alone ? read(path, [provinceAt, alone]) : []
  }
  return [...(cityAt ? read([province, city], [provinceAt, cityAt]) : []), ...city.list.flatMap(readArea)]
}

/** Returns the reading that covers most of the text; undefined if it could be two different places. */
const findRegion = (text: string, provinces: Region[]): Reading | undefined => {
  const readings = provinces.flatMap((province) => {
    const provinceAt = stands(text, province)
    // 吉林 may be the province or, in 吉林市船营区, its city.
    const places = provinceAt ? [provinceAt, undefined] : [undefined]
    return [
      ...read([province], [provinceAt]),
      ...places.flatMap((at) => province.list.flatMap((city) => readCity(text, province, at, city))),
    ]
  })
  const weight = ({ named, start, end, path }: Reading) =>
    named * 1000 + path.length * 100 + (end - start) - start / 1000
  const [best, next] = readings.sort((one, other) => weight(other) - weight(one))
  const codeOf = ({ path }: Reading) => path[path.length - 1]?.code_id
  if (!best || (next && weight(best) === weight(next) && codeOf(best) !== codeOf(next))) return undefined
  // A lone area or city counts for nothing if the text names another province.
  const isElsewhere = ({ name }: Region) => name !== best.path[0]?.name && text.includes(name)
  return best.named === 1 && provinces.some(isElsewhere) ? undefined : best
}

export interface PlaceText {
  province: string
  city: string
  area: string
  /** The code of the smallest region in the text; empty if there is none, or if several regions have that name. */
  code: string
  /** What stands before and behind the region. */
  before: string
  behind: string
}

/** Finds the region in a text such as "浙江省杭州市西湖区文三路478号", among the given ones. */
export const readPlace = (text: string, provinces: Region[]): PlaceText => {
  const region = findRegion(text, provinces)
  const [province, city, area] = region?.path ?? []
  const names = [province, city, area].map((part) => part?.name ?? '')
  // Some shops write the region twice: alone, and before the street.
  const repeated = area ? [...new Set(names)].join('') : ''
  // As in "北京 北京市朝阳区".
  const alone = new RegExp(`(?:^|[\\s,，、])${shortName(names[0])}[\\s,，、-]*$`)
  return {
    province: names[0],
    city: names[1],
    area: names[2],
    code: (area ?? city ?? province)?.code_id ?? '',
    before: text.slice(0, region?.start).replace(alone, ''),
    behind: region ? text.slice(region.end).replace(between, '').replace(repeated, '') : '',
  }
}
