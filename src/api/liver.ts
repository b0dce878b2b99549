import { get, type BackendRecord } from './endpoint'

export const liverApi = {
  liverList: get<BackendRecord, BackendRecord>('/apps/broadcast/room/room-list'),
  getQrcode: get<BackendRecord, BackendRecord>('/apps/broadcast/room/get-qrcode'),
}
