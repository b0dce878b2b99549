import { showDialog } from '@/shell'

/** Returns true if the sum to pay is still the one that the shopper has seen; otherwise asks him. */
export const agreesToSum = async (shown: string, sum: string): Promise<boolean> => {
  if (sum === shown) return true
  const content = `订单金额已由${shown}变为${sum}，是否继续支付？`
  return showDialog({ content, confirmText: '继续支付', cancelText: '再看看' })
}
