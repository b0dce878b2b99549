// @vitest-environment jsdom
import { expect, it } from 'vitest'
import { store } from './index'

it('does not mix the data of two members', () => {
  const record = () => store.state.login.userInfo
  store.commit('login/setUserInfo', { id: '1', mobile: '13800000001', nickname: '小林' })
  store.commit('login/setUserInfo', { id: 1, mobile: '13800000002' })
  expect(record()).toMatchObject({ nickname: '小林', mobile: '13800000002' })
  store.commit('login/setUserInfo', { id: '2' })
  expect(record()).toEqual({ id: '2' })
})
