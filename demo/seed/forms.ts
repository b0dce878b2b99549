/*
 * Defines the forms of the demo, with `field` as the one builder of their entries. The results go
 * two ways: `memberForm` and `forms` keep arrays of fields, while `merchantForms` holds them as
 * JSON text. `field` makes `_sortId` from kind and title, so two fields of one kind in a form need
 * different titles. The lists are built when the module loads, and the choices of stores in
 * `visit` are read from `pickUpPoints` at that moment.
 */
import type { FormField, FormParams, FormTemplate } from '@/api/records/form'
import { pickUpPoints } from './pickUpPoints'

/** A field of a form. `options` are the choices of radio buttons, checkboxes and selectors. */
export const field = (
  id: FormField['id'],
  title: string,
  required: boolean,
  more: FormParams = {},
  options?: string[],
) => ({
  id,
  _sortId: `${id}_${title}`,
  data: options?.map((name) => ({ name })),
  params: { title, required: required ? 1 : 0, value: '', ...more },
})

/**
 * One end of a range. The range fields in `visit` have their tips in here, one for each end, and
 * none beside `start` and `end`.
 */
const start = (tip: string) => ({ value: '', status: 2, tip })

/**
 * The empty object in the radio field fills the place of `more`, because the choices are the fifth
 * argument of `field`.
 */
const trial: FormField[] = [
  field('singlelinetext', '您的称呼', true, { tip: '请输入您的称呼' }),
  field('telephone', '联系电话', true, { tip: '请输入手机号码' }),
  field('radios', '想试用的商品', true, {}, ['洗发水', '精华液', '咖啡豆']),
  field('city', '所在城市', false, { status: 0 }),
  field('multilinetext', '想说的话', false, { tip: '选填' }),
]

/** A form with all kinds of fields. */
const visit: FormField[] = [
  field('singlelinetext', '您的称呼', true, { tip: '请输入您的称呼' }),
  field('telephone', '联系电话', true, { tip: '手机或座机' }),
  field('identity', '身份证号', false, { tip: '选填', explain: '仅用于入场核验' }),
  field('city', '所在地区', true, { status: 1, tip: '请选择省市区' }),
  field(
    'selector',
    '到访门店',
    true,
    { tip: '请选择自提点' },
    pickUpPoints().map(({ title }) => title),
  ),
  field('datepicker', '到店日期', true, { status: 0 }),
  field('timer', '到店时间', true, { status: 2, tip: '请选择时间' }),
  field('radios', '体验项目', true, {}, ['手冲咖啡课', '皮具保养', '肤质检测']),
  field('checkboxes', '感兴趣的品类', true, {}, ['鞋包', '美妆', '数码', '家居']),
  field('pictures', '带上您的作品', true, { maxNumber: '3', explain: '最多三张，到店可免费打印' }),
  field('datetime', '回电时间', false, { status: 2, tip: '请选择回电时间' }),
  field('daterange', '可改期的日子', false, { start: start('最早哪天'), end: start('最晚哪天') }),
  field('timerange', '方便接听的时段', false, { start: start('从几点起'), end: start('到几点止') }),
  field('datetimerange', '寄存物品', false, { start: start('何时存入'), end: start('何时取走') }),
  field('multilinetext', '备注', false, { tip: '还想告诉我们什么' }),
]

/**
 * Entered in `forms` under 3 with `once` false, so a member can send it again.
 */
const application: FormField[] = [
  field('singlelinetext', '微信号', true, { tip: '方便我们联系您' }),
  field('radios', '主要在哪里分享', true, {}, ['朋友圈', '微信群', '短视频']),
  field('multilinetext', '自我介绍', false, { tip: '选填' }),
]

/** The shop's form for its members. */
export const memberForm: FormField[] = [
  field('selector', '常穿鞋码', false, { tip: '请选择' }, ['36', '37', '38', '39', '40', '41', '42', '43']),
  field('checkboxes', '感兴趣的品类', false, {}, ['鞋包', '美妆', '数码', '家居']),
  field('singlelinetext', '微信号', true, { tip: '方便客服联系您' }),
]

/**
 * Turns the fields into text at once, so later changes to the field objects don't reach the form.
 * JSON leaves out undefined properties: a field without choices has no `data` key in the text,
 * while the same field in `memberForm` has one that is undefined.
 */
const merchantForm = (id: number, ...fields: FormField[]): FormTemplate => ({ id, content: JSON.stringify(fields) })

/** The forms that merchants add to the order page, by merchant. */
export const merchantForms: Partial<Record<number, FormTemplate>> = {
  2: merchantForm(
    102,
    field('radios', '鞋码偏好', false, {}, ['正常码', '偏大一码', '偏小一码']),
    field('singlelinetext', '刻字内容', false, { tip: '选填，最多8个字' }),
  ),
  5: merchantForm(
    105,
    field('radios', '肤质', true, {}, ['干性', '油性', '混合性', '敏感性']),
    field('checkboxes', '想要的小样', false, {}, ['精华', '面霜', '防晒']),
  ),
}

/**
 * A lookup in `forms` with an id other than 1 to 3 gives undefined, which callers have to expect.
 */
interface Form {
  /**
   * Kept as an array, not as JSON text like the content of `merchantForm`.
   */
  fields: FormField[]
  /** Whether a member can send it only once. */
  once: boolean
}

/** The forms of designed pages, by id. */
export const forms: Record<string, Form> = {
  1: { fields: trial, once: true },
  2: { fields: visit, once: false },
  3: { fields: application, once: false },
}
