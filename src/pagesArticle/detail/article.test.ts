import { expect, it } from 'vitest'
import { blocksOf } from './blocks'
import { visitOf } from './visit'

it.each([
  [{ id: '3' }, { id: '3', f: '', inviter_id: '0' }],
  [{ scene: 'id%3D12%26f%3D1%26inviter_id%3D7' }, { id: '12', f: '1', inviter_id: '7' }],
  [
    { scene: 'inviter_id=7&id=12', f: '1' },
    { id: '12', f: '1', inviter_id: '7' },
  ],
])('reads who shared which article from %o', (query, visit) => {
  expect(visitOf(query)).toEqual(visit)
})

it('shows an article of one plain text', () => {
  const article = { content: '<p>旧文章</p>', goods: [], coupons: [] }
  expect(blocksOf(article as never)).toEqual([{ type: 'text', value: '<p>旧文章</p>' }])
})
