import { router } from '@/router'
import type { PagePath } from '@/router/address'

/** Stands for the chat platform's own service button, which this app can't press. */
const contactButton = 'wx_service'

export const openLink = (link?: string, wxappid?: string) => {
  if (link && link !== contactButton) router.auto(link, { wxappid })
}

export const openPage = (path: PagePath, query: Record<string, string | number | undefined> = {}) =>
  router.auto({ path, query })
