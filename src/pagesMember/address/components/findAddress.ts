import { api } from '@/api'
import type { AddressRecord } from '@/api/records/address'
import type { RequestSettings } from '@/api/request/types'
import { successOrThrow } from '@/common/sendOnce'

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
