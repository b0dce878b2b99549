import { phoneOf, plainText } from '@/tessaroLib/typedText'
import { readPlace, type PlaceText, type Region } from './regionText'

export interface AddressText extends Pick<PlaceText, 'province' | 'city' | 'area' | 'code'> {
  name: string
  mobile: string
  /** The street, and what else the text says about the place. */
  details: string
}

/** They stand in the text for a number that was taken out, and before a name. */
const [numberSign, nameSign] = ['\ue000', '\ue001']

/** A mobile number, also one with the extension by which shops hide it, or a landline. */
const numbers =
  /(^|\D)((?:(?:\+|00)?86[-\s]?)?1[3-9]\d[-\s]?\d{4}[-\s]?\d{4}(?:[-转]\d{3,4})?|[(（]?0\d{2,3}[)）]?[-\s]?\d{3,4}[-\s]?\d{4}(?:[-转]\d{1,5})?)(?!\d)/g
/** Any words before a colon, such as "收件人姓名：", and the usual ones also without it. */
const labels =
  /(^|[\s,，;；。\ue000])([\u4e00-\u9fa5]{1,8}\s*[:：]|收[件货]人|联系人|姓名|(?:联系)?电话(?=[\s\ue000])|手机号?码?(?=[\s\ue000])|(?:收[件货]|详细)?地址|所在地区)/g
const nameLabel = /[人名]\s*[:：]?$/
/** Words, of which those of an English name belong together. */
const words = /[a-z.'-]+(?: [a-z.'-]+)*(?=[\s,，;；。\ue000]|$)|[\ue000\ue001]|[^\s,，;；。\ue000\ue001]+/gi

const personName =
  /^(?:[\u4e00-\u9fa5]{1,5}|[\u4e00-\u9fa5]+(?:·[\u4e00-\u9fa5]+)+|[a-z.' -]+)(?:[[（(][^\]）)]+[\]）)])?$/i
const placeName = /(?:[省市区县镇乡村路街道巷弄号楼室园苑厦栋幢座层柜巢店站院校场门口]|代收)$/
/** A name directly behind the number of a house or a flat. */
const attachedName = /^(.*[\d号室楼栋幢座层])([\u4e00-\u9fa5]{2,4})$/

/** "林小满" for "林小满（收）". */
const addressee = (word: string) => word.replace(/(.)[（(]?收[）)]?$/, '$1')

/** Without postcodes and what stands behind a name. */
const wordsOf = (text: string) =>
  (text.match(words) ?? [])
    .map((word) => word.replace(/^[/、+-]+|[/、+-]+$/g, ''))
    .filter((word) => !/^(?:[（(]?收[）)]?|先生|女士|小姐|\d{6})?$/.test(word))

interface Person {
  name: string
  /** What the other words say about the place. */
  place: string[]
}

/** Finds the name among the words around a region: behind its label, next to the number, or somewhere else. */
const findPerson = (before: string[], behind: string[]): Person => {
  const all = [...before, ...behind]
  const isSign = (word: string) => word === numberSign || word === nameSign
  const isByNumber = (word: string) => [-1, 1].some((step) => all[all.indexOf(word) + step] === numberSign)
  const couldBeName = (word: string) => personName.test(addressee(word))
  const labelled = [before, behind].flatMap((part) =>
    part.includes(nameSign) ? (part.slice(part.indexOf(nameSign)).find((word) => !isSign(word)) ?? []) : [],
  )
  // The street comes directly after its region.
  const candidates = [
    ...before.filter(couldBeName),
    ...behind.slice(1).filter((word) => couldBeName(word) && !placeName.test(word)),
  ]
  const found = labelled[0] ?? candidates.find(isByNumber) ?? candidates[0]
  const place = [...behind, ...before].filter((word) => word !== found && !isSign(word))
  if (found) return { name: addressee(found), place }
  const [, house, name = ''] = attachedName.exec(all[all.indexOf(numberSign) - 1] ?? '') ?? []
  if (!name || placeName.test(name)) return { name: '', place }
  return { name, place: place.map((word) => (word === house + name ? house : word)) }
}

/** Reads a pasted address such as "林小满 13800000001 浙江省杭州市西湖区文三路478号", by the given regions. */
export const readAddressText = (pasted: string, provinces: Region[]): AddressText => {
  const found: string[] = []
  const text = plainText(pasted)
    .replace(/[【】|]/g, ' ')
    .replace(numbers, (_all, before: string, number: string) => {
      found.push(phoneOf(number))
      return before + numberSign
    })
    .replace(labels, (_all, before: string, label: string) => `${before} ${nameLabel.test(label) ? nameSign : ''}`)
  const { province, city, area, code, before, behind } = readPlace(text, provinces)
  const { name, place } = findPerson(wordsOf(before), wordsOf(behind))
  const mobile = found.find((number) => number.startsWith('1')) ?? found[0] ?? ''
  return { name, mobile, province, city, area, code, details: place.join(' ') }
}
