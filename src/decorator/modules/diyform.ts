import { api, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import type { FormField, FormFieldKind } from '@/api/records/form'
import { store } from '@/store'
import { formatDate } from '@/util'
import { ModuleMixin } from '../base/ModuleMixin'
import { decorator } from '../instance'

const patterns: { [Kind in FormFieldKind]?: string } = {
  datepicker: 'yyyy-MM-dd',
  timer: 'hh:mm',
  datetime: 'yyyy-MM-dd hh:mm',
  daterange: 'yyyy-MM-dd',
  timerange: 'hh:mm',
  datetimerange: 'yyyy-MM-dd hh:mm',
}

/** Fills in the present date or time in fields that are set to begin with it. */
const setPresent = ({ id, params }: FormField) => {
  const pattern = patterns[id]
  if (!pattern) return
  for (const moment of [params, params.start, params.end])
    if (moment && String(moment.status) === '0') moment.value = formatDate(new Date(), pattern)
}

/** Loads the fields of custom forms, and whether this member may still send them. */
class DiyformModule extends ModuleMixin<'diyform'> {
  /** Id of the member who was filling in a form when his session ended. */
  private writer?: Id

  override async beforeCreate(block: DecorateComponent<'diyform'>, page: PageKey, isShown: boolean) {
    const { _comIndex_: key } = block
    if (decorator.data.pageQuery.previewId) return
    const isFilled = isShown && Boolean(this.changesOf(block, page)?.data?.length)
    if (isFilled && !store.state.login.isLogin) {
      // The session may have ended while the member was typing: the answers stay for his next login.
      this.writer = store.state.login.userInfo.id
      return
    }
    const isKept = isFilled && (await this.isWriterBack())
    // Each visit starts with an empty form.
    if (!isKept) decorator.getPage(page).clearPageInfo([key])
    const reply = await successOf(api.decorateApi.getFormDetail({ id: block.params.formid }))
    const form = reply?.data
    if (!form) {
      if (isKept) return
      if (!reply) decorator.getPage(page).clearForms([key])
      return this.fillBlock(block, page, reply && [])
    }
    const params = {
      btnDisabled: Number(form.is_member_submit_number) === 1,
      limitSubmit: Number(form.is_submit_number) === 1,
    }
    if (isKept) return this.updateBlock(block, page, { params })
    const fields: FormField[] = JSON.parse(form.content || '[]')
    fields.forEach(setPresent)
    decorator.getPage(page).keepForm(key, fields)
    await this.updateBlock(block, page, { data: fields, params })
  }

  /** What the shopper has entered stays, however long he was away. */
  override onReturn() {}

  private async isWriterBack() {
    const reply = await successOf(api.memberApi.getUserInfo())
    return Boolean(reply && String(reply.data.id) === String(this.writer))
  }
}

export const diyform = new DiyformModule()
