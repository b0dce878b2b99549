import type { ComponentPublicInstance } from 'vue'
import { pageOf } from '@/shell'

/** Sets the title in the bar of the component's page; does nothing while the title is undefined or empty. */
export const nameBar = (component: Pick<ComponentPublicInstance, '$parent'>, title?: string) => {
  const page = pageOf(component)
  if (page && title) page.bar.title = title
}

/** Removes the "加载中..." from the bar of a page whose data could not be loaded. */
export const dropWaitingTitle = (component: Pick<ComponentPublicInstance, '$parent'>) => {
  const bar = pageOf(component)?.bar
  if (bar?.title === '加载中...') bar.title = ''
}
