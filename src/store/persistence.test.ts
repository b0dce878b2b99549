// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import { createSaver, restoredState } from './persistence'

it('saves the modules that have changed, without the fields that are never saved', () => {
  const toJSON = vi.fn(() => ({ theme_color: 'blue' }))
  const state = {
    showNewGiftsFlag: false,
    requestInfo: {},
    login: { isLogin: false, loginVisible: true },
    setting: { toJSON },
  }
  const tell = createSaver(
    () => state,
    (name) => name === 'login' || name === 'setting',
  )
  const change = (type: string) => {
    tell({ type })
    dispatchEvent(new Event('pagehide'))
    return restoredState({})
  }
  const setting = { theme_color: 'blue' }
  expect(change('login/setModal')).toEqual({ showNewGiftsFlag: false, login: { isLogin: false }, setting })

  Object.assign(state, { showNewGiftsFlag: true, login: { isLogin: true } })
  expect(change('setShowNewGiftsFlag')).toEqual({ showNewGiftsFlag: true, login: { isLogin: false }, setting })
  expect(change('login/setLogin')).toEqual({ showNewGiftsFlag: true, login: { isLogin: true }, setting })
  expect(toJSON).toHaveBeenCalledOnce()
})
