import { beforeEach, expect, test, vi } from 'vitest'
import type { PayType } from '@/api/records/payment'
import { settle, type Bill } from './payment'
import { requestPayment } from './requestPayment'

vi.mock('./requestPayment')

const paid = { error: 0 as const, message: '', data: {} }
const refused = (error: number, message = '') => ({ error, message })
const unpaid = refused(1, '未支付')

beforeEach(() => {
  vi.useFakeTimers()
})

interface Course {
  name: string
  types: PayType[]
  isNew?: boolean
  isAlwaysAsked?: boolean
  endsWhenShort?: boolean
  trustsBalance?: boolean
  /** What the shopper taps on the sheet, one after another; nothing closes it. */
  taps?: (PayType | undefined)[]
  /** His answers to the questions, which must come in this order. */
  answers?: [string, boolean][]
  replies?: (typeof paid | ReturnType<typeof refused> | undefined)[]
  services?: ('ok' | 'fail')[]
  checks?: (typeof paid | ReturnType<typeof refused> | undefined)[]
  end: string
  told?: string[]
}

const both: PayType[] = ['balance', 'wechat']

test.each<Course>([
  { name: 'a balance is used once agreed', types: ['balance'], answers: [['balance', true]], end: 'paid' },
  { name: 'the only way, chosen all the same', types: ['wechat'], isAlwaysAsked: true, taps: ['wechat'], end: 'paid' },
  { name: 'the only way, not chosen', types: ['wechat'], isAlwaysAsked: true, end: 'unpaid' },
  { name: 'the only way, refused', types: ['balance'], answers: [['balance', false]], end: 'unpaid' },
  {
    name: 'the same for a new order',
    types: ['balance'],
    isNew: true,
    answers: [['balance', false]],
    end: 'abandoned',
  },
  { name: 'one thinks again', types: both, taps: ['balance', 'wechat'], answers: [['balance', false]], end: 'paid' },
  {
    name: 'a cancelled service leads back',
    types: both,
    taps: ['wechat', 'wechat'],
    services: ['fail', 'ok'],
    end: 'paid',
  },
  {
    name: 'a new order whose only service was cancelled',
    types: ['alipay'],
    isNew: true,
    services: ['fail'],
    end: 'abandoned',
  },
  { name: 'a closed sheet', types: both, taps: [undefined], end: 'unpaid' },
  {
    name: 'a new order is given up only when asked twice',
    types: both,
    isNew: true,
    taps: [undefined, undefined],
    answers: [
      ['giveUp', false],
      ['giveUp', true],
    ],
    end: 'abandoned',
  },
  {
    name: 'a low balance leads to the recharge',
    types: both,
    taps: ['balance'],
    answers: [
      ['balance', true],
      ['recharge', true],
    ],
    replies: [refused(211258)],
    end: 'recharge',
  },
  {
    name: 'a low balance ends the payment of a fee',
    types: both,
    endsWhenShort: true,
    taps: ['balance', 'wechat'],
    answers: [
      ['balance', true],
      ['recharge', false],
    ],
    replies: [refused(211258)],
    end: 'unpaid',
  },
  {
    name: 'a refusal is told',
    types: ['wechat'],
    replies: [refused(2, '订单已关闭')],
    end: 'unpaid',
    told: ['订单已关闭'],
  },
  {
    name: 'a lost line is told',
    types: ['wechat'],
    replies: [undefined],
    checks: [undefined, unpaid, unpaid],
    end: 'unpaid',
    told: ['支付失败'],
  },
  {
    name: 'a line that stays lost tells nothing, and nothing is called failed',
    types: ['wechat'],
    replies: [undefined],
    checks: Array.from({ length: 99 }, () => undefined),
    end: 'unpaid',
  },
  {
    name: 'a payment whose answer was lost',
    types: ['balance'],
    answers: [['balance', true]],
    replies: [undefined],
    checks: [paid],
    end: 'paid',
  },
  { name: 'another try at a bill that was paid', types: ['wechat'], replies: [refused(221038)], end: 'paid' },
  { name: 'money that comes late', types: ['wechat'], checks: [unpaid, undefined, unpaid, paid], end: 'paid' },
  { name: 'an order that was closed', types: ['wechat'], checks: [unpaid, refused(221039)], end: 'changed' },
  {
    name: 'a balance whose success nobody can be asked about',
    types: ['balance'],
    answers: [['balance', true]],
    trustsBalance: true,
    checks: Array.from({ length: 99 }, () => unpaid),
    end: 'paid',
  },
  { name: 'cash on delivery', types: ['delivery'], answers: [['delivery', true]], end: 'paid' },
])(
  '$name: $end',
  async ({
    types,
    isNew,
    isAlwaysAsked,
    endsWhenShort,
    trustsBalance,
    taps = [],
    answers = [],
    replies = [],
    services = [],
    checks = [],
    ...course
  }) => {
    const questions = [...answers]
    const told: string[] = []
    const next = <Reply>(list: (Reply | undefined)[], otherwise: Reply) => {
      const reply = list.length ? list.shift() : otherwise
      return reply ? Promise.resolve(reply) : Promise.reject({ message: '', status: 0 })
    }
    vi.mocked(requestPayment).mockImplementation(async () => services.shift() ?? 'ok')
    const bill: Bill = {
      types,
      isNew,
      isAlwaysAsked,
      endsWhenShort,
      trustsBalance,
      pay: () => next(replies, paid),
      check: () => next(checks, paid),
    }
    const end = settle(bill, {
      choose: async () => taps.shift(),
      confirm: async (question) => {
        const [expected, answer] = questions.shift() ?? ['no question']
        expect(question).toBe(expected)
        return Boolean(answer)
      },
      wait: () => {},
      refuse: (message) => told.push(message),
      isThere: () => true,
    })
    await vi.runAllTimersAsync()
    expect(await end).toBe(course.end)
    expect(told).toEqual(course.told ?? [])
    expect(questions).toEqual([])
  },
)

test('nobody asks for the money any more once the page has gone', async () => {
  const check = vi.fn(async () => unpaid)
  let isThere = true
  const end = settle(
    { types: ['delivery'], pay: async () => paid, check },
    { choose: async () => undefined, confirm: async () => true, wait() {}, refuse() {}, isThere: () => isThere },
  )
  await vi.advanceTimersByTimeAsync(3000)
  isThere = false
  await vi.runAllTimersAsync()
  expect(await end).toBe('gone')
  expect(check).toHaveBeenCalledTimes(2)
})
