import type { Id } from '@/api/records/common'
import type { FormField, FormSubmission } from '@/api/records/form'
import { multipleUpload } from '@/common/files'
import { hideKeyboard, hideLoading, showLoading } from '@/shell'
import { formChecker } from './formChecker'

/** Whether a picture is still on the phone, and has to be uploaded. */
const isLocal = (path: string) => /^(blob:)?https?:\/\/|file:\/\/\/|_doc\//.test(path)

const listOf = ({ value }: FormField['params']) => (Array.isArray(value) ? value : [])

/** Uploads the new pictures of a field, and replaces them by their stored paths. */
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
  /** Called with the position of a field that is filled in wrongly. */
  onWrong?: (position: number) => void
}

/**
 * Checks a filled form and returns it ready to be sent; undefined if an answer is wrong, which a toast has explained.
 */
export const validDiyForm = async ({ id, content, onWrong }: FilledForm): Promise<FormSubmission | undefined> => {
  // Closing the keyboard leaves the field that the shopper is typing in, which only then passes its value on.
  hideKeyboard()
  // Only an upload throws here, and its failure has been shown.
  const isRight = await checkAll(content, onWrong).catch(() => false)
  return isRight ? { form_id: id, content: JSON.stringify(content) } : undefined
}
