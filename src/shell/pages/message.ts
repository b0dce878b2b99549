import { config } from '@/static/settings'
import type { Shared } from '../device/types'
import type { Page } from '../openPages'
import { callHook, type ChatShare } from './lifecycle'

/** What a friend gets who is sent the page. He opens it in the shop's web build. */
export const messageOf = async ({ screen }: Page): Promise<Shared | undefined> => {
  const card = (await callHook(screen, 'onShareToChat')) as ChatShare | undefined
  return card && { ...card, link: config.wap_url + card.path.replace(/\?$/, '') }
}
