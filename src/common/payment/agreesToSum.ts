import { showDialog } from '@/shell'

/**
 * Returns true if the sum to pay is still the one that the shopper has seen; otherwise asks him, and tells him the reason
 * if it is known.
 */
export const agreesToSum = async (shown: string, sum: string, reason = ''): Promise<boolean> => {
  if (sum === shown) return true
  const content = `${reason && `${reason}，`}订单金额已由${shown}变为${sum}，是否继续支付？`
  return showDialog({ content, confirmText: '继续支付', cancelText: '再看看' })
}
