import type { PaymentParameters } from '@/api/records/payment'
import { hideLoading, requestPayment as openService, showToast, type PaymentProvider } from '@/shell'

/** Opens WeChat or Alipay with the payment that the back end has prepared. Shows a toast if the shopper didn't pay. */
export const requestPayment = async (request: {
  provider: PaymentProvider
  orderInfo: PaymentParameters
}): Promise<'ok' | 'fail'> => {
  const result = await openService({ provider: request.provider, order: request.orderInfo }).catch(() => 'failed')
  if (result === 'paid') return 'ok'
  hideLoading()
  showToast(result === 'unsupported' ? '暂不支持该支付方式' : '支付失败')
  return 'fail'
}
