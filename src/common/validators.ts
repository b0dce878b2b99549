/** Returns the message for a wrong value, else undefined. */
type FieldRule = (value: string) => string | undefined

/** The rules by field. The shopper is told the first message, so their order matters. */
export type FieldRules<Field extends string> = Record<Field, FieldRule>

/** Returns the message of each wrong field; null if there is none. */
export const validate = <Field extends string>(rules: FieldRules<Field>, model: Record<Field, string>) => {
  const messages: Partial<Record<Field, string>> = {}
  for (const field in rules) {
    const message = rules[field](model[field])
    if (message) messages[field] = message
  }
  return Object.keys(messages).length ? messages : null
}

export const required =
  (message: string): FieldRule =>
  (value) =>
    value ? undefined : message

const matches =
  (pattern: RegExp, whenEmpty: string, whenWrong: string): FieldRule =>
  (value) => {
    if (!value) return whenEmpty
    return pattern.test(value) ? undefined : whenWrong
  }

export const validMobile = matches(/^1[3-9]\d{9}$/, '手机号不能为空', '请输入正确的手机号')
export const validCode = matches(/^\d{6}$/, '验证码不能为空', '请输入正确的手机号验证码')
export const validVerify = matches(/^.{4}$/, '图形验证码不能为空', '请输入正确的图形验证码')

/** What the shopper reads above the fields for a new password. */
export const passHint = '密码长度8~16位，数字、字母、字符至少包含两种'
export const validPass = matches(/^(?!\d+$)(?![a-z]+$)(?![^\da-z]+$).{8,16}$/i, '请输入密码', '请输入正确格式的密码')

const changedHint = '密码长度6~16位，数字、字母、字符至少包含两种'

/** A changed password may be shorter. `A-z` takes "[", "_" and others between "Z" and "a" for letters. */
export const validChangedPass = matches(/^(?!\d+$)(?![A-z]+$)(?![^\dA-z]+$).{6,16}$/, changedHint, changedHint)
