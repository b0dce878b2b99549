import { describe, expect, it } from 'vitest'
import type { TeamReply } from '@/api/records/team'
import '@/store'
import { teamButtons } from './teamButtons'
import { shownMembers, teamKinds, teamLabel, teamPrice, type Team } from './teamKinds'

const member = (member_id: number) => ({ member_id, avatar: '', nickname: '', create_time: '' })

interface Case {
  team?: Partial<TeamReply['team_detail']>
  activity?: Partial<TeamReply['activity']>
  goods?: Partial<TeamReply['goods']>
  members?: number
}

const team = ({ team = {}, activity, goods, members = 3 }: Case): Team => {
  const team_detail = { id: 9, success: '0', success_num: 5, count: members, is_ladder: 0, ...team }
  return {
    team_detail,
    activity,
    goods: { has_option: '0', activity_price: '8.00', price_range: { min_price: '6.00' }, activity_stock: 3, ...goods },
    crew_list: Array.from({ length: members }, (_, index) => member(index)),
    groupsInfo: { ...team_detail, status: 0, ...activity },
  } as Team
}

describe('the buttons of a team', () => {
  const leader = { is_leader: '1', is_join: 1, order_id: 7 }
  const visitor = {}
  it.each<[string, keyof typeof teamKinds, Case, string[]]>([
    ['let a visitor join', 'groups', { team: visitor }, ['join']],
    ['let the leader invite', 'groups', { team: leader }, ['invite', 'openOrder']],
    ['show a member his order', 'groups', { team: { is_join: 1, order_id: 7 } }, ['openOrder']],
    [
      'lead to the home page from a complete team',
      'groupsRebate',
      { team: { ...leader, success: '1' } },
      ['goHome', 'openOrder'],
    ],
    ['let the leader of a failed team try again', 'groups', { team: { ...leader, success: '2' } }, ['openTeam', 'goHome']], // prettier-ignore
    ['open no team once the sale is over', 'groups', { team: { ...leader, success: '2' }, activity: { status: '-1' } }, ['goHome']], // prettier-ignore
    ['show the order of a failed free-order team', 'groupsFission', { team: { is_join: 1, order_id: 7, success: '2' } }, ['goHome', 'openOrder']], // prettier-ignore
    ['show a visitor no order', 'groupsFission', { team: { ...visitor, success: '2' } }, ['goHome']],
    ['show no order to a leader who has paid nothing', 'groupsFission', { team: leader, activity: { is_fission_leader: 1 } }, ['invite']], // prettier-ignore
  ])('%s', (_name, kind, state, expected) => {
    expect(teamButtons(team(state), teamKinds[kind]).map(({ action }) => action)).toEqual(expected)
  })

  it('are disabled when the product is sold out', () => {
    const [join] = teamButtons(team({ goods: { activity_stock: '0' } }), teamKinds.groups)
    expect(join).toMatchObject({ action: 'join', disabled: true })
  })
})

it.each<[keyof typeof teamKinds, Case, string, string]>([
  ['groups', {}, '5人团', '8.00'],
  ['groups', { goods: { has_option: '1' } }, '5人团', '6.00'],
  ['groupsRebate', { team: { is_ladder: '1' } }, '阶梯团', '6.00'],
  ['groupsFission', { team: { is_ladder: undefined } }, '5人团', '8.00'],
])('a team of %s with %j is called %s and pays %s', (kind, state, label, price) => {
  expect([teamLabel(team(state), teamKinds[kind]), teamPrice(team(state), teamKinds[kind])]).toEqual([label, price])
})

it.each([
  ['0', 5, 4],
  ['1', 5, 5],
  ['1', 7, 4],
] as const)('a team in state %s with %i members shows %i of them', (success, members, shown) => {
  expect(shownMembers(team({ team: { success }, members }))).toHaveLength(shown)
})
