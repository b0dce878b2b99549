import { dayOf } from '../asked'
import { fromNow } from '../clock'
import { findItem } from '../lists'
import { replies } from '../reply'
import { bookableDays, timesOn } from '../trade/appointments'

const daysOnPage = 7

export const appointment = replies('goodApi', {
  getAppointDate({ data, state }) {
    const days = bookableDays(findItem(state.goods, data.goods_id, '商品已下架'))
    const first = (Number(data.page ?? 1) - 1) * daysOnPage
    const date = Array.from({ length: Math.max(Math.min(daysOnPage, days - first), 0) }, (_, index) => {
      const timestemp = fromNow({ days: first + index }).slice(0, 10)
      const weekday = `周${'日一二三四五六'[new Date(timestemp).getDay()]}`
      return { timestemp, date: timestemp.slice(5), text: ['今天', '明天'][first + index] ?? weekday }
    })
    return { date, time: fromNow(), page: Math.ceil(days / daysOnPage) }
  },

  getAppointContent({ data, state }) {
    const goods = findItem(state.goods, data.goods_id, '商品已下架')
    const option = Object.values(goods.options).find(({ id }) => String(id) === data.option_id)
    return { data: timesOn(state, goods, option, dayOf(data.time?.slice(0, 10), '请选择预约日期')) }
  },
})
