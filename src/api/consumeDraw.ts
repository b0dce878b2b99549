import { get, post, type Nothing } from './endpoint'
import type { Id, JsonText, Money } from './records/common'
import type { DrawActivity, DrawAward, EarnedDraw, PrizeRecord, Winner } from './records/draw'

export const consumeDrawApi = {
  getConsumeDrawData: get<{ id: Id }, { data: DrawActivity }>('/apps/consumeDraw/index/get'),
  getWinningList: get<{ id: Id }, { data: Winner[] }>('/apps/consumeDraw/join/get-winning-list'),
  myWinningList: get<Nothing, { data: { list: PrizeRecord[] } }>('/apps/consumeDraw/join/my-winning-list'),
  consumeDraw: post<{ draw_id: Id }, { data: { winning: boolean; award: DrawAward } }>('/apps/consumeDraw/join/join'),
  /** Claims a prize; `remark` holds the receiver and his address. */
  receive: post<{ draw_id: Id; join_id: Id; remark: JsonText }>('/apps/consumeDraw/join/receive'),
  /** Tells only once of the draw that an order has earned; so does the next for a recharge. */
  getOrderDraw: get<{ order_id: Id }, { data: EarnedDraw }>('/apps/consumeDraw/index/get-order-draw', {
    changes: true,
  }),
  getRechargeDraw: get<{ order_id: Id }, { data: EarnedDraw }>('/apps/consumeDraw/index/get-recharge-draw', {
    changes: true,
  }),
  /** The draws that a recharge has earned. */
  getRecharge: get<Nothing, { data: { draw_id?: Id; status_recharge_value?: Money } }>(
    '/apps/consumeDraw/index/get-recharge',
  ),
}
