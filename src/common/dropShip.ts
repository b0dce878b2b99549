import type { DropShipRecord } from '@/api/records/dropShip'
import { plainText } from '@/tessaroLib/typedText'
import { readPlace, type Region } from '@/util/regionText'
import { validMobile } from './validators'

interface Reading {
  record?: Omit<DropShipRecord, 'id' | 'type'>
  /** The part that is missing or wrong in "发件人姓名/发件人电话/收件人姓名/收件人地址/收件人电话". */
  fault?: 'parts' | 'mobile' | 'address'
}

/** Reads the sender and the receiver from a text that a shopper has pasted. */
export const readDropShip = (pasted: string, regions: Region[]): Reading => {
  const [seller_name, seller_mobile, buyer_name, address, buyer_mobile] = plainText(pasted).trim().split('/')
  if (buyer_mobile === undefined) return { fault: 'parts' }
  if (validMobile(seller_mobile) || validMobile(buyer_mobile)) return { fault: 'mobile' }
  const { province, city, area, code, before, behind } = readPlace(address, regions)
  if (!code) return { fault: 'address' }
  return {
    record: {
      seller_name,
      seller_mobile,
      buyer_name,
      buyer_mobile,
      address_province: province,
      address_city: city,
      address_area: area,
      address_detail: `${behind} ${before}`.trim(),
      address_code: code,
      drop_ship_string: pasted,
    },
  }
}
