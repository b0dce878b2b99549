import { router } from '@/router'
import { platformName, push, topPage, type PushMessage } from '@/shell'

const payloadOf = ({ payload }: PushMessage) => (typeof payload === 'string' ? { page: payload } : (payload ?? {}))

const openMessage = (message: PushMessage) => {
  const { page } = payloadOf(message)
  console.log('A message is opened', page)
  if (!page || topPage()?.route.path === page) return
  router.auto(page)
  if (!push.setBadge(0)) push.setBadge(-1)
}

/**
 * A tap on a notification opens its page. A message that comes while the app is open opens its page at once, but on iOS
 * it becomes a notification first.
 */
export const installPushListeners = () => {
  push.listen().catch((error) => console.error('No messages will arrive', error))
  push.onTap(openMessage)
  push.onReceive((message) => {
    if (platformName() !== 'ios') return openMessage(message)
    if (message.aps || message.type !== 'receive') return
    const { page, title, content } = payloadOf(message)
    void push.notify({
      title: title ?? message.title ?? '',
      content: content ?? message.content ?? '',
      payload: page ?? '',
    })
  })
}
