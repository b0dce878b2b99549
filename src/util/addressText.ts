interface Region {
  code_id: string
  name: string
  list: Region[]
}

export interface AddressText {
  name: string
  mobile: string
  province: string
  city: string
  area: string
  /** The text after the region. */
  details: string
  /** The code of the smallest region in the text; empty if there is none, or if several regions have that name. */
  code: string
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

const labels =
  /(^|[\s,，;；。])(?:收件人|收货人|联系人|姓名|联系电话|手机号码?|电话|手机|所在地区|收货地址|详细地址|地址)\s*[:：]\s*/g
// Without lookbehinds, which iOS before 16.4 can't read.
const mobilePattern = /(^|\D)(?:\+?86[-\s]?)?(1[3-9]\d)[-\s]?(\d{4})[-\s]?(\d{4})(?!\d)/
const between = /^[\s,，、\-/]*/
const kinds = /(特别行政区|维吾尔自治区|壮族自治区|回族自治区|自治区|自治州|自治县|林区|新区|省|市|地区|盟|区|县|旗)$/

/** "浙江" for "浙江省"; a name of two characters has no shorter form. */
const shortName = (name: string) => (name.length > 2 && name.replace(kinds, '')) || name

const spellings = (name: string) => [name, shortName(name)].filter((spelling) => spelling.length > 1)

const follows = (text: string, { end }: Span, { name }: Region): Span | undefined => {
  const start = end + between.exec(text.slice(end))![0].length
  const spelling = spellings(name).find((candidate) => text.startsWith(candidate, start))
  return spelling ? { start, end: start + spelling.length } : undefined
}

const find = (text: string, pattern: string): Span | undefined => {
  const found = new RegExp(pattern).exec(text)
  return found ? { start: found.index, end: found.index + found[0].length } : undefined
}

/**
 * Finds a name only at the beginning of a word: elsewhere it may be part of a place that isn't in the list, as 中山区 in
 * 台北市中山区.
 */
const startsWord = (text: string, name: string): Span | undefined => {
  const found = find(text, `(?:^|[^\\u4e00-\\u9fa5])${name}`)
  return found && { start: found.end - name.length, end: found.end }
}

const stands = (text: string, { name }: Region) => find(text, name) ?? startsWord(text, shortName(name))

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

/** Returns the reading that covers most of the text; undefined if two different places are equally likely. */
const findRegion = (text: string, provinces: Region[]): Reading | undefined => {
  const readings = provinces.flatMap((province) => {
    const provinceAt = stands(text, province)
    return [
      ...read([province], [provinceAt]),
      ...province.list.flatMap((city) => readCity(text, province, provinceAt, city)),
    ]
  })
  const weight = ({ named, start, end, path }: Reading) =>
    named * 1000 + path.length * 100 + (end - start) - start / 1000
  const [best, next] = readings.sort((one, other) => weight(other) - weight(one))
  return best && next && weight(best) === weight(next) ? undefined : best
}

const isName = (part: string) => /^[\u4e00-\u9fa5·]{2,5}$/.test(part) && !/[省市区县镇乡村路街号楼室园]$/.test(part)

/** Reads a pasted address such as "林小满 13800000001 浙江省杭州市西湖区文三路478号", by the given regions. */
export const readAddressText = (pasted: string, provinces: Region[]): AddressText => {
  let mobile = ''
  const plain = pasted.normalize('NFKC').replace(/[\u200b-\u200f\u202a-\u202e\u2066-\u2069]/g, '')
  const text = plain.replace(labels, '$1 ').replace(mobilePattern, (_all, before: string, ...digits: string[]) => {
    mobile = digits.slice(0, 3).join('')
    return `${before}\n`
  })
  const region = findRegion(text, provinces)
  const [before, behind] = region ? [text.slice(0, region.start), text.slice(region.end)] : [text, '']
  const partsOf = (rest: string) => rest.split(/[\s,，;；。]+/).filter(Boolean)
  // The street comes directly after its region; a name is somewhere else.
  const street = region ? partsOf(behind).slice(0, 1) : []
  const others = [...partsOf(before), ...partsOf(behind).slice(street.length)]
  const name = others.find(isName) ?? ''
  const [province, city, area] = region?.path ?? []
  return {
    name,
    mobile,
    province: province?.name ?? '',
    city: city?.name ?? '',
    area: area?.name ?? '',
    details: [...street, ...others.filter((part) => part !== name)].join(' '),
    code: (area ?? city ?? province)?.code_id ?? '',
  }
}
