import { api, fresh, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import type { CouponRecord } from '@/api/records/coupon'
import { sessionStorage } from '@/shell'
import { addOnce, type Trace } from './addOnce'
import { successOrThrow } from './sendOnce'

/** "2026-05-01 12:00:00" becomes "2026/05/01". */
const day = (time: string) => time.split(' ')[0].replaceAll('-', '/')

/** When a coupon is valid, as days or with the time of day; empty if the shop has set no period. */
export const couponPeriod = (
  { time_limit, start_time, end_time, limit_day }: CouponRecord,
  detail: 'days' | 'times' = 'days',
) => {
  if (time_limit === '1') return Number(limit_day) ? `即领取日内${limit_day}天有效` : '无限制'
  const ends = [start_time, end_time].map((time) => time || '')
  if (!ends.some(Boolean)) return ''
  // A line may break between the two.
  return (detail === 'days' ? ends.map(day) : ends).join('~\u200b')
}

const faceOf = ({ title, coupon_name, coupon_sale_type, discount_price, enough }: CouponRecord) =>
  [title || coupon_name, coupon_sale_type, Number(discount_price), Number(enough)].join()

/** What receiving a coupon sends: also the article that the shopper came from, whose sharer gets a reward. */
export const couponRequest = (id: Id) => ({ id, article_id: sessionStorage.getItem('article_id') || undefined })

/**
 * Looks for a new coupon of this kind among the member's coupons. These don't contain the id of their kind, so title
 * and value have to tell.
 */
export const newCoupon = (id: Id): Trace<CouponRecord[], Id[], CouponRecord> => ({
  load: async (anew) => (await successOrThrow(api.memberApi.getMyCouponList({ page: 1, status: 1 }, anew))).list,
  remember: (mine) => mine.map((coupon) => coupon.id),
  async findNew(mine, before) {
    const added = mine.filter((coupon) => !before.includes(coupon.id))
    if (!added.length) return undefined
    const { data: kind } = await successOrThrow(api.memberApi.getCouponDetail({ id }, { errorToast: false }))
    return added.find((coupon) => faceOf(coupon) === faceOf(kind))
  },
})

/** Receives a free coupon. Returns whether it worked; the page frame shows a refusal. */
export const receiveCoupon = async (id: Id) =>
  Boolean(await addOnce(`coupon ${id}`, newCoupon(id), () => api.memberApi.getCoupon(couponRequest(id))))

/** Loads the coupons of a merchant's shop. Returns undefined if the request fails. */
export const merchantCoupons = async (shop: Id) => {
  const request = { pager: 0, get_sub_shop_coupon: 1, sub_shop_id: String(shop) } as const
  return (await successOf(api.memberApi.getCouponCenterList(request, fresh)))?.list
}
