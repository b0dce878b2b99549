import type { InvoiceRequest } from '@/api/records/checkout'

/** "纸质、企业、某公司" */
export const invoiceSummary = (invoice: Partial<InvoiceRequest> = {}) => {
  const kind = { 1: '纸质、', 2: '电子、' }[Number(invoice.invoice_is_electronic)] ?? ''
  const holder = { 1: '个人、', 2: '企业、' }[Number(invoice.invoice_is_company)] ?? ''
  return `${kind}${holder}${invoice.invoice_title ?? ''}`
}
