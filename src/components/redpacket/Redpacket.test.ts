// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { store } from '@/store'
import { redpacketOf } from './pendingRedpackets'
import Redpacket from './Redpacket.vue'

const getRedpacket = vi.hoisted(() => vi.fn())
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { memberApi: { getRedpacket } } }))

const global = {
  mocks: {
    $store: store,
    $utils: { media: String },
    $Router: { auto: vi.fn() },
  },
  stubs: { transition: true, teleport: true },
}
const packet = (id: number, money: string, scene = 11) =>
  redpacketOf({ id, scene, money, create_time: '', expire_time: '', extend: { blessing: '天天好心情', limit: 0 } })

beforeEach(() => {
  vi.useFakeTimers()
  getRedpacket.mockReset().mockResolvedValue({ error: 0 })
})

describe('a red packet that waits', () => {
  it('opens from its badge, stays closed when refused, and keeps its amount when the next one comes', async () => {
    const popup = mount(Redpacket, { props: { ...packet(1, '6.60'), redpackNum: 2, isShow: false }, global })
    await popup.find('.redpacket-badge').trigger('click')
    expect(popup.text()).toContain('恭喜您获得购物奖励红包')

    getRedpacket.mockResolvedValueOnce({ error: 390500, message: '红包已过期' })
    await popup.find('.redpacket-open').trigger('click')
    await flushPromises()
    expect(popup.text()).not.toContain('红包领取成功')

    await popup.find('.redpacket-open').trigger('click')
    await flushPromises()
    await popup.setProps(packet(2, '2.80'))
    expect(popup.find('.redpacket-money').text()).toBe('6.60元')

    await popup.find('.popup-layer-close').trigger('click')
    expect(popup.emitted('update:visible')).toBeUndefined()
    vi.advanceTimersByTime(300)
    expect(popup.emitted('update:visible')).toEqual([[{ update: true }]])
  })
})

it('tells its page of a packet that was received after the pop-up had closed', async () => {
  const popup = mount(Redpacket, { props: { ...packet(1, '6.60'), redpackNum: 1, isShow: false }, global })
  let answer = (_reply: object) => {}
  getRedpacket.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  await popup.find('.redpacket-badge').trigger('click')
  await popup.find('.redpacket-open').trigger('click')
  await popup.find('.popup-layer-close').trigger('click')
  vi.advanceTimersByTime(300)
  expect(popup.emitted('update:visible')).toHaveLength(1)
  answer({ error: 0 })
  await flushPromises()
  expect(popup.emitted('update:visible')).toHaveLength(2)
})

describe('a red packet just won', () => {
  it('starts closed each time its page shows it', async () => {
    const popup = mount(Redpacket, { props: packet(1, '6.60', 13), global })
    expect(popup.text()).toContain('恭喜您获得评价奖励红包')
    await popup.find('.redpacket-open').trigger('click')
    await flushPromises()
    await popup.find('.popup-layer-close').trigger('click')
    expect(popup.emitted('update:visible')).toEqual([[{ update: false }]])
    await popup.setProps({ isShow: false })
    await popup.setProps({ ...packet(2, '2.80'), isShow: true })
    expect(popup.find('.redpacket-open').exists()).toBe(true)
  })
})
