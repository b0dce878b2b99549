import { beforeEach, expect, test, vi } from 'vitest'
import type { PayType } from '@/api/records/payment'
import { enabledTypes, paidWhen, settle, type Bill } from './payment'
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
  /** The ways to pay that the shopper taps, one after another; undefined closes the sheet. */
  taps?: (PayType | undefined)[]
  /** The questions that are expected, in this order, and the shopper's answers. */
  answers?: [string, boolean][]
  replies?: (typeof paid | ReturnType<typeof refused> | undefined)[]
  services?: ('ok' | 'fail')[]
  checks?: (typeof paid | ReturnType<typeof refused> | undefined)[]
  end: string
  told?: string[]
}

const both: PayType[] = ['balance', 'wechat']

test('offers only the ways to pay that are switched on', () => {
  expect(enabledTypes({ balance: { enable: '0' }, wechat: { enable: '1' }, delivery: {} } as never)).toEqual(['wechat'])
})

test.each([
  [true, undefined, 0],
  [false, undefined, -1],
  [false, refused(0), -1],
  [true, refused(221039), 221039],
])('a bill that is paid: %s, after the answer %j, has the code %d', (isPaid, reply, error) => {
  expect(paidWhen(isPaid, reply).error).toBe(error)
})

test.each<Course>([
  { name: 'a payment from the balance, confirmed', types: ['balance'], answers: [['balance', true]], end: 'paid' },
  { name: 'a single way that has to be chosen', types: ['wechat'], isAlwaysAsked: true, taps: ['wechat'], end: 'paid' },
  { name: 'a single way that is not chosen', types: ['wechat'], isAlwaysAsked: true, end: 'unpaid' },
  {
    name: 'a payment from the balance, not confirmed',
    types: ['balance'],
    answers: [['balance', false]],
    end: 'unpaid',
  },
  {
    name: 'the same for a new order',
    types: ['balance'],
    isNew: true,
    answers: [['balance', false]],
    end: 'abandoned',
  },
  {
    name: 'another way after the balance was not confirmed',
    types: both,
    taps: ['balance', 'wechat'],
    answers: [['balance', false]],
    end: 'paid',
  },
  {
    name: 'another way after a service was cancelled',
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
    name: 'a new order, given up only when asked again',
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
    name: 'a balance that is too low, with a recharge',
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
    name: 'a fee and a balance that is too low',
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
    name: 'a refusal, shown to the shopper',
    types: ['wechat'],
    replies: [refused(2, '订单已关闭')],
    end: 'unpaid',
    told: ['订单已关闭'],
  },
  {
    name: 'a call that never arrived, shown to the shopper',
    types: ['wechat'],
    replies: [undefined],
    checks: [undefined, unpaid, unpaid],
    end: 'unpaid',
    told: ['支付失败'],
  },
  {
    name: 'no connection at all, so that nobody knows',
    types: ['wechat'],
    replies: [undefined],
    checks: Array.from({ length: 99 }, () => undefined),
    end: 'unpaid',
  },
  {
    name: 'a payment whose reply was lost',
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
    name: 'a payment from the balance without a check',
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
      isBack: async () => true,
    })
    await vi.runAllTimersAsync()
    expect(await end).toBe(course.end)
    expect(told).toEqual(course.told ?? [])
    expect(questions).toEqual([])
  },
)

/** A page on which the shopper agrees to everything, until he closes it. */
const openPage = () => {
  const page = { isThere: true }
  const cashier = {
    choose: async () => undefined,
    confirm: async () => true,
    wait() {},
    refuse() {},
    isThere: () => page.isThere,
    isBack: async () => page.isThere,
  }
  return { page, cashier }
}

test('stops asking for the money when the page has closed', async () => {
  const check = vi.fn(async () => unpaid)
  const { page, cashier } = openPage()
  const end = settle({ types: ['delivery'], pay: async () => paid, check }, cashier)
  await vi.advanceTimersByTimeAsync(3000)
  page.isThere = false
  await vi.runAllTimersAsync()
  expect(await end).toBe('gone')
  expect(check).toHaveBeenCalledTimes(2)
})

test('opens no service once the page has closed', async () => {
  vi.mocked(requestPayment).mockClear()
  const { page, cashier } = openPage()
  const pay = async () => {
    page.isThere = false
    return paid
  }
  expect(await settle({ types: ['wechat'], pay, check: async () => paid }, cashier)).toBe('gone')
  expect(requestPayment).not.toHaveBeenCalled()
})
