import { api, successOf, type Answer, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { CouponRecord } from '@/api/records/coupon'
import { sessionStorage } from '@/shell'
import { sendOnce } from './sendOnce'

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

/** Sends what may bring the member a coupon: the reply, or true when it was lost but he has one more. */
export const sendForCoupon = async <Reply>(send: () => Answer<ApiResult<Reply>>) => {
  const ofMember = { page: 1, status: 1 } as const
  const before = await successOf(api.memberApi.getMyCouponList(ofMember, { cache: 100 }))
  if (!before) return undefined
  return sendOnce(
    send(),
    async (anew) => Number((await api.memberApi.getMyCouponList(ofMember, anew)).total) > before.total,
  )
}

/** Takes a free coupon; the page frame tells of a refusal. */
export const receiveCoupon = async (id: Id) =>
  Boolean(await sendForCoupon(() => api.memberApi.getCoupon(couponRequest(id))))
