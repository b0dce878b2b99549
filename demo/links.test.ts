import { expect, it } from 'vitest'
import { routes } from '@/routes'
import { designs, menus } from './seed/designs'
import { shopOf } from './state'

const pages = new Set<string>(routes.map(({ path }) => path))

it.each([1, 2, 3] as const)('shop %s has no links to missing pages', (shop) => {
  const ofShop = designs[shop]
  const shown = JSON.stringify([ofShop, menus.mall(shop), menus.custom(shop), shopOf(String(shop))])
  const links = [...new Set(shown.match(/\/pages[^"\\]*/g))]
  const lost = links.filter((link) => {
    const { pathname, searchParams } = new URL(link, 'http://mall')
    const design = searchParams.get('pageId')
    return !pages.has(pathname) || (design && !ofShop.some(({ id }) => String(id) === design))
  })
  expect(links.length).toBeGreaterThan(20)
  expect(lost).toEqual([])
})
