// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { utils } from '@/app/utils'
import { store } from '@/store'
import PassForm from './PassForm.vue'

const Btn = { template: '<button @click="$emit(`btn-click`)"><slot /></button>' }

it('shows under the fields that the passwords differ, and other errors within them', async () => {
  const submit = vi.fn(() => Promise.resolve(true))
  const proof = { mobile: '13800000001', verify_code: '2468', code: '123456' }
  store.commit('login/setRegistData', proof)
  const form = mount(PassForm, {
    props: { heading: '设置登录密码', success: '注册成功', delay: 500, submit, leave: () => Promise.resolve() },
    global: {
      components: { Btn, 'page-box': { template: '<div><slot /></div>' } },
      mocks: { $store: store, $utils: utils },
      stubs: { LoginTip: true },
    },
  })
  const [first, repeat] = form.findAll('input').slice(1)
  const faults = async (...values: string[]) => {
    await first.setValue(values[0])
    await repeat.setValue(values[1])
    await form.find('button').trigger('click')
    return [...form.findAll('.login-input-label'), form.find('.pass-form-message')].map((message) => message.text())
  }
  expect(await faults('abcd1234', 'abcd12345')).toEqual(['请输入密码', '请再次输入密码', '两次输入密码不一致!'])
  expect(await faults('abcdefgh', 'abc')).toEqual(['请输入正确格式的密码', '请输入正确格式的密码', ''])
  expect(submit).not.toHaveBeenCalled()
  expect(await faults('abcd1234', 'abcd1234')).toEqual(['请输入密码', '请再次输入密码', ''])
  expect(submit).toHaveBeenCalledWith(proof, 'abcd1234')
})
