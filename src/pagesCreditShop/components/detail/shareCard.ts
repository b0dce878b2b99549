import type { ShareSetting } from '@/api/records/share'
import { layOut, text } from '@/mall/shareCard'

const red = '#ff3c29'
const bold = { bold: true, align: 'center' } as const

/** The picture of a shared item, drawn by the operator's template. */
export const shareCard = (setting: ShareSetting, { thumb, price }: { thumb: string; price: string }) => {
  const title = setting.marketing_information
  return layOut(setting, thumb, {
    title,
    wide: text(price, [700, 250, 360], [64, 80], red, { bold: true, align: 'left' }),
    framed: text(price, [133, 100, 82], [14, 16], red, bold),
    banded: text(price, [8, 141, 100], [16, 18], '#fff', { align: 'left' }),
    plain: [text(title, [135, 87, 85], [12, 14], '#ea1c13', bold), text(price, [133, 110, 88], [14, 16], red, bold)],
  })
}
