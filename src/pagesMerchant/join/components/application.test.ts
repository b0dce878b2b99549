import { expect, it } from 'vitest'
import type { SettledSettings } from '@/api/records/settlement'
import { applicationFault, isComplete, type Application } from './application'

const settings: Partial<SettledSettings> = {
  mobile_verify_code: 1,
  agreement: { enable: 1, title: '商家入驻协议', content: '' },
}
/** Settings that ask for neither a code nor a consent. */
const plain: Partial<SettledSettings> = {
  mobile_verify_code: '0',
  agreement: { enable: '0', title: '', content: '' },
}

const form: Application = {
  name: '小满的店',
  logo: 'logos/01.png',
  industry_1: 3,
  industry_2: 31,
  invite_code: '',
  mobile: '13800000001',
  verify_code: '2468',
  sms_verify_code: '123456',
}

it.each<[fault: string | undefined, changes: Partial<Application>, settings?: Partial<SettledSettings>]>([
  [undefined, {}],
  ['请填写店铺名称', { name: ' ', logo: '' }],
  ['店铺名称不能超过20过字符', { name: '店'.repeat(21) }],
  ['请上传店铺LOGO', { logo: '' }],
  // An industry without sub-industries can't be chosen.
  ['请选择主营行业', { industry_2: '' }],
  ['请填写联系电话', { mobile: '', verify_code: '' }],
  ['联系电话格式不正确', { mobile: '12800000001' }],
  ['联系电话格式不正确', { mobile: '138000000012' }],
  ['请填写图形验证码', { verify_code: '' }],
  ['短信验证码格式错误', { sms_verify_code: '12a456' }],
  ['联系电话格式不正确', { mobile: '1380000000' }, plain],
  [undefined, { verify_code: '', sms_verify_code: '' }, plain],
])('checks an application: %s', (fault, changes, asked = settings) => {
  expect(applicationFault({ ...form, ...changes }, asked)).toBe(fault)
})

it.each<[boolean, Partial<Application>, hasAgreed: boolean, settings: Partial<SettledSettings>]>([
  [true, {}, true, settings],
  [false, {}, false, settings],
  [false, { sms_verify_code: '' }, true, settings],
  [true, { sms_verify_code: '' }, false, plain],
  [false, { logo: '' }, false, plain],
])('is complete: %s', (expected, changes, hasAgreed, asked) => {
  expect(isComplete({ ...form, ...changes }, asked, hasAgreed)).toBe(expected)
})
