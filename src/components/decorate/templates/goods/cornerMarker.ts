import type { GoodsGroup } from '@/api/records/design/goods'
import type { CornerMarker } from '@/api/records/design/goods'
import { media } from '@/mall/media'
import { cssUrl, px2rpx, staticImg } from '@/util'
import { isOn } from '@/util/isOn'

const shapes = { triangle: 'goods/1.png', rectangle: 'goods/7.png' }

/** Texts by `goodsicon`. Any other value shows the operator's own text. */
const texts: Partial<Record<string, string>> = {
  recommand: '推荐',
  hotsale: '热销',
  isnew: '上新',
  sendfree: '包邮',
  istime: '限时卖',
  bigsale: '促销',
  presell: '预售',
}

interface Marked {
  params: Pick<GoodsGroup['params'], 'showicon' | 'customicontext' | 'goodsiconsrc' | 'iconposition'>
  style: Pick<GoodsGroup['style'], 'iconstyle' | 'iconzoom' | 'iconpaddingtop' | 'iconpaddingleft'> & {
    goodsicon?: string
  }
}

export const cornerMarker = ({ params, style }: Marked): CornerMarker | undefined => {
  if (isOn(params.showicon)) {
    const { iconstyle: shape, goodsicon = '' } = style
    const look = shape && { backgroundImage: cssUrl(staticImg(shapes[shape])) }
    return { text: texts[goodsicon] ?? params.customicontext, shape, look }
  }
  if (Number(params.showicon) !== 2 || !params.goodsiconsrc) return undefined
  const position = params.iconposition ?? ''
  const look = {
    width: `${Number(style.iconzoom) || 0}%`,
    [position.includes('top') ? 'top' : 'bottom']: px2rpx(style.iconpaddingtop),
    [position.includes('left') ? 'left' : 'right']: px2rpx(style.iconpaddingleft),
  }
  return { picture: media(params.goodsiconsrc), look }
}
