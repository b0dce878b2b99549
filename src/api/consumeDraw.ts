import { get, post, type BackendRecord } from './endpoint'

export const consumeDrawApi = {
  getConsumeDrawData: get<BackendRecord, BackendRecord>('/apps/consumeDraw/index/get'),
  getWinningList: get<BackendRecord, BackendRecord>('/apps/consumeDraw/join/get-winning-list'),
  myWinningList: get<BackendRecord, BackendRecord>('/apps/consumeDraw/join/my-winning-list'),
  consumeDraw: post<BackendRecord, BackendRecord>('/apps/consumeDraw/join/join'),
  receive: post<BackendRecord, BackendRecord>('/apps/consumeDraw/join/receive'),
  getOrderDraw: get<BackendRecord, BackendRecord>('/apps/consumeDraw/index/get-order-draw'),
  getRechargeDraw: get<BackendRecord, BackendRecord>('/apps/consumeDraw/index/get-recharge-draw'),
  getRecharge: get<BackendRecord, BackendRecord>('/apps/consumeDraw/index/get-recharge'),
}
