import { get, post, type ListReply, type Nothing } from './endpoint'
import type { Id, Numeric, PageRequest } from './records/common'
import type {
  GiftCardActivationEntry,
  GiftCardBill,
  GiftCardKind,
  GiftCardLogEntry,
  GiftCardOrder,
  GiftCardRecord,
  GiftCardSetting,
  GiftCardShareEntry,
  OfferedGiftCard,
} from './records/giftCard'
import type { PayType, PaymentReply } from './records/payment'

/** Proves the right to a card: its number and password, the secret of a link that was sent, or its printed code. */
interface CardPassword {
  card_no: string
  account_secret: string
}
interface CardLink {
  share_id: Id
  url_share_secret: string
}
interface CardCode {
  card_no: string
  qrcode_secret: string
}

export const giftCardApi = {
  getCardList: get<PageRequest, ListReply<GiftCardKind>>('/apps/giftCard/center/list'),
  getCardInfo: get<{ id: Id }, { data: GiftCardKind }>('/apps/giftCard/center/detail'),
  gifCardSubmit: post<{ id: Id; total: number; option_id: Id; image: string }, { data: GiftCardBill }>(
    '/apps/giftCard/center/submit',
  ),
  gifCardPay: post<{ order_id: Id; pay_type: PayType }, PaymentReply>('/apps/giftCard/center/pay'),
  /** Status 1: paid; `id` is the new card. */
  gifCardCheckPay: post<{ order_id: Id }, { data: { status: Numeric; id: Id } }>('/apps/giftCard/center/check-pay'),

  /** "0" not activated, "1" activated, "-1" no longer usable. */
  myCardList: get<PageRequest & { status: '0' | '1' | '-1' }, ListReply<GiftCardRecord>>('/apps/giftCard/my/list'),
  myCardDetail: get<{ id: Id }, { data: GiftCardRecord }>('/apps/giftCard/my/detail'),
  myCardActive: get<{ id: Id }>('/apps/giftCard/my/active', { changes: true }),
  covertCardDetail: post<CardPassword, { data: OfferedGiftCard }>('/apps/giftCard/active/account-active-detail', {
    changes: false,
  }),
  giftCardSetting: get<Nothing, { data: Partial<GiftCardSetting> }>('/apps/giftCard/index/get-set'),
  /** Gives a card away: "1" by number and password, "2" by link. */
  myCardShare: post<{ id: Id; type: '1' | '2'; content: string }, { data: Partial<CardPassword & CardLink> }>(
    '/apps/giftCard/my/share',
  ),

  accountActiveDetail: post<CardPassword, { data: OfferedGiftCard }>('/apps/giftCard/active/account-active-detail', {
    changes: false,
  }),
  accountActiveBind: post<CardPassword>('/apps/giftCard/active/account-active-receive'),
  shareDetail: post<CardLink, { data: OfferedGiftCard }>('/apps/giftCard/active/share-detail', { changes: false }),
  shareBind: post<CardLink>('/apps/giftCard/active/share-receive'),
  validCardCode: post<CardCode & { status?: string }, { data: OfferedGiftCard }>(
    '/apps/giftCard/active/qrcode-active-detail',
    { changes: false },
  ),
  cardCodeBind: post<CardCode>('/apps/giftCard/active/qrcode-active-receive'),

  /** With an `id`: those of one card. */
  cardUserLog: get<PageRequest & { id?: Id }, ListReply<GiftCardLogEntry>>('/apps/giftCard/my/member-log'),
  getCovertRecord: get<PageRequest & { pagesize: number }, ListReply<GiftCardActivationEntry>>(
    '/apps/giftCard/active/active-log',
  ),
  cardBuyLog: get<PageRequest, ListReply<GiftCardOrder>>('/apps/giftCard/my/order'),
  cardBuyDetail: get<{ id: Id }, { data: GiftCardOrder }>('/apps/giftCard/my/order-detail'),
  cardSendLog: get<PageRequest, ListReply<GiftCardShareEntry>>('/apps/giftCard/my/share-log'),
  getCardCount: get<{ is_all: 1 }, { data: Record<'wait_count' | 'active_count' | 'expire_count', Numeric> }>(
    '/apps/giftCard/my/member-card-data',
  ),
}
