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
  /** The answer: a list for ticked options and pictures; regions and ranges keep theirs in fields of their own. */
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
  /** Most pictures. */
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
  /** The goods' template as it was sent. */
  old_content?: JsonText
  /** 2: about goods that are sold by agreement. */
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
