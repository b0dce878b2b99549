import type { Id, MediaPath } from '@/api/records/common'
import type { SettledSettings } from '@/api/records/settlement'
import { validMobile } from '@/common/validators'

export const emptyApplication = () => ({
  name: '',
  logo: '' as MediaPath,
  industry_1: '' as Id,
  industry_2: '' as Id,
  /** Id of the member who invited the applicant. */
  invite_code: '',
  mobile: '',
  /** The code in the picture, and the one in the SMS. */
  verify_code: '',
  sms_verify_code: '',
})
export type Application = ReturnType<typeof emptyApplication>

export const needsCode = (settings: Partial<SettledSettings>) => Number(settings.mobile_verify_code) === 1
export const needsConsent = (settings: Partial<SettledSettings>) => Number(settings.agreement?.enable) === 1

const longestName = 20

export const mobileFault = ({ mobile, verify_code }: Application, settings: Partial<SettledSettings>) => {
  if (!mobile) return '请填写联系电话'
  if (validMobile(mobile)) return '联系电话格式不正确'
  return needsCode(settings) && !verify_code ? '请填写图形验证码' : undefined
}

/** Whether all required fields are filled in, be it with invalid values: enables the button. */
export const isComplete = (form: Application, settings: Partial<SettledSettings>, hasAgreed: boolean) =>
  [form.name, form.logo, form.industry_1, form.industry_2, form.mobile].every(Boolean) &&
  (!needsCode(settings) || Boolean(form.sms_verify_code)) &&
  (!needsConsent(settings) || hasAgreed)

/** The message that says what is wrong with the application, or undefined if it can be sent. */
export const applicationFault = (form: Application, settings: Partial<SettledSettings>): string | undefined => {
  if (!form.name.trim()) return '请填写店铺名称'
  if (form.name.length > longestName) return '店铺名称不能超过20过字符'
  if (!form.logo) return '请上传店铺LOGO'
  if (!form.industry_1 || !form.industry_2) return '请选择主营行业'
  const fault = mobileFault(form, settings)
  if (fault || !needsCode(settings)) return fault
  if (!form.sms_verify_code) return '请填写短信验证码'
  return /^\d+$/.test(form.sms_verify_code) ? undefined : '短信验证码格式错误'
}
