import type { FormField } from '@/api/records/form'

export interface FormRecord {
  id: number | string
  /** The fields; the empty text when there is no form. */
  content: FormField[] | ''
}

const noForm = (): FormRecord => ({ id: '', content: '' })

const state = () => ({
  /** The form being filled. */
  form: noForm(),
  /** One form per merchant of an order with several merchants. */
  formList: [] as FormRecord[],
})
type State = ReturnType<typeof state>

export const form = {
  namespaced: true as const,
  state,
  mutations: {
    setForm(state: State, record: FormRecord) {
      state.form = record
    },
    setFormList(state: State, list: FormRecord[]) {
      state.formList = list
    },
    setFormContent(state: State, content: FormField[]) {
      state.form.content = [...content]
    },
    setMerchantFormContent(state: State, { id, content }: FormRecord) {
      for (const entry of state.formList) if (entry.id === id) entry.content = content
    },
    resetForm(state: State) {
      state.form = noForm()
    },
    resetFormList(state: State) {
      state.formList = []
    },
    /** Puts back the forms of a page that is on top again, in place of those of the page above it. */
    restore(state: State, { form, formList }: Pick<State, 'form' | 'formList'>) {
      Object.assign(state, { form, formList })
    },
  },
}
