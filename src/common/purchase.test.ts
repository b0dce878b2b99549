import { expect, it } from 'vitest'
import { teamOf } from './purchase'

it.each([
  [{}, undefined, undefined],
  [{ activeName: 'groups' }, undefined, { is_join: '0', is_ladder: '0' }],
  [{ activeName: 'groups', is_join: '1', team_id: 5 }, 2, { is_join: '1', is_ladder: '1', ladder: 2, team_id: 5 }],
  [{ activeName: 'groupsFission', is_join: '1', team_id: 5 }, undefined, { is_join: '1', team_id: 5 }],
] as const)('the terms %j at level %s mean the team %j', (terms, level, team) => {
  expect(teamOf(terms, level)).toEqual(team)
})
