import { router } from '@/router'

/** Stands for the chat platform's own service button, which this app can't press. */
const contactButton = 'wx_service'

export const openLink = (link?: string, wxappid?: string) => {
  if (link && link !== contactButton) router.auto(link, { wxappid })
}

export const openPage = (path: string, query: Record<string, string | number | undefined> = {}) =>
  router.auto({ path, query })
