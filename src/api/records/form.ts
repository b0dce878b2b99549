import type { Id, JsonText, Numeric } from './common'

export type FormFieldKind =
  | 'singlelinetext'
  | 'multilinetext'
  | 'identity'
  | 'telephone'
  | 'selector'
  | 'radios'
  | 'checkboxes'
  | 'pictures'
  | 'city'
  | 'datepicker'
  | 'timer'
  | 'datetime'
  | 'daterange'
  | 'timerange'
  | 'datetimerange'

/** One end of a range of days or times. */
type FormRangeEnd = Pick<FormParams, 'value' | 'status' | 'tip'>

export interface FormParams {
  title?: string
  required?: unknown
  explain?: string
  tip?: string
  /** The answer. It is a list for checkboxes and pictures; regions and ranges have fields of their own instead. */
  value?: string | string[]
  /**
   * Dates and times: 0 starts with the present moment, 2 stays empty until a choice.
   * Regions: 0 province and city, 1 also the area, 2 the province alone.
   */
  status?: Numeric
  province?: string
  city?: string
  area?: string
  start?: FormRangeEnd
  end?: FormRangeEnd
  /** The most pictures that can be added. */
  maxNumber?: Numeric
}

export interface FormField {
  id: FormFieldKind
  /** The field's key in its form. */
  _sortId: string
  /** The options to choose from. */
  data?: { name: string }[]
  params: FormParams
}

/** A form as the back end sends it; the content holds the list of its fields. */
export interface FormTemplate {
  id: Id
  content: JsonText
}

export interface FormSubmission {
  form_id: Id
  content: JsonText
  /** "1" order, "2" distributor's application, "3" member, "4" goods. */
  type?: '1' | '2' | '3' | '4'
  /** The product's template, as the mall sent it. */
  old_content?: JsonText
  /** 2: the form of a product whose price is agreed with the shop. */
  source?: 2
  goods_id?: Id
  option_id?: Id
  sub_shop_id?: Id
  order_id?: Id
}

/** The forms of an order with several merchants. */
export interface MerchantFormSubmission {
  type: '1'
  form_data: FormSubmission[]
}
