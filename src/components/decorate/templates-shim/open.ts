import { router } from '@/router'

/** A link as operators set it on a picture, an icon or a text. */
export interface Link {
  linkurl?: string
  /** The mini program that the link opens. */
  wxappid?: string
}

/** Stands for the chat platform's own service button, which this app can't press. */
const contactButton = 'wx_service'

export const openLink = (link?: string, wxappid?: string) => {
  if (link && link !== contactButton) router.auto(link, { wxappid })
}

export const openPage = (path: string, query: Record<string, string | number | undefined> = {}) =>
  router.auto({ path, query })
