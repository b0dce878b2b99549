import { api, type Answer, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { CouponRecord } from '@/api/records/coupon'
import { sessionStorage } from '@/shell'
import { addOnce, newRow } from './addOnce'

/** 2026/05/01 */
const day = (time: string) => time.split(' ')[0].replaceAll('-', '/')

/** From when to when a coupon counts: its days, or the whole times. Nothing where the shop has set neither. */
export const couponPeriod = (
  { time_limit, start_time, end_time, limit_day }: CouponRecord,
  detail: 'days' | 'times' = 'days',
) => {
  if (time_limit === '1') return Number(limit_day) ? `即领取日内${limit_day}天有效` : '无限制'
  const ends = [start_time, end_time].map((time) => time || '')
  if (!ends.some(Boolean)) return ''
  return (detail === 'days' ? ends.map(day) : ends).join('~')
}

/** A coupon, and the article that led the shopper to it. */
export const couponRequest = (id: Id) => ({ id, article_id: sessionStorage.getItem('article_id') || undefined })

/** Sends what may bring the member a coupon: the reply, or his new coupon when that was lost. */
export const sendForCoupon = <Reply>(id: Id, send: () => Answer<ApiResult<Reply>>) =>
  addOnce(
    `coupon ${id}`,
    newRow(
      (anew) => api.memberApi.getMyCouponList({ page: 1, status: 1 }, anew),
      (coupon) => coupon.id,
    ),
    send,
  )

/** Takes a free coupon; the page frame tells of a refusal. */
export const receiveCoupon = async (id: Id) =>
  Boolean(await sendForCoupon(id, () => api.memberApi.getCoupon(couponRequest(id))))
