/** Gives what is wrong with a value, or nothing. */
type FieldRule = (value: string) => string | undefined

/** The rule of each field, in the order in which the shopper hears of them. */
export type FieldRules<Field extends string> = Record<Field, FieldRule>

/** The message of each field that breaks its rule; null when the form is right. */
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

/** A number from the address book comes with spaces and the country code. */
export const digitsOf = (text: string) => text.replace(/^\+86|\D/g, '')

export const validMobile = matches(/^1[3-9]\d{9}$/, '手机号不能为空', '请输入正确的手机号')
export const validCode = matches(/^\d{6}$/, '验证码不能为空', '请输入正确的手机号验证码')
export const validVerify = matches(/^.{4}$/, '图形验证码不能为空', '请输入正确的图形验证码')

/** 8 to 16 characters, and not digits alone, letters alone or other characters alone. */
export const validPass = matches(/^(?!\d+$)(?![a-z]+$)(?![^\da-z]+$).{8,16}$/i, '请输入密码', '请输入正确格式的密码')

/** The rule for a changed password, which may be shorter; the signs between "Z" and "a" count as letters. */
export const isPassword = (text: string) => /^(?!\d+$)(?![A-z]+$)(?![^\dA-z]+$).{6,16}$/.test(text)
