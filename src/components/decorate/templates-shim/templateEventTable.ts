import type { BlockEvent } from '@/api/records/design/types'
import { answerEvent } from './answerEvent'
import { frontEvents } from './events/front'
import { goodsEvents } from './events/goods'
import { memberEvents } from './events/member'
import { shopEvents } from './events/shops'

/** Handlers of the events that work alike on all pages, by target. All other events are left to the page. */
export const templateEventTable = { ...frontEvents, ...goodsEvents, ...memberEvents, ...shopEvents }

/** Handles a block's event if it is in the table. */
export const handleTemplateEvent = (event: BlockEvent) => {
  if (!event?.target) throw new Error('模板事件对象错误！')
  void answerEvent(event, templateEventTable)
}
