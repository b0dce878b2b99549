import type { ActivityName } from '@/api/records/activity'
import type { ArticleGoods } from '@/api/records/article'
import type { Id, Numeric } from '@/api/records/common'
import { openPage } from '@/router/open'
import { sessionStorage } from '@/shell'
import { isOn } from '@/util/isOn'

export const defaultTitle = '专题文章'

/** Writes the number of reads, likes or shares. */
export const counted = (count: Numeric | undefined) => (Number(count) > 9999 ? '9999+' : String(count ?? 0))

export const activityTags: Record<ActivityName, string> = {
  seckill: '秒杀',
  groups: '拼团',
  groupsRebate: '拼团返利',
  groupsFission: '拼团免单',
  presell: '预售',
}

/** The price of a product, or the text that the shop shows in its place. `to` stands between the ends of a range. */
export const priceText = (goods: ArticleGoods, to: string) => {
  const { price, min_price, max_price, buy_button_status, ext_field } = goods
  const isOrdinary = !Number(goods.has_activity) && !Number(goods.has_preheat_activity)
  if (isOrdinary && isOn(buy_button_status)) return ext_field?.buy_button_settings?.price_text ?? ''
  if (!isOn(goods.has_option)) return `￥${price}`
  return Number(min_price) === Number(max_price) ? `￥${min_price}` : `￥${min_price}${to}￥${max_price}`
}

/** Remembers the article: what the shopper orders or receives from now on counts for it. */
export const keepArticle = (id: Id) => sessionStorage.setItem('article_id', String(id))

export const openArticleGoods = (article: Id, goods: ArticleGoods) => {
  keepArticle(article)
  return openPage('/pagesGoods/detail/index', { goods_id: goods.id })
}
