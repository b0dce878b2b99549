// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { ShellLayer } from '../dialogs'
import { push } from './push'

it('keeps one id for the installation', async () => {
  const id = await push.subscribe()
  expect(id).toMatch(/^[\da-f]{32}$/)
  expect(await push.subscribe()).toBe(id)
})

it('passes on messages, and taps on its own notifications', async () => {
  const [received, tapped] = [vi.fn(), vi.fn()]
  push.onReceive(received)
  push.onTap(tapped)
  window.dispatchEvent(new CustomEvent('push', { detail: { payload: { page: '/pagesOrder/list' } } }))
  expect(received).toHaveBeenCalledWith({ payload: { page: '/pagesOrder/list' }, type: 'receive' })

  const shell = mount(ShellLayer)
  push.notify({ title: '订单已发货', content: '点击查看物流', payload: '/pagesOrder/list' })
  await shell.vm.$nextTick()
  await shell.get('button').trigger('click')
  expect(tapped).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ payload: '/pagesOrder/list' }))
  expect(shell.text()).toBe('')
})
