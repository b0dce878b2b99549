import type { ComponentPublicInstance } from 'vue'
import { pageOf } from '@/shell'

/** Has the bar of the page in which the component stands read this, once it is known. */
export const nameBar = (component: Pick<ComponentPublicInstance, '$parent'>, title?: string) => {
  const page = pageOf(component)
  if (page && title) page.bar.title = title
}

/** Empties the bar of a page whose title never came. */
export const dropWaitingTitle = (component: Pick<ComponentPublicInstance, '$parent'>) => {
  const bar = pageOf(component)?.bar
  if (bar?.title === '加载中...') bar.title = ''
}
