/*
 * Prepares a custom form before its page shows it: the definition is fetched, its JSON parsed,
 * present moments are filled in, and the same field list goes both to the page's form store and to
 * the block. In a preview nothing is fetched.
 */
import { api, succeeded } from '@/api'
import type { FormField, FormFieldKind } from '@/api/records/form'
import { formatDate } from '@/common/util'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../index'
import type { DecorateComponent, PageKey } from '../types'

const patterns: { [Kind in FormFieldKind]?: string } = {
  datepicker: 'yyyy-MM-dd',
  timer: 'hh:mm',
  datetime: 'yyyy-MM-dd hh:mm',
  daterange: 'yyyy-MM-dd',
  timerange: 'hh:mm',
  datetimerange: 'yyyy-MM-dd hh:mm',
}

/** Moments that start with the present one. */
const setPresent = ({ id, params }: FormField) => {
  // Only kinds listed in `patterns` hold moments; other fields stay untouched.
  const pattern = patterns[id]
  if (!pattern) return
  // A single moment lies on `params` itself, a range in `start` and `end`. Each is judged alone: a
  // range whose `start` has status 0 and whose `end` has 1 gets only its start filled.
  for (const moment of [params, params.start, params.end])
    if (moment?.status === 0) moment.value = formatDate(new Date(), pattern)
}

/** Fetches the fields of custom forms, and whether this member may still send them. */
export class DiyformModule extends ModuleMixin<'diyform'> {
  override async beforeCreate(block: DecorateComponent<'diyform'>, page: PageKey) {
    if (decorator.data.pageQuery.previewId) return
    const reply = await api.decorateApi.getFormDetail({ id: block.params.formid }).catch(() => undefined)
    const form = reply && succeeded(reply) ? reply.data : undefined
    // A request that failed passes `undefined`, an answer without a form an empty list, so the two
    // cases stay distinct.
    if (!form) return this.fillBlock(block, page, reply && [])
    const fields: FormField[] = JSON.parse(form.content || '[]')
    fields.forEach(setPresent)
    decorator.getPage(page).keepForm(block._comIndex_, fields)
    await this.updateBlock(block, page, {
      data: fields,
      params: {
        btnDisabled: Number(form.is_member_submit_number) === 1,
        limitSubmit: Number(form.is_submit_number) === 1,
      },
    })
  }
}

export const diyform = new DiyformModule()
