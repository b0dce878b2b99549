import type { FormField } from '@/api/records/form'
import type { GoodsOption, GoodsOptionsInfo } from '@/api/records/goods'
import { money } from '../vary'

export const option = (id: number, price: number, stock: number): GoodsOption => ({
  id,
  price: money(price),
  original_price: money(price * 1.4),
  stock,
  thumb: '',
})

/** A choice of the shopper's, as a colour: the ids of its values, by their titles. */
export const spec = (title: string, values: Record<string, number>): GoodsOptionsInfo['spec'][number] => ({
  title,
  items: Object.entries(values).map(([name, id]) => ({ id: String(id), title: name, thumb: '' })),
})

export const form = (id: number, ...fields: FormField[]) => ({
  form_status: 1,
  form_data: { id, content: JSON.stringify(fields) },
})

export const shown = { show_sales: 1, show_stock: 1, option_type: '0', buy_limit: 0 } as const

/** Allows a single way of delivery; without `way` none, as for downloads. */
export const onlyBy = (way?: 'express' | 'intracity' | 'verify') =>
  ({
    dispatch_express: way === 'express' ? '1' : '0',
    dispatch_intracity: way === 'intracity' ? '1' : '0',
    dispatch_verify: way === 'verify' ? '1' : '0',
  }) as const

/** A description as desktop editors write it: one part is laid out for a page 750 wide, the text below it isn't. */
export const wideDescription = `
<div style="width:750px;background:#fbf4ea;color:#4a3b28">
<h2 style="margin:0;padding:48px 0 24px;font-size:44px;text-align:center">一瓶香水的七十二小时</h2>
<table style="width:750px"><tr>
<td style="width:375px"><img src="goods/beauty-perfume.jpg" width="375" height="375"></td>
<td style="padding:32px;font-size:30px;line-height:1.8">前调佛手柑，中调沉香与玫瑰，尾调留下雪松和琥珀。每一瓶都静置七十二小时后才装瓶。</td>
</tr></table>
</div>
<p>避免阳光直射，开封后请在两年内用完。</p>`
