import { expect, it, vi } from 'vitest'
import { dealOut, filled } from './ranking'

vi.mock('@/api', () => ({}))

it('keeps ten places in a ranking, with short names on the podium alone', () => {
  const member = (nickname: string) => ({ nickname, total: '8' })
  const { podium, rest } = dealOut(filled(['小林', '大熊猫本猫啊🐟', '阿宁', '大熊猫本猫啊呀'].map(member)))
  expect(podium.map(({ nickname }) => nickname)).toEqual(['小林', '大熊...啊🐟', '阿宁'])
  expect(rest).toHaveLength(7)
  expect(rest.slice(0, 2)).toEqual([member('大熊猫本猫啊呀'), { nickname: '虚位以待', total: '-' }])
})
