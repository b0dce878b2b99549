import { expect, it } from 'vitest'
import { required, validate, validChangedPass, validCode, validMobile, validPass, validVerify } from './validators'

it.each([
  [
    'mobile',
    validMobile,
    ['13800000001', '19912345678'],
    ['12800000001', '1380000000', '138000000011', '+8613800000001'],
  ],
  ['SMS code', validCode, ['012345'], ['12345a', '1234567']],
  ['picture code', validVerify, ['2468', 'a_!中'], ['246', '24680']],
  [
    'password',
    validPass,
    ['abcd1234', 'abcdefg_', '1234567!'],
    ['12345678', 'abcdEFGH', '________', 'abcd123', 'abcd1234abcd12345'],
  ],
])('checks a %s', (_name, rule, right, wrong) => {
  expect(right.map(rule)).toEqual(right.map(() => undefined))
  for (const value of wrong) expect(rule(value), value).toMatch(/^请输入正确/)
  expect(rule('')).toMatch(/不能为空|^请输入密码$/)
})

it('allows shorter passwords for a change, and takes "_" for a letter', () => {
  const right = ['abc123', 'abc!!!', '123!!!', 'abcdefgh12345678']
  const wrong = ['abc12', 'abcdefgh123456789', 'abcdef', '123456', '!!!!!!', '______', 'abc___', 'abc\n123']
  expect(right.filter(validChangedPass)).toEqual([])
  expect(wrong.filter(validChangedPass)).toEqual(wrong)
})

it('returns the messages of the wrong fields in the order of the rules', () => {
  const rules = { mobile: validMobile, password: required('密码不能为空') }
  expect(validate(rules, { password: '', mobile: '1' })).toEqual({
    mobile: '请输入正确的手机号',
    password: '密码不能为空',
  })
  expect(Object.keys(validate(rules, { password: '', mobile: '1' })!)).toEqual(['mobile', 'password'])
  expect(validate(rules, { password: 'x', mobile: '13800000001' })).toBeNull()
})
