import type { FormField, FormFieldKind, FormParams } from '@/api/records/form'
import { isIdentityNumber } from '@/common/identityNumber'
import { showToast } from '@/shell'
import { readTime } from '@/util'
import { regionParts } from './regionParts'

/** Returns the message for a wrong answer. */
type Check = (params: FormParams) => string | false | undefined

const isRequired: Check = ({ required, title = '', value }) =>
  Boolean(required) && !String(value ?? '') && `请填写${title}`

const cityMessages = ['请正确填写省市信息', '请正确填写省市区信息', '请填写正确的省份信息']

const city: Check = (params) => {
  const { required, status } = params
  const isMissing = status !== undefined && regionParts(status).some((part) => !params[part])
  return Boolean(required) && isMissing && cityMessages[Number(status)]
}

const momentOf = (end: FormParams['start']) => readTime(String(end?.value ?? ''))

/**
 * Both ends may be the same. Plain times, which `momentOf` can't read, may come in any order: 22:00 to 06:00 ends on
 * the next day.
 */
const range =
  (name: string): Check =>
  ({ required, start, end }) => {
    if (required && !(start?.value && end?.value)) return `请正确填写${name}范围`
    const [from, to] = [momentOf(start), momentOf(end)]
    return from && to && to < from && `开始${name}应该小于结束${name}`
  }

const identity: Check = ({ required, value }) => {
  const text = String(value ?? '')
  if (!text) return Boolean(required) && '请正确填写身份证号'
  if (![15, 18].includes(text.length)) return '请正确填写身份证号'
  return !isIdentityNumber(text) && '请填写正确的身份证号'
}

const telephone: Check = ({ required, value }) => {
  if (!value) return Boolean(required) && '请填写手机号码'
  return !/^(1[3-9]\d{9}|0\d{2,3}-?\d{7,8})$/.test(String(value)) && '请正确填写手机号码'
}

const checks: Record<FormFieldKind, Check> = {
  singlelinetext: isRequired,
  multilinetext: isRequired,
  selector: isRequired,
  radios: isRequired,
  datepicker: isRequired,
  timer: isRequired,
  datetime: isRequired,
  pictures: isRequired,
  checkboxes: isRequired,
  city,
  daterange: range('日期'),
  timerange: range('时间'),
  datetimerange: range('日期时间'),
  identity,
  telephone,
}

/** Whether a field is filled in correctly; if not, a toast says why. */
export const formChecker = ({ id, params }: FormField): boolean => {
  const check: Check | undefined = checks[id]
  if (!check) {
    console.error(`A custom form has a field of an unknown kind, ${id}, and can't be sent`)
    return false
  }
  const message = check(params)
  if (message) showToast(message)
  return !message
}
