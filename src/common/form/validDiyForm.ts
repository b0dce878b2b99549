import type { Id } from '@/api/records/common'
import type { FormField, FormSubmission } from '@/api/records/form'
import { multipleUpload } from '@/common/files'
import { hideKeyboard, hideLoading, showLoading } from '@/shell'
import { formChecker } from './formChecker'

/** A picture that is still on the phone. */
const isLocal = (path: string) => /^(blob:)?https?:\/\/|file:\/\/\/|_doc\//.test(path)

const listOf = ({ value }: FormField['params']) => (Array.isArray(value) ? value : [])

/** Uploads a field's new pictures and puts their stored paths in their places. */
const storePictures = async ({ params }: FormField) => {
  const local = listOf(params).filter(isLocal)
  if (!local.length) return
  showLoading('上传中')
  try {
    const stored = await multipleUpload(local)
    params.value = listOf(params).map((path) => stored[local.indexOf(path)] ?? path)
  } finally {
    hideLoading()
  }
}

const checkAll = async (fields: FormField[], onWrong?: (position: number) => void) => {
  for (const [position, field] of fields.entries()) {
    if (!formChecker(field)) {
      onWrong?.(position)
      return false
    }
    if (field.id === 'pictures') await storePictures(field)
  }
  return true
}

interface FilledForm {
  id: Id
  content: FormField[]
  /** Hears which field is answered wrongly. */
  onWrong?: (position: number) => void
}

/** Makes a filled form ready to be sent; gives nothing where something is wrong, and the shopper is told. */
export const validDiyForm = async ({ id, content, onWrong }: FilledForm): Promise<FormSubmission | undefined> => {
  // What is typed counts once its field is left.
  hideKeyboard()
  // Who refuses an upload has said why.
  const isRight = await checkAll(content, onWrong).catch(() => false)
  return isRight ? { form_id: id, content: JSON.stringify(content) } : undefined
}
