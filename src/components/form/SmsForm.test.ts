// @vitest-environment jsdom
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { MobileProof } from '@/api/login'
import SmsForm from './SmsForm.vue'
import VcodeBtn from './VcodeBtn.vue'

const sendSms = vi.hoisted(() => vi.fn())
const toast = vi.hoisted(() => vi.fn())
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { loginApi: { sendSms } } }))
vi.mock('@/interceptors/getSessionId', () => ({ getSessionId: () => undefined }))
vi.mock('@/util', () => ({ getUrl: (path: string) => path }))
vi.mock('@/shell', async (original) => ({
  ...(await original<object>()),
  hideKeyboard: () => {},
  showToast: toast,
  localStorage,
}))

const Btn = {
  props: ['disabled'],
  template: '<button :disabled="disabled" @click="$emit(`btn-click`)"><slot /></button>',
}

const open = (props: object = {}) => {
  const submit = vi.fn((_proof: MobileProof) => Promise.resolve(true))
  const form = mount(SmsForm, {
    props: { type: 'login_code', action: '登录', submit, ...props },
    global: { components: { Btn } },
  })
  const fill = async (...values: string[]) => {
    for (const [index, value] of values.entries()) await form.findAll('input')[index].setValue(value)
  }
  const tap = async (text: string) => {
    await form
      .findAll('button')
      .find((button) => button.text() === text)!
      .trigger('click')
    await flushPromises()
  }
  const labels = () => form.findAll('.login-input-label').map((label) => label.text())
  return { form, submit, fill, tap, labels }
}

enableAutoUnmount(afterEach)
beforeEach(() => void sendSms.mockReset().mockResolvedValue({ error: 0 }))
afterEach(() => void vi.useRealTimers())

it('asks for an SMS code only with a valid number and captcha, but without a code in the form', async () => {
  const { fill, tap, labels } = open()
  await fill('138', '246')
  await tap('获取验证码')
  expect(labels()).toEqual(['请输入正确的手机号', '请输入正确的图形验证码', '请输入短信验证码'])
  expect(sendSms).not.toHaveBeenCalled()

  await fill('+86 138 0000 0001', '2468')
  await tap('获取验证码')
  expect(sendSms).toHaveBeenCalledWith({ mobile: '13800000001', verify_code: '2468', type: 'login_code' })
})

it('shows a new captcha after a refused SMS and after a failed submission', async () => {
  vi.useFakeTimers()
  const { form, fill, tap, submit } = open()
  const picture = () => form.find('img').attributes('src')
  await fill('13800000001', '2468', '123456')
  await flushPromises()

  const first = picture()
  sendSms.mockResolvedValue({ error: 211206 })
  vi.advanceTimersByTime(10)
  await tap('获取验证码')
  const second = picture()
  expect(second).not.toBe(first)
  expect(form.text()).toContain('获取验证码')

  submit.mockResolvedValueOnce(false)
  vi.advanceTimersByTime(10)
  await tap('登录')
  expect(picture()).not.toBe(second)
})

it('submits once on a double tap', async () => {
  const { fill, tap, submit } = open()
  submit.mockReturnValue(new Promise(() => {}))
  await fill('13800000001', '2468', '123456')
  await tap('登录')
  await tap('登录')
  expect(submit).toHaveBeenCalledOnce()
})

it('shows the first error of a binding in a toast', async () => {
  const change = open({ type: 'bind', action: '确认' })
  await change.fill('13800000001')
  await change.tap('确认')
  expect(toast).toHaveBeenLastCalledWith('验证码不能为空')

  const known = open({ type: 'bind', action: '下一步', mobile: '13800000001' })
  await known.tap('下一步')
  expect(toast).toHaveBeenLastCalledWith('图形验证码不能为空')
  await known.fill('2468', '123456')
  await known.tap('下一步')
  expect(known.submit).toHaveBeenCalledWith({ mobile: '13800000001', verify_code: '2468', code: '123456' })
})

it('allows another SMS after a minute', async () => {
  vi.useFakeTimers({ now: 1_000_000 })
  const button = mount(VcodeBtn, { global: { components: { Btn } } })
  button.vm.start()
  await vi.advanceTimersByTimeAsync(59_000)
  expect(button.text()).toBe('1s后重新发送')
  await button.find('button').trigger('click')
  expect(button.emitted('click')).toBeUndefined()
  await vi.advanceTimersByTimeAsync(1_100)
  expect(button.text()).toBe('重新获取')
})
