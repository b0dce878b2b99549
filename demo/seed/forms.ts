import type { FormField } from '@/api/records/form'

const field = (
  id: FormField['id'],
  title: string,
  required: boolean,
  more: Partial<FormField['params']> = {},
  options?: string[],
) => ({
  id,
  _sortId: `${id}_${title}`,
  data: options?.map((name) => ({ name })),
  params: { title, required: required ? 1 : 0, value: '', ...more },
})

/** A form that operators put on designed pages. */
export const trialForm: FormField[] = [
  field('singlelinetext', '您的称呼', true, { tip: '请输入您的称呼' }),
  field('telephone', '联系电话', true, { tip: '请输入手机号码' }),
  field('radios', '想试用的商品', true, {}, ['洗发水', '精华液', '咖啡豆']),
  field('city', '所在城市', false, { status: 0 }),
  field('multilinetext', '想说的话', false, { tip: '选填' }),
]
