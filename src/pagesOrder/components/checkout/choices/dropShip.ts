import type { DropShipRecord } from '@/api/records/dropShip'
import { readAddressText } from '@/common/util/addressText'
import { validMobile } from '@/common/validators'

type Regions = Parameters<typeof readAddressText>[1]

/** Reads "发件人姓名/发件人电话/收件人姓名/收件人地址/收件人电话"; nothing when it is written otherwise. */
export const readDropShip = (pasted: string, regions: Regions): Omit<DropShipRecord, 'id' | 'type'> | undefined => {
  const [seller_name, seller_mobile, buyer_name, address, buyer_mobile] = pasted.split('/').map((part) => part.trim())
  if (buyer_mobile === undefined || validMobile(seller_mobile) || validMobile(buyer_mobile)) return undefined
  const { province, city, area, details, code } = readAddressText(address, regions)
  return {
    seller_name,
    seller_mobile,
    buyer_name,
    buyer_mobile,
    address_province: province,
    address_city: city,
    address_area: area,
    address_detail: details,
    address_code: code,
    drop_ship_string: pasted,
  }
}
