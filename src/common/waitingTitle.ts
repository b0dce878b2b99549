import type { ComponentPublicInstance } from 'vue'
import { pageOf } from '@/shell'

/** Empties the bar of a page whose title never came. */
export const dropWaitingTitle = (component: Pick<ComponentPublicInstance, '$parent'>) => {
  const bar = pageOf(component)?.bar
  if (bar?.title === '加载中...') bar.title = ''
}
