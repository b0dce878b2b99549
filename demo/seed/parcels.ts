import type { ExpressStep } from '@/api/records/parcel'
import { fromNow } from '../clock'

const packed = '商家已打包完成，等待快递员揽收'

const steps = [
  { days: 0, step: '【杭州市】快递员 王师傅（13800009999）正在为您派送，请保持电话畅通' },
  { days: 0, step: '【杭州市】快件已到达 杭州西湖文三营业部' },
  { days: -1, step: '【金华市】快件已离开 金华转运中心，发往 杭州转运中心' },
  { days: -1, step: '【义乌市】快件已由 义乌仓储中心 揽收' },
  { days: -2, step: packed },
]

const stepAt = (moment: string, step: string): ExpressStep => {
  const [date, time] = moment.split(' ')
  return { short_date: date.slice(5), time: time.slice(0, 5), step }
}

/** The steps of a parcel, latest first. A parcel that the shop has only just sent has made few of them. */
export const trace = (arrivedAt?: string, sentAt?: string): ExpressStep[] => [
  ...(arrivedAt ? [stepAt(arrivedAt, '【杭州市】已签收，签收人：本人。感谢使用顺达速运')] : []),
  ...(sentAt
    ? [stepAt(sentAt, packed)]
    : steps.map(({ days, step }, index) => stepAt(fromNow({ days, hours: -1 - index }), step))),
]
