// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import { createRouter, createWebHistory } from 'vue-router'
import { cover, isCovered } from '@/tessaroLib/covers'
import { pagePaths, stack } from '../openPages'
import { createPageStack } from './stack'

const component = { render: () => null }
const router = createRouter({ history: createWebHistory(), routes: [{ path: '/:name', component }] })
const pages = createPageStack(router)
pages.follow()

const opened = async (...paths: string[]) => {
  await vi.waitFor(() => expect(pagePaths()).toEqual(paths))
  expect(stack.map(({ position }) => position)).toEqual(paths.map((_, index) => stack[0].position + index))
  expect(window.history.state.position).toBe(stack[paths.length - 1].position)
}

it("follows the browser's history, even if a step back is redirected", async () => {
  await pages.push({ path: '/home' })
  await pages.push({ path: '/list' })
  await pages.push({ path: '/goods' })
  await opened('home', 'list', 'goods')
  const list = stack[1]
  window.history.back()
  await opened('home', 'list')
  expect(stack[1]).toBe(list)
  window.history.forward()
  await opened('home', 'list', 'goods')

  const stop = router.beforeEach(({ path }) => {
    if (path !== '/list') return true
    pages.redirectAs('replace')
    return { path: '/closed', replace: true }
  })
  await pages.back()
  await opened('home', 'closed')
  await pages.replaceAll({ path: '/list' })
  await opened('closed')
  stop()

  await pages.push({ path: '/goods' })
  await pages.replaceAll({ path: '/login' })
  await opened('login')
})

it('goes back to the pages before a reload, which are no longer open', async () => {
  await pages.replaceAll({ path: '/order' })
  await pages.push({ path: '/refund' })
  await pages.push({ path: '/form' })
  await opened('order', 'refund', 'form')
  stack.splice(0)
  await pages.replace({ path: '/form' })
  await opened('order', 'refund', 'form')
  await pages.back(2)
  await opened('order')
})

it('goes back once if one goes back again while the page before is still being loaded', async () => {
  await pages.replaceAll({ path: '/home' })
  await pages.push({ path: '/list' })
  await pages.push({ path: '/goods' })
  let load = () => {}
  const loading = new Promise<void>((resolve) => (load = resolve))
  const stop = router.beforeEach(() => loading)
  const left = pages.back()
  await vi.waitFor(() => expect(window.history.state.position).toBe(stack[1].position))
  await pages.back()
  load()
  await left
  await opened('home', 'list')
  stop()
})

it('knows whether a navigation goes back to an open page', async () => {
  const returns: boolean[] = []
  const stop = router.beforeEach(() => {
    returns.push(pages.isReturning())
  })
  await pages.push({ path: '/home' })
  await pages.back()
  await pages.replace({ path: '/home' })
  expect(returns).toEqual([false, true, false])
  stop()
})

it('closes layers over the first page before going back leaves the app, and still opens other pages', async () => {
  await pages.replaceAll({ path: '/home' })
  await opened('home')
  const added = vi.spyOn(window.history, 'pushState')
  const sheet = cover({
    dismiss() {
      sheet.uncover()
      return true
    },
  })
  await vi.waitFor(() => expect(added).toHaveBeenCalledOnce())
  window.history.back()
  await vi.waitFor(() => expect(isCovered()).toBe(false))
  await opened('home')

  const prompt = cover({ dismiss: () => false })
  await nextTick()
  await pages.push({ path: '/login' })
  prompt.uncover()
  await opened('home', 'login')
  await pages.back()
  await opened('home')
})
