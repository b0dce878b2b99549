import type { WarehouseExpress, WarehouseExpressOffer } from '@/api/records/checkout'

const byRule = '0'
const onePrice = '1'

/** The freight of an express company, as it is shown behind the company's name. */
export const expressFreight = (offer: WarehouseExpressOffer) => {
  const { radioGroupModel: mode, inputModel } = offer
  const isByPieces = Number(offer.calculate_type) !== 0
  const first = isByPieces ? offer.start_num_price : offer.start_weight_price
  const further = isByPieces ? offer.add_num_price : offer.add_weight_price
  if (mode === onePrice) return `（${inputModel.inputValue1}元）`
  if (mode !== byRule) return '（包邮）'
  if (Number(inputModel.inputValue0)) {
    const cents = Math.round((Number(first) + Number(inputModel.inputValue0)) * 100)
    return `（${cents / 100}元）`
  }
  return Number(first) ? `（首件${first}元 续件${further}元）` : '（包邮）'
}

/** The chosen company as the order requests carry it; with empty names if the choice is dropped. */
export const expressChoice = (offer: WarehouseExpressOffer, isDropped: boolean): WarehouseExpress => {
  const { id, dispatch_id, express_company, express_company_text, radioGroupModel, inputModel } = offer
  return {
    ...(isDropped
      ? { printer_id: '', dispatch_id: '', express_company: '', express_company_text: '' }
      : { printer_id: id, dispatch_id, express_company, express_company_text }),
    dispatch_type: Number(radioGroupModel) + 1,
    dispatch_add_price: inputModel.inputValue0,
    dispatch_unified_price: inputModel.inputValue1,
  }
}
