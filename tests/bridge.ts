/** The phone's answers, by plugin and method: a value, or an error with its code. */
export type PhoneAnswers = Record<string, { value?: unknown; refusal?: { message: string; code?: string } }>

interface PhoneCall {
  method: string
  options: unknown
}

interface Bridge {
  calls: PhoneCall[]
  tell(event: string, data: unknown): void
}

declare global {
  interface Window {
    bridge: Bridge
  }
}

/**
 * Replaces the native bridge of a phone, in the form that `@capacitor/core` looks for. The function can't use anything
 * outside of itself: it is sent to the page as text, before the app starts.
 */
export const installBridge = (answers: PhoneAnswers) => {
  const calls: PhoneCall[] = []
  const listeners: [event: string, listener: (data: unknown) => void][] = []
  const events = ['App', 'PushNotifications', 'LocalNotifications'].map((plugin) => `${plugin}.addListener`)
  const plugins = new Map<string, { name: string; rtype?: string }[]>()
  for (const method of [...Object.keys(answers), ...events]) {
    const [plugin, name] = method.split('.')
    const rtype = name === 'addListener' ? undefined : 'promise'
    plugins.set(plugin, [...(plugins.get(plugin) ?? []), { name, rtype }])
  }
  const capacitor = {
    PluginHeaders: Array.from(plugins, ([name, methods]) => ({ name, methods })),
    async nativePromise(plugin: string, name: string, options: unknown) {
      const method = `${plugin}.${name}`
      calls.push({ method, options })
      const { value, refusal } = answers[method]
      if (refusal) throw Object.assign(new Error(refusal.message), refusal)
      return value
    },
    async nativeCallback(plugin: string, _name: string, { eventName }: { eventName: string }, listener: () => void) {
      listeners.push([`${plugin}.${eventName}`, listener])
      return String(listeners.length)
    },
  }
  const tell: Bridge['tell'] = (event, data) => {
    for (const [name, listener] of listeners) if (name === event) listener(data)
  }
  Object.assign(window, { androidBridge: {}, Capacitor: capacitor, bridge: { calls, tell } })
}
