import { config } from '@/static/settings'
import type { Shared } from '../device/types'
import type { Page } from '../openPages'
import { callHook, type ChatShare } from './lifecycle'

/** Returns the card for sharing a page. Its link opens the page in the shop's web build. */
export const messageOf = async ({ screen }: Page): Promise<Shared | undefined> => {
  const card = (await callHook(screen, 'onShareToChat')) as ChatShare | undefined
  return card && { ...card, link: config.wap_url + card.path.replace(/\?$/, '') }
}
