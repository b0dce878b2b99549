import type { BlockEvent } from '@/api/records/design/types'
import { showToast } from '@/shell'
import { store } from '@/store'
import { answerEvent } from './answerEvent'
import { frontEvents } from './events/front'
import { goodsEvents } from './events/goods'
import { memberEvents } from './events/member'
import { shopEvents } from './events/shops'

/** What happens when a block reports an event, by its target. What stands in no line is left to the page. */
export const templateEventTable = { ...frontEvents, ...goodsEvents, ...memberEvents, ...shopEvents }

/** Answers a block's event in the same way on every page; a target unknown here is the page's own. */
export const handleTemplateEvent = (event: BlockEvent) => {
  if (store.state.decorate.pageQuery.previewId) return showToast('预览模式')
  if (!event?.target) throw new Error('模板事件对象错误！')
  void answerEvent(event, templateEventTable)
}
