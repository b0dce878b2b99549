import { api } from '@/api'
import { platformName, push, showDialog } from '@/shell'
import { pause } from '@/util/tasks'
import { store } from './instance'

const tries = 10
/** Milliseconds before each try. */
const interval = 1000

export const clientid = {
  namespaced: true as const,
  state: () => ({}),
  actions: {
    /** The id under which the push service knows this phone. */
    async getClientId(): Promise<string> {
      await pause(interval)
      return push.subscribe()
    },
    /** Reports the push client id to the back end, or warns that notices won't arrive. */
    async setClientid(): Promise<void> {
      let id = ''
      for (let attempt = 0; attempt < tries && !id; attempt++) {
        id = await store.dispatch('clientid/getClientId').catch(() => '')
      }
      if (!id) {
        await showDialog({
          title: '提示',
          content: '没有获取到设备ID，请退出应用重新登录，否则您将收不到应用通知消息！',
          showCancel: false,
        })
        return
      }
      const reply = await api.othersApi.updateClientId(
        { client_id: id.includes('null') ? '' : id, type: platformName() === 'ios' ? 1 : 0 },
        { errorToast: false },
      )
      console.log('The push client id is reported', reply.error)
    },
  },
}
