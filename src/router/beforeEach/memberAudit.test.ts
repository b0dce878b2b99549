import { beforeEach, expect, test } from 'vitest'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { beforeEachHelper } from './index'

const home = '/pages/index/index'
const audit = { path: '/pagesMemberAudit/audit' }

const goTo = async (path: string) => {
  const redirect = await beforeEachHelper.getMemberAudit({ path, query: {} })
  return [redirect, store.state.setting.isForceToaudit]
}

beforeEach(() => void store.commit('login/setLogin', true))

test('a member under audit is led to the audit page, from home each time, until the shop has decided', async () => {
  localStorage.setItem('auditStatus', '20')
  expect(await goTo('/pagesGoods/goodList/index')).toEqual([audit, false])
  expect(await goTo('/pagesMember/bindTel/change')).toEqual([undefined, false])
  // The home page opens, and then opens the audit page by itself.
  expect(await goTo(home)).toEqual([undefined, true])
  localStorage.removeItem('auditStatus')
  expect(await goTo(home)).toEqual([undefined, false])
})
