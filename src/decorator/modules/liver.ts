import { api, succeeded } from '@/api'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { ModuleMixin } from '../base/ModuleMixin'

/** Loads the newest live rooms, or those that the operator chose. */
class LiverModule extends ModuleMixin<'liver'> {
  override async beforeCreate(block: DecorateComponent<'liver'>, page: PageKey) {
    const { params, data } = block
    const isNewest = String(params.addtype) === '0'
    if (!isNewest && !data.length) return
    const query = isNewest ? { pagesize: params.livernum || 6 } : { room_id: data.map(({ id }) => id) }
    const reply = await api.liverApi.liverList(query).catch(() => undefined)
    await this.fillBlock(block, page, reply && (succeeded(reply) ? reply.list : []))
  }
}

export const liver = new LiverModule()
