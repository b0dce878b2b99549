import type { ComponentPublicInstance } from 'vue'
import { replyOrReason, type Answer, type ApiResult } from '@/api'
import { leavePage } from './task'

/** Milliseconds for reading the message of the refusal. */
const leaveDelay = 1000

/** For the call that fills a page: if the mall refuses it, the page closes after the shopper has read why. */
export const backWhenRefused = <Reply>(
  page: Pick<ComponentPublicInstance, '$parent' | '$Router'>,
  call: Answer<ApiResult<Reply>>,
): Answer<ApiResult<Reply>> => {
  const answer = new Promise<ApiResult<Reply>>((resolve, reject) => call.then(resolve, reject))
  const leave = async () => {
    const { reason } = await replyOrReason(answer)
    if (reason) await leavePage(page, () => page.$Router.back(), leaveDelay)
  }
  void leave()
  return answer
}
