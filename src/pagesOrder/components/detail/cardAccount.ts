import type { VirtualAccount } from '@/api/records/order'
import { readJson } from '@/util'
import { isOn } from '@/util/isOn'

interface Part {
  title: string
  text: string
}

export interface CardAccount {
  fields: { key: string; value: string }[]
  /** Some value is too long to stand beside its name, so all stand below. */
  isWrapped: boolean
  address?: Part
  description?: Part
  /** The text that "一键复制" copies. */
  whole: string
}

const longestBeside = 28

const partOf = (use: unknown, title = '', text = ''): Part | undefined => (isOn(use) ? { title, text } : undefined)

/** Reads the key of a virtual card: `config` lists the names, and `data` has the n-th value under `value` n. */
export const readAccount = (account: VirtualAccount): CardAccount => {
  const values = readJson<Record<string, string>>(account.data) ?? {}
  const fields = (readJson<{ key: string }[]>(account.config) ?? []).map(({ key }, index) => ({
    key,
    value: String(values[`value${index + 1}`] ?? ''),
  }))
  const address = partOf(account.use_address, account.use_address_title, account.use_address_address)
  const description = partOf(account.use_description, account.use_description_title, account.use_description_remark)
  return {
    fields,
    isWrapped: fields.some(({ value }) => value.length > longestBeside),
    address,
    description,
    whole: [
      ...fields.map(({ key, value }) => `${key}：${value}\n`),
      address ? `${address.title}：${address.text}\n` : '',
      description ? `${description.title}：${description.text}` : '',
    ].join(''),
  }
}
