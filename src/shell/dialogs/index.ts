import ActionSheet from './ActionSheet.vue'
import { openLayer } from './layers'
import QuestionBox from './QuestionBox.vue'

export { default as BottomSheet } from './BottomSheet.vue'
export { dismissTopmost as dismissLayer, isCovered } from '@/tessaroLib/covers'
export { restoreFocus } from './keyboard'
export { openSheet } from './layers'
export { default as SheetPanel } from './SheetPanel.vue'
export { default as ShellLayer } from './ShellLayer.vue'
export { hideLoading, hideToast, showLoading, showToast, signals } from './signals'

interface Question {
  title?: string
  content: string
  confirmText?: string
  cancelText?: string
  showCancel?: boolean
}

/** Asks the shopper a question. Returns whether the shopper confirms. */
export const showDialog = (question: Question): Promise<boolean> => openLayer(QuestionBox, question, false)

/** Lets the shopper choose an item. Returns its index, or -1 if the shopper cancels. */
export const showActionSheet = (items: string[]): Promise<number> => openLayer(ActionSheet, { items }, -1)
