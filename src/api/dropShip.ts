import { get, post, type ListReply, type Nothing } from './endpoint'
import type { Id, Numeric, PageRequest } from './records/common'
import type { DropShipRecord } from './records/dropShip'

export const dropShopApi = {
  getDropList: get<PageRequest & { type: 0 | 1 }, { data: ListReply<DropShipRecord> }>('/apps/dropShip/index/list'),
  addDropInfo: post<Omit<DropShipRecord, 'id'>>('/apps/dropShip/index/add'),
  /** Template 0: sender and receiver are entered as one text; 1: only the sender is entered. */
  getDropSet: get<Nothing, { data: { wap_template: Numeric; status: Numeric } }>('/apps/dropShip/index/get-setting'),
  getDropSeller: get<{ id: Id }, { data: Pick<DropShipRecord, 'seller_name' | 'seller_mobile'> }>(
    '/apps/dropShip/index/detail',
  ),
  editDropSeller: post<Pick<DropShipRecord, 'id' | 'type' | 'seller_name' | 'seller_mobile'>>(
    '/apps/dropShip/index/edit',
    { inTurn: true },
  ),
}
