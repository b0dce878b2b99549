import type { LocationQuery } from 'vue-router'
import { api, type ApiResult } from '@/api'
import type { OfferedGiftCard } from '@/api/records/giftCard'
import type { ApiPromise } from '@/api/request/ApiPromise'
import type { RequestSettings } from '@/api/request/types'
import { successOrThrow } from '@/common/sendOnce'

/** A way to receive a card: the calls that show it and that take it. */
interface Way {
  show(settings: RequestSettings): ApiPromise<ApiResult<{ data: OfferedGiftCard }>>
  take(): ApiPromise<ApiResult>
}

const { giftCardApi } = api

/** By the `status` in the query. */
const ways: Partial<Record<string, (query: Partial<Record<string, string>>) => Way>> = {
  deactivate({ card_no = '', account_secret = '' }) {
    const proof = { card_no, account_secret }
    return {
      show: (settings) => giftCardApi.accountActiveDetail(proof, settings),
      take: () => giftCardApi.accountActiveBind(proof),
    }
  },
  share({ share_id = '', url_share_secret = '' }) {
    const proof = { share_id, url_share_secret }
    return { show: (settings) => giftCardApi.shareDetail(proof, settings), take: () => giftCardApi.shareBind(proof) }
  },
  scan({ card_no = '', qrcode_secret, url_share_secret = '' }) {
    const proof = { card_no, qrcode_secret: qrcode_secret || url_share_secret }
    return {
      show: (settings) => giftCardApi.validCardCode(proof, settings),
      take: () => giftCardApi.cardCodeBind(proof),
    }
  },
}

export const wayOf = (query: LocationQuery): Way | undefined => {
  const texts = Object.fromEntries(Object.entries(query).map(([key, value]) => [key, String(value ?? '')]))
  return ways[texts.status]?.(texts)
}

/** Whether the member holds the card, activated or not. */
export const isHeld = async (card_no: string, settings: RequestSettings) => {
  const replies = await Promise.all(
    (['0', '1'] as const).map((status) => successOrThrow(giftCardApi.myCardList({ status, page: 1 }, settings))),
  )
  return replies.some(({ list }) => list.some((card) => card.card_no === card_no))
}
