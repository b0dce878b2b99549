import type { ArticleContentBlock, ArticleCoupon, ArticleDetail, ArticleGoods } from '@/api/records/article'

export type ShownBlock =
  | { type: 'text'; value: string }
  | { type: 'goods'; goods?: ArticleGoods; coupon?: undefined }
  | { type: 'coupon'; coupon?: ArticleCoupon; goods?: undefined }

const parse = (content: string): ArticleContentBlock[] => {
  try {
    const blocks: unknown = JSON.parse(content)
    return Array.isArray(blocks) ? blocks : []
  } catch {
    // Older articles are one text.
    return [{ type: 'text', value: content }]
  }
}

/** The parts of an article, with the records of the products and coupons that they name. */
export const blocksOf = ({ content, goods, coupons }: ArticleDetail): ShownBlock[] =>
  parse(content).flatMap((block): ShownBlock[] => {
    if (block.type === 'text') return [block]
    if (block.type === 'goods')
      return [{ type: 'goods', goods: goods.find(({ id }) => String(id) === String(block.id)) }]
    return block.type === 'coupon'
      ? [{ type: 'coupon', coupon: coupons.find(({ coupon_id }) => String(coupon_id) === String(block.id)) }]
      : []
  })
