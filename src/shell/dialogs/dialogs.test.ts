// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { cover } from '@/tessaroLib/covers'
import { statements } from '@/tessaroLib/statements'
import { dismissLayer, ShellLayer, showActionSheet, showDialog, showLoading, showToast } from '.'
import { stack, type Page } from '../openPages'
import { openSheet } from './layers'

const open = () => mount(ShellLayer, { attachTo: document.body })
let shell: ReturnType<typeof open>

beforeEach(() => {
  vi.useFakeTimers()
  shell = open()
})
afterEach(() => {
  vi.useRealTimers()
  shell.unmount()
})

const tap = async (label: string) => {
  await flushPromises()
  await shell
    .findAll('button')
    .find((button) => button.text() === label)!
    .trigger('click')
}

it.each([
  ['确定', () => showDialog({ content: '删除地址？' }), true],
  ['取消', () => showDialog({ content: '删除地址？' }), false],
  ['从相册选择', () => showActionSheet(['拍照', '从相册选择']), 1],
  ['取消', () => showActionSheet(['拍照', '从相册选择']), -1],
])('a tap on %s answers', async (label, ask, answer) => {
  const asked = ask()
  await tap(label)
  expect(await asked).toBe(answer)
  expect(dismissLayer()).toBe(false)
})

it('going back closes the topmost question first', async () => {
  const [below, above] = [showActionSheet(['拍照']), showDialog({ content: '允许使用相机？' })]
  expect(dismissLayer()).toBe(true)
  expect(await above).toBe(false)
  expect(dismissLayer()).toBe(true)
  expect(await below).toBe(-1)
})

it('going back closes the layers of the current page, newest first, and none of the pages below', () => {
  const dismiss = [vi.fn(() => true), vi.fn(() => true), vi.fn(() => false)]
  const covers = dismiss.map((dismiss) => cover({ dismiss }))
  expect(dismissLayer()).toBe(true)
  expect(dismiss.map((dismiss) => dismiss.mock.calls.length)).toEqual([0, 1, 1])
  covers.forEach((open) => open.uncover())
  expect(dismissLayer()).toBe(false)
})

it.each([[[0, 1, 2, 3]], [[3, 2, 1, 0]], [[1, 3, 0, 0, 2]]])(
  'what is drawn on top takes the taps: ranks %j',
  (ranks) => {
    const heightOf = ({ style }: ReturnType<typeof cover>) => Number(/\d+/.exec(style['--layer']))
    const open = ranks.map((rank) => ({ rank, ...cover({ rank, dismiss: () => true }) }))
    open.sort((one, other) => heightOf(other) - heightOf(one))
    expect(open.map(({ rank }) => rank)).toEqual([...ranks].sort().reverse())
    while (open.length) {
      expect(open.map(({ isCovered }) => isCovered())).toEqual(open.map((_, index) => index > 0))
      open.shift()!.uncover()
    }
  },
)

it('the focus stays in the topmost layer and returns when Escape closes it', async () => {
  const opener = document.body.appendChild(document.createElement('button'))
  const focused = async () => {
    await flushPromises()
    return document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent
  }
  const press = () =>
    document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }))

  opener.focus()
  const below = showActionSheet(['拍照'])
  expect(await focused()).toBe('请选择')
  shell
    .findAll('button')
    .find((button) => button.text() === '拍照')!
    .element.focus()
  const above = showDialog({ content: '允许使用相机？' })
  expect(await focused()).toBe('允许使用相机？')
  press()
  expect(await above).toBe(false)
  expect(await focused()).toBe('拍照')
  press()
  expect(await below).toBe(-1)
  // The page gets the focus back once it is drawn.
  await vi.advanceTimersByTimeAsync(100)
  expect(document.activeElement).toBe(opener)
  opener.remove()
})

it('a question is hidden and shown with its page, and counts as dismissed when the page closes', async () => {
  const [list, goods] = [{ id: 1 }, { id: 2 }] as Page[]
  stack.push(list)
  const asked = showDialog({ content: '删除地址？' })
  const isShown = async () => {
    await flushPromises()
    return shell.find<HTMLElement>('.question-box').element.style.display !== 'none'
  }
  expect(await isShown()).toBe(true)
  stack.push(goods)
  expect(await isShown()).toBe(false)
  expect(dismissLayer()).toBe(false)
  stack.pop()
  expect(await isShown()).toBe(true)
  stack.pop()
  expect(await asked).toBe(false)
})

it('a question removes the loading box, which would cover it', async () => {
  showLoading()
  await flushPromises()
  expect(shell.text()).toContain('加载中')
  void showDialog({ content: '余额不足' })
  await flushPromises()
  expect(shell.text()).not.toContain('加载中')
  dismissLayer()
})

it('a new toast stays for its full time', async () => {
  showToast('已加入购物车')
  vi.advanceTimersByTime(1500)
  showToast('库存不足')
  vi.advanceTimersByTime(1500)
  await flushPromises()
  expect(shell.text()).toBe('库存不足')
  vi.advanceTimersByTime(500)
  await flushPromises()
  expect(shell.text()).toBe('')
})

it('a toast does not repeat what the page itself says', async () => {
  const statement = () => '活动已结束'
  statements.add(statement)
  showToast('活动已结束')
  await flushPromises()
  expect(shell.text()).toBe('')
  showToast('库存不足')
  await flushPromises()
  expect(shell.text()).toBe('库存不足')
  statements.delete(statement)
})

it('a sheet that can not be loaded counts as dismissed, and the page can be tapped again', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const load = (): Promise<typeof import('./ActionSheet.vue')> => Promise.reject(new TypeError('offline'))
  expect(await openSheet(load, { items: [] }, -1)).toBe(-1)
  await flushPromises()
  expect(shell.text()).toBe('网络不给力，请稍后再试')
})
