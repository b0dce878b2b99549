import { describe, expect, it } from 'vitest'
import { defaultDiymenu } from '@/decorator/designs/diymenu'
import { isSamePath, menuEntries } from './menuEntries'

const list = '/pagesGoods/goodList/index'

describe('the item of the current page', () => {
  it.each([
    [list, {}, true],
    [list, { cate: '5' }, true],
    [`${list}?cate=5`, { cate: '5' }, true],
    [`${list}?cate=5`, { cate: '6' }, false],
    [`${list}?cate=5`, { cate: '5', inviter_id: '8' }, false],
    [`${list}?cate=5`, {}, false],
    ['/pagesCart/index', {}, false],
    ['https://example.com', {}, false],
    [undefined, {}, false],
  ])('with the link %s and the query %o: %s', (link, query, isSame) => {
    expect(isSamePath(link, { path: list, query })).toBe(isSame)
  })

  it('is marked also if only its sub-menu leads there', () => {
    const entry = { text: '全部商品', target_url: list }
    const items = [
      {
        text: '更多',
        target_url: '/pagesCart/index',
        child: [{ text: '购物车', target_url: '/pagesCart/index' }, entry],
      },
      { text: '按查询', child: [{ text: '五类', target_url: `${list}?cate=5` }] },
    ]
    const [more, other] = menuEntries({ ...defaultDiymenu(), items }, { path: list, query: { cate: '5' } })
    expect(more).toMatchObject({ active: true, entries: [{ active: false }, { active: true }] })
    expect(other.active).toBe(false)
  })
})
