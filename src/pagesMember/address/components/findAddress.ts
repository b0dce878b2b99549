import { api } from '@/api'
import type { AddressRecord } from '@/api/records/address'
import type { RequestSettings } from '@/api/request/types'
import { hasValues, successOrThrow } from '@/common/sendOnce'

const compared = ['name', 'mobile', 'address_code', 'address'] as const

/** Finds the same address among those that the mall has saved for the member; undefined if there is none. */
export const findAddress = async (
  address: Omit<AddressRecord, 'id'>,
  settings: RequestSettings,
): Promise<AddressRecord | undefined> => {
  for (let page = 1; ; page++) {
    const { list } = (await successOrThrow(api.memberApi.getAddressList({ page }, settings))).list
    const found = list.find((listed) => compared.every((field) => String(listed[field]) === String(address[field])))
    if (found || !list.length) return found
  }
}

/** The address that the member has edited; undefined if the mall has another text for it. */
export const findEdited = async (
  { id, name, mobile, address_code, address, is_default }: AddressRecord,
  settings: RequestSettings,
): Promise<AddressRecord | undefined> => {
  const { data } = await successOrThrow(api.memberApi.getAddress({ id }, settings))
  return hasValues(data, { name, mobile, address_code, address, is_default }) ? data : undefined
}
